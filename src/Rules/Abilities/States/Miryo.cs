namespace QaGameLib.BattleCore;

/// <summary>Charm: fights for the other side, with its printed attack. A second charm breaks the first.</summary>
sealed class Miryo : TakenOver
{
    internal override bool Absorb(int value)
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
