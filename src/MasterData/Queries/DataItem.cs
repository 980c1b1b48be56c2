namespace Morvesk;

/// <summary>The items in rewards, prices and presents. Type and id together identify an item.</summary>
public sealed class DataItem(IStaticDataPool data)
{
    public ItemCost GetItemCostInfo(int id) => data.SD.sd_ItemCost.Require(row => row.ID == id, id);
    public ItemCost GetItemCostTypeInfo(int itemType) => data.SD.sd_ItemCost.Require(row => row.type == itemType, $"the item type {itemType}");
    public Card GetItemCardInfo(int id) => data.SD.sd_Card.Require(row => row.ID == id, id);
    public ItemSleeve GetItemSleeveInfo(int id) => data.SD.sd_ItemSleeve.Require(row => row.ID == id, id);
    public ItemEmblem? GetItemEmblemInfo(int id) => Array.Find(data.SD.sd_ItemEmblem, row => row.ID == id);
    public ItemTitle GetItemTitleInfo(int id) => data.SD.sd_ItemTitle.Require(row => row.ID == id, id);
    public ConstructionDeck GetConstDeckInfo(int id) => data.SD.sd_ConstructionDeck.Require(row => row.ID == id, id);

    public string GetItemNameText(int itemType, int itemId) => itemType switch
    {
        ItemKind.MorePresentsNote => GetItemCostTypeInfo(itemType).name,
        _ when ItemKind.IsCurrency(itemType) => GetItemCostTypeInfo(itemType).name,
        ItemKind.Card or ItemKind.PremiumCard => Array.Find(data.SD.sd_Card, row => row.ID == itemId)?.name ?? "unkown card",
        ItemKind.Sleeve => GetItemSleeveInfo(itemId).name,
        ItemKind.Emblem => data.SD.sd_ItemEmblem.Require(row => row.ID == itemId, itemId).name,
        ItemKind.Deck => GetConstDeckInfo(itemId).deck_name,
        ItemKind.Title => GetItemTitleInfo(itemId).name,
        _ => "Sample Item Name",
    };

    /// <summary>The row with the icon for an item type.</summary>
    public ItemType? FindItemType(int itemType) => Array.Find(data.SD.sd_ItemType, row => row.ID == itemType);

    /// <summary>The row with the icon for a price: the one with this id, or else the first of this type.</summary>
    public ItemCost? FindCurrencyByTypeOrId(int type, int id) =>
        (id == 0 ? null : Array.Find(data.SD.sd_ItemCost, row => row.ID == id)) ?? Array.Find(data.SD.sd_ItemCost, row => row.type == type);
}
