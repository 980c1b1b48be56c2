namespace staticdata;

/// <summary>The type of a card: leader, one of the kinds of troops, or treasure.</summary>
public sealed class SoldierType : IStaticData
{
    public int ID; // 1 leader, 9998 and 9999 treasures
    public int bounce_HD; // breakthrough: cards the opponent discards at random
    public int bounce_damage; // breakthrough: damage to the opponent's leader
    public int bounce_draw; // breakthrough: cards drawn
    public int bounce_pp_down; // breakthrough: points locked on the other side
    public int bounce_pp_up; // breakthrough: points gained
    public string description = "";
    public int effect;
    public int indirect_attack; // 1 = attacks at range
    public int joust; // above 0: can be drawn into a duel
    public string letter = ""; // one-letter mark
    public string name = "";
    public string special = ""; // text of the type's special rule
    public int word; // above 0: can be drawn into a contest of words, the lowest first
}
