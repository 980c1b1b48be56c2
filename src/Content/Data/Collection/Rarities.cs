using Morvesk.Content.Data.Writing;
using staticdata;

namespace Morvesk.Content.Data.Collection;

/// <summary>Names and selling prices of the four rarities.</summary>
static class Rarities
{
    static readonly (CardRarity Rarity, string Name, int SellPrice, int ShineChance)[] All =
    [
        (CardRarity.Common, "Common", 5, 0),
        (CardRarity.Uncommon, "Uncommon", 20, 1000),
        (CardRarity.Rare, "Rare", 100, 5000),
        (CardRarity.Epic, "Epic", 400, 10000),
    ];

    public static int GetSellPrice(CardRarity rarity) => All.First(row => row.Rarity == rarity).SellPrice;

    public static void Fill(DATAPOOL pool)
    {
        pool.sd_Rarity = [.. All.Select(row => new Rarity
        {
            ID = (int)row.Rarity, name = row.Name, sell_price = row.SellPrice, gacha_route = (int)row.Rarity, gacha_route_rate = row.ShineChance,
        })];
        pool.sd_CardRarityData = [.. All.Select(row => new CardRarityData
        {
            ID = (int)row.Rarity, text = row.Name, card_point = [row.SellPrice], gacha_route = (int)row.Rarity, gacha_route_rate = row.ShineChance,
        })];
    }
}
