namespace staticdata;

/// <summary>An opponent of the practice battles.</summary>
public sealed class EnemyDeck : IStaticData
{
    public int ID;
    public int[] adjutant_general_card_ids = []; // sub-leaders
    public int[] deck = [];
    public int difficulty; // 1 to 3
    public int emblem;
    public int general_card_id;
    public string name = "";
    public int open_num;
    public int pattern_id; // AIPattern id
    public int rank_id;
    public int sleeve;
    public int title;
    public int type;
}
