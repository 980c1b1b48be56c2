namespace Morvesk;

/// <summary>Records that the screens of the shop hand to each other.</summary>
public static class ShopParts
{
    /// <summary>What a shop screen shows: a page, a category of it, or a single item.</summary>
    public sealed record SHOPDATA(ShopType type = ShopType.Default, int category_id = 0, int item_id = 0, int cost_id = 0)
    {
        public SHOPDATA(int category_id, int item_id, int cost_id = 0) : this(ShopType.Default, category_id, item_id, cost_id) { }
    }

    /// <summary>Packs that were bought and are to be opened.</summary>
    public sealed record BUYDATA(int item_id, int cost_id, int buy_num);

    public sealed record SHOPPARTS(ShopType type, PartsMenu.PARTSMENUTYPE menu);
}
