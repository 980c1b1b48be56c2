using Morvesk.Content.Data.Writing;
using staticdata;

namespace Morvesk.Content.Data.Collection;

/// <summary>Names and selling prices of the four rarities.</summary>
static class Rarities
{
    static readonly (Grade Grade, string Name, int SellPrice, int ShineChance)[] All =
    [
        (Grade.Common, "Common", 5, 0),
        (Grade.Uncommon, "Uncommon", 20, 1000),
        (Grade.Rare, "Rare", 100, 5000),
        (Grade.Epic, "Epic", 400, 10000),
    ];

    public static int SellPrice(Grade grade) => All.First(row => row.Grade == grade).SellPrice;

    public static void Fill(DATAPOOL pool)
    {
        pool.sd_Rarity = [.. All.Select(row => new Rarity
        {
            ID = (int)row.Grade, name = row.Name, sell_price = row.SellPrice, gacha_route = (int)row.Grade, gacha_route_rate = row.ShineChance,
        })];
        pool.sd_CardRarityData = [.. All.Select(row => new CardRarityData
        {
            ID = (int)row.Grade, text = row.Name, card_point = [row.SellPrice], gacha_route = (int)row.Grade, gacha_route_rate = row.ShineChance,
        })];
    }
}
