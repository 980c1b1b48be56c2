namespace Morvesk;

/// <summary>How the last battle changed the player's rank and points.</summary>
public sealed class BattleResultInfo
{
    public string examination = ""; // "up", "down", or anything else for no change of rank
    public int before; // rank points
    public int after; // rank points
    public int next_rank; // RankTable id above
    public int wsb; // bonus for a winning streak; negative = none
    public int drp; // bonus for the difference in rank; negative = none
    public int bp;
    public int winning_num; // wins in a row
    public int master; // 1 = master rank
    public promotion? promotions;
}
