namespace staticdata;

/// <summary>A default deck.</summary>
public sealed class DefaultDeck : IStaticData
{
    public int ID;
    public int[] adjutant_general_card_ids = []; // sub-leaders
    public int[] deck = [];
    public string deck_name = "";
    public int general_card_id;
    public int sleeve;
}
