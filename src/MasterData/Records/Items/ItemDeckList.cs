namespace staticdata;

/// <summary>A choice of decks granted as an item.</summary>
public sealed class ItemDeckList : IStaticData
{
    public int ID;
    public string deck_code = "";
    public int item_id;
    public int list_id;
    public string name = "";
    public string name_eng = "";
}
