using ShopItem = staticdata.ShopItem;
using ShopTitle = staticdata.ShopTitle;

namespace Morvesk;

/// <summary>Data shared by the shop's screens: the pages of the current shop, the items on them, and the cards of the last packs.</summary>
public sealed partial class ShopItemList(Stage stage)
{
    readonly List<(int Title, int Sort, ItemDetail Detail)> itemList = [];

    /// <summary>The pages in order.</summary>
    public IReadOnlyList<ShopTitle> titleList { get; private set; } = [];

    /// <summary>The items on the current page.</summary>
    public IReadOnlyList<ItemDetail> itemDetailList { get; private set; } = [];

    DataItem Items => stage.Data.Item;

    /// <summary>Updates the pages from the server's last answer.</summary>
    /// <param name="type">The current shop: after a failed call, the answer is still another shop's.</param>
    public void RPC2ShopItem(ShopType type)
    {
        var rows = (stage.DATA.shop_data ?? []).Where(row => row.shop_type_id == (int)type).ToArray();
        titleList = [.. rows.Select(row => row.shop_title_id).Distinct().Select(stage.Data.Shop.GetTitleInfo).OrderByDescending(title => title.sort)];
        itemList.Clear();
        foreach (var row in rows)
        {
            var item = stage.Data.Shop.GetItemInfo(row.shop_item_id);
            itemList.Add((row.shop_title_id, item.sort, CreateDetail(item, row)));
        }
    }

    public void SetItemDetailList(int title_id) =>
        itemDetailList = [.. itemList.Where(item => item.Title == title_id).OrderBy(item => item.Sort).Select(item => item.Detail)];

    /// <summary>An item on the current page.</summary>
    public ItemDetail GetShopItemDetail(int item_id) => itemDetailList.First(item => item.item_id == item_id);

    ItemDetail CreateDetail(ShopItem item, shop_data row)
    {
        var (image, bundle) = item.gra_id.Length > 0 ? ("", "") : GetFirstPicture(item);
        return new()
        {
            item_id = item.shop_item_id, item_name = item.name, exp_text = item.exp_text, item_detail_text = item.detail_text,
            item_image = item.gra_id, image_bundle = item.AssetBundle(), detail_image = image, detail_image_bundle = bundle,
            isnew = item.new_mark == 1, buy_count = row.buy_count, buy_maxcount = item.buy_count_max, buy_possible = row.buy_possible,
            content = [.. GetContent(item, [])], shopitem = item,
            cost = [.. item.cost_id.Index().Where(cost => cost.Item != 0).Select(cost => new ItemCost(item.cost_type[cost.Index], cost.Item, item.cost_num[cost.Index]))],
        };
    }

    (string, string) GetFirstPicture(ShopItem item) => (item.item_type.FirstOrDefault(), item.item_id.FirstOrDefault()) switch
    {
        (ItemKind.Sleeve, var id) when Items.GetItemSleeveInfo(id) is { } sleeve => (sleeve.Asset(), sleeve.AssetBundle()),
        (ItemKind.Emblem, var id) when Items.GetItemEmblemInfo(id) is { } emblem => (emblem.Asset(), emblem.AssetBundle()),
        _ => ("", ""),
    };

    /// <param name="expanding">Sets being expanded, so that a set that contains itself doesn't loop.</param>
    IEnumerable<ItemContent> GetContent(ShopItem item, HashSet<int> expanding)
    {
        if (!expanding.Add(item.shop_item_id))
            yield break;
        foreach (var (type, id) in item.item_type.Zip(item.item_id).Where(entry => entry.Second != 0))
        {
            if (type == ItemKind.Set)
            {
                foreach (var inner in GetContent(stage.Data.Shop.GetItemInfo(id), expanding))
                    yield return inner;
            }
            else if (FindPictureName(type, id) is { } picture)
            {
                var kind = type == ItemKind.ShopSleeve ? ItemKind.Sleeve : type;
                yield return new(kind, id, Items.GetItemNameText(kind, id), picture);
            }
        }
        expanding.Remove(item.shop_item_id);
    }

    /// <summary>Null for money and the like.</summary>
    string? FindPictureName(int type, int id) => type switch
    {
        ItemKind.Card => $"{Items.GetItemCardInfo(id).gra_id}",
        ItemKind.ShopSleeve or ItemKind.Sleeve or ItemKind.Skin => Items.GetItemSleeveInfo(id).gra_id,
        ItemKind.Emblem => Items.GetItemEmblemInfo(id)?.gra_id,
        ItemKind.Deck => $"{Items.GetConstDeckInfo(id).general_card_id}",
        ItemKind.Title => Items.GetItemTitleInfo(id).gra_id,
        _ => null,
    };
}

public static class ShopItemListStageExtensions
{
    extension(Stage stage)
    {
        public ShopItemList ShopItemList => stage.GetOrAdd(static stage => new ShopItemList(stage));
    }
}
