namespace staticdata;

/// <summary>A deck granted as an item.</summary>
public sealed class ItemDeck : IStaticData
{
    public int ID;
    public int[] adjutant_general_card_ids = []; // sub-leaders
    public int[] deck = [];
    public int general_card_id;
    public int list_id;
}
