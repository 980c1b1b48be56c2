namespace QaGameLib.BattleCore;

/// <summary>Converts all health above a limit into attack.</summary>
sealed class HealthToAttack : QaState
{
    internal override Requirement AllowedValues => Requirement.Positive with { Description = "a number above 0, or it leaves the unit without health" };

    // The converted health must be restored before the next conversion, or the first one would be permanent.
    internal override bool TryReapply(int value)
    {
        Undo();
        return base.TryReapply(value);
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
