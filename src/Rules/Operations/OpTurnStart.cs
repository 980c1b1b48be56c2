namespace QaGameLib.BattleCore;

/// <summary>Begins the first turn, once the opening hands are settled.</summary>
public sealed class OpTurnStart() : OpBase(OP_TYPE.TURN_START)
{
    public override bool Excute()
    {
        if (!manager.IsMarigan || !manager.IsMariganSkip && data.players.Any(player => player.marigan))
            return false;
        data.TriggerAbilities(data.field, TriggerType.CAME_ON, null);
        manager.AddTL(new(TL_Type.MARIGAN_END));
        manager.TurnStart();
        return true;
    }

    public override string ToString() => this.ToStringReflection();
}
