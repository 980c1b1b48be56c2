using Morvesk.Content.Texts;
using staticdata;
using Xunit;

namespace Morvesk.Content.Tests.Texts;

public class ShopTests
{
    readonly DATAPOOL data = new()
    {
        sd_Clan = [new() { ID = 1, name = "Chu" }, new() { ID = 2, name = "Han" }],
        sd_Rarity = [new() { ID = 1, sell_price = 5 }, new() { ID = 2, sell_price = 20 }, new() { ID = 3, sell_price = 100 }, new() { ID = 4, sell_price = 400 }],
        sd_Card =
        [
            Card(1, clan: 1, rarity: 1), Card(2, clan: 1, rarity: 1), Card(3, clan: 1, rarity: 3), Card(4, clan: 2, rarity: 2), Card(5, clan: 2, rarity: 4), Card(12, clan: 2, rarity: 2),
            new() { ID = 6, rarity = 1 }, // in no pack
            new() { ID = 7, name = "War Drum", rarity = 2, pack = 1, houmotsu_lv = 1 }, new() { ID = 8, name = "War Drum II", rarity = 2, pack = 1, houmotsu_lv = 2 },
        ],
        sd_ItemSleeve = [new() { ID = 1 }, new() { ID = 2, name = "Waves" }],
        sd_ItemEmblem = [new() { ID = 1 }, new() { ID = 2, name = "Tiger" }],
        sd_Leader = [new() { card_id = 9 }],
        sd_ConstructionDeck = [new() { ID = 1, login_create = 1 }, new() { ID = 2, deck_name = "Old Soldiers", general_card_id = 9 }],
    };

    public ShopTests() => ScreenData.Fill(data);

    [Fact]
    public void The_chances_of_each_of_ten_packs_add_up() => Assert.All(data.sd_ShopGacha, pack =>
    {
        for (var position = 1; position <= 10; position++)
        {
            var table = Assert.Single(data.GachaRateList!, table => table.g_id == pack.shop_item_id && table.region_part <= position && position <= table.region_all);
            Assert.Equal(1, table.rarity.Sum(rarity => rarity.sum), 6);
            Assert.All(table.rarity, rarity => Assert.Equal(rarity.sum, rarity.items.Sum(item => item.rate), 6));
        }
    });

    [Theory]
    [InlineData("Roll of the Drums", 0, "1 2 3 4 5 7 12")]
    [InlineData("Ten Banners", 1, "3 5")]
    [InlineData("Banner of Chu", 0, "1 2 3")]
    [InlineData("Banner of Han", 0, "4 5 12")]
    public void A_pack_holds_its_cards(string pack, int isRare, string cards)
    {
        var table = data.GachaRateList!.Single(table => table.name == pack && table.is_rare == isRare);
        Assert.Equal(cards, string.Join(' ', table.rarity.SelectMany(rarity => rarity.items).Select(item => item.id).Order()));
    }

    [Fact]
    public void What_nobody_has_from_the_start_is_on_sale()
    {
        Assert.Equal(["Waves", "Tiger", "Old Soldiers", "War Drum"], data.sd_ShopItem.Select(product => product.name));
        var products = data.sd_ShopItem.Select(product => product.shop_item_id).Concat(data.sd_ShopGacha.Select(pack => pack.shop_item_id)).Order();
        Assert.Equal(products, data.sd_ShopMaster.Select(row => row.shop_item_id).Order());
    }

    // There is a card of each soldier type, for packs that hold one.
    static Card Card(int id, int clan, int rarity) =>
        new() { ID = id, belonging = clan, rarity = rarity, pack = 1, attribute = SoldierKind.UnitTypes[id % SoldierKind.UnitTypes.Length] };
}
