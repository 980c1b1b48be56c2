namespace QaGameLib.BattleCore;

/// <summary>Converts all health above a limit into attack.</summary>
sealed class Sacrifice : QaState
{
    internal override Wanted Value => Wanted.Positive with { What = "a number above 0, or it leaves the unit without health" };

    // The converted health must be restored before the next conversion, or the first one would be permanent.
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
