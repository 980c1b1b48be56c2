namespace QaGameLib.BattleCore;

/// <summary>The targets charge along their column and fight what they meet.</summary>
class Toppu2 : EffectBase
{
    protected virtual Position Offset => new(0, Value(0));

    public override void Excute()
    {
        foreach (var unit in Targets())
            unit.MoveUntilStopped(unit.pos.Shift(Offset, user.owner));
    }
}
