namespace QaGameLib.BattleCore;

/// <summary>All health above a limit turned into attack.</summary>
sealed class Sacrifice : QaState
{
    internal override Wanted Value => Wanted.Positive with { What = "a number above 0, or it leaves the unit without health" };

    // Traded health must come back before it is traded again, or the first trade would last for good.
    internal override bool Absorb(int value)
    {
        Undo();
        return base.Absorb(value);
    }

    protected override void Begin(int value)
    {
        variable = Math.Max(0, unit.HPLocal() - value);
        unit.atk += variable;
        unit.hp -= variable;
    }

    protected override void Undo()
    {
        unit.atk -= variable;
        unit.hp += variable;
    }
}
