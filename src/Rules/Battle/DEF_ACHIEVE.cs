namespace QaGameLib.BattleCore;

/// <summary>The things that missions count in a battle.</summary>
public enum DEF_ACHIEVE
{
    DEAD = 0,
    COST1 = 1,
    COST2 = 2,
    COST3 = 3,
    COST4 = 4,
    COST5 = 5,
    COST6 = 6,
    COST7 = 7,
    COST8 = 8,
    LEADER_DAMAGE = 9,
    TREASURE = 10,
    FORMATION = 11,
}
