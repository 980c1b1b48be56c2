namespace Morvesk;

/// <summary>A row of the rankings.</summary>
public sealed class ranking_info
{
    public int rank; // position
    public string uid = "";
    public string name = "";
    public int rid; // RankTable id
    public int emblem;
    public int title;
    public int score;
    public int card_id;
    public int rate; // hundredths of a percent
    public int over; // not 0: outside the listed range
}
