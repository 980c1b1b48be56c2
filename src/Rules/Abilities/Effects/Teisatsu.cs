namespace QaGameLib.BattleCore;

/// <summary>Ends a kind of states on the targets.</summary>
sealed class Teisatsu : EffectBase
{
    public override void Excute()
    {
        foreach (var unit in Targets())
            unit.EndStates(Value(0), record: true);
    }
}
