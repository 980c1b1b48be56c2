namespace QaGameLib.BattleCore;

/// <summary>Raises or lowers attack or health. Later bonuses are added to the first, and end with it.</summary>
class Bonus : QaState
{
    internal override Wanted Value => Wanted.NotZero;

    internal override bool Absorb(int value)
    {
        variable += value;
        unit.states.Remove(this);
        unit.states.Add(this);
        return true;
    }
}
