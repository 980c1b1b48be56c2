namespace staticdata;

/// <summary>Rarity data of the card lists.</summary>
public sealed class CardRarityData : IStaticData
{
    public int ID;
    public int[] card_point = [];
    public int gacha_route; // animation of the draw
    public int gacha_route_rate;
    public string text = "";
}
