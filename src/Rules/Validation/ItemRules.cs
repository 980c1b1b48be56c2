namespace QaGameLib.BattleCore;

/// <summary>Checks that rewards and prices name existing items, and that no pack is empty.</summary>
static class ItemRules
{
    public static void Check(ValidationContext data)
    {
        foreach (var row in data.SD.sd_ShopItem)
        {
            CheckItems(data, row, row.item_type, row.item_id);
            CheckItems(data, row, row.cost_type, row.cost_id);
        }
        foreach (var row in data.SD.sd_ShopGacha)
        {
            CheckItems(data, row, row.cost_type, row.cost_id);
            var isEmpty = Array.Exists(data.SD.GachaRateList ?? [], table => table.g_id == row.shop_item_id && table.rarity is []);
            data.Expect(!isEmpty, row, "holds no cards, so nobody could open it");
        }
        foreach (var row in data.SD.sd_LoginBonus)
            CheckItems(data, row, row.item_type, row.item_id);
        foreach (var row in data.SD.sd_Mission)
            CheckItems(data, row, row.reward_item_type, row.reward_item_id);
        foreach (var row in data.SD.sd_SingleStage)
            CheckItems(data, row, row.reward_type, row.reward_id);
        foreach (var row in data.SD.sd_TsumeSyogi)
            CheckItems(data, row, row.item_type, row.item_id);
    }

    static void CheckItems(ValidationContext data, IStaticData row, int[] types, int[] ids)
    {
        data.Expect(types.Length == ids.Length, row, $"names {ids.Length} items but {types.Length} item types");
        foreach (var (type, id) in types.Zip(ids))
            data.Expect(Exists(data.SD, type, id), row, $"names item {id} of type {type}, which does not exist");
    }

    static bool Exists(DATAPOOL pool, int type, int id) => type switch
    {
        ItemKind.Copper or ItemKind.Jade or ItemKind.PackTickets or ItemKind.Merit or ItemKind.MorePresentsNote => pool.sd_ItemCost.Any(item => item.type == type),
        ItemKind.Card or ItemKind.PremiumCard => pool.sd_Card.Any(item => item.ID == id),
        ItemKind.Sleeve => pool.sd_ItemSleeve.Any(item => item.ID == id),
        ItemKind.Emblem => pool.sd_ItemEmblem.Any(item => item.ID == id),
        ItemKind.Deck => pool.sd_ConstructionDeck.Any(item => item.ID == id),
        ItemKind.Title => pool.sd_ItemTitle.Any(item => item.ID == id),
        _ => false,
    };
}
