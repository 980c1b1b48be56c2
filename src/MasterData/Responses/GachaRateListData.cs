namespace Morvesk;

/// <summary>The rates of a card-pack offer.</summary>
public sealed class GachaRateListData : IDataPool
{
    public int id;
    public string name = "";
    public int is_rare; // 1 = list of the guaranteed rare card
    public int region_all;
    public int region_part;
    public int g_id; // shop_item_id of ShopGacha
    public GachaRateRarityData[] rarity = [];
}

/// <summary>The rates of one rarity.</summary>
public sealed class GachaRateRarityData : IDataPool
{
    public GachaRateItemData[] items = [];
    public int rarity;
    public double sum; // rate of the whole rarity
}

/// <summary>The rate of one card.</summary>
public sealed class GachaRateItemData : IDataPool
{
    public int id; // Card id
    public double rate;
}
