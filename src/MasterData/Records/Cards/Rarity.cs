namespace staticdata;

/// <summary>A card rarity.</summary>
public sealed class Rarity : IStaticData
{
    public int ID;
    public int gacha_route; // animation of the draw
    public int gacha_route_rate;
    public string name = "";
    public int sell_price;
}
