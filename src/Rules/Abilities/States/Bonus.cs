namespace QaGameLib.BattleCore;

/// <summary>More or less attack or health. What comes later is added, and ends together with the first.</summary>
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
