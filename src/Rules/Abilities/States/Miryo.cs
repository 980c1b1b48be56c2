namespace QaGameLib.BattleCore;

/// <summary>Charm: the unit fights for the opponent with its printed attack. A second charm ends the first.</summary>
sealed class Miryo : TakenOver
{
    internal override bool TryReapply(int value)
    {
        Delete(true);
        return true;
    }

    protected override void Begin(int value)
    {
        unit.StateDelete(StateId.Hukuhei, true);
        unit.atk = unit.maxatk;
        base.Begin(value);
    }
}
