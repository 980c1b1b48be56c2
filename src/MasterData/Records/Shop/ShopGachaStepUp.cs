namespace staticdata;

/// <summary>A step of a card-pack offer that gets better step by step.</summary>
public sealed class ShopGachaStepUp : IStaticData
{
    public int ID;
    public int bystep;
    public float[] rare_rarity_rate = [];
    public float[] rarity_rate = [];
    public int resetbylvl;
    public int shop_item_id;
    public int step;
    public int table_id;
}
