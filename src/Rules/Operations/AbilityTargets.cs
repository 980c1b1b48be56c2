namespace QaGameLib.BattleCore;

/// <summary>A player's choice of targets for one ability.</summary>
public sealed class AbilityTargets
{
    public int id; // Ability id; 0 = no choice
    public short[] us = []; // the chosen units
    public Position[] p = []; // the chosen cells

    public AbilityTargets()
    {
    }

    public AbilityTargets(int id, short[] us)
    {
        this.id = id;
        this.us = us;
    }

    public AbilityTargets(int id, Position[] p)
    {
        this.id = id;
        this.p = p;
    }
}
