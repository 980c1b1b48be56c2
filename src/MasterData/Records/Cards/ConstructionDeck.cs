namespace staticdata;

/// <summary>A prebuilt deck offered to the player.</summary>
public sealed class ConstructionDeck : IStaticData
{
    public int ID;
    public int[] adjutant_general_card_ids = []; // sub-leaders
    public int[] deck_card_ids = [];
    public string deck_code = "";
    public int deck_default;
    public string deck_name = "";
    public int general_card_id;
    public int login_create;
    public int sleeve;
}
