namespace QaGameLib.BattleCore;

/// <summary>Raises or lowers attack or health. Later changes are added to the first, and end with it.</summary>
class StatChange : QaState
{
    internal override Requirement AllowedValues => Requirement.NotZero;

    internal override bool TryReapply(int value)
    {
        variable += value;
        unit.states.Remove(this);
        unit.states.Add(this);
        return true;
    }
}
