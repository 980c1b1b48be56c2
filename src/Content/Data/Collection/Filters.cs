using staticdata;

namespace Morvesk.Content.Data.Collection;

/// <summary>The rows of buttons that filter a player's cards.</summary>
static class Filters
{
    const int NoEntry = -1;

    // Screens disable buttons by their position in a row, so the order is fixed: leaders first, treasures last.
    public static void Fill(DATAPOOL pool)
    {
        int[] soldiers = [SoldierKind.Leader, .. SoldierKind.UnitTypes, SoldierKind.Treasure];
        var levels = (int[])[0, 1, 2, 3];
        string[] levelNames = ["None", "I 壱", "II 弐", "III 参"]; // as in their names, and on their seals
        pool.sd_CardFilter =
        [
            Row(100, "Cost", "Cost", [.. Enumerable.Range(0, 7)], [.. Enumerable.Range(0, 6).Select(cost => $"{cost}"), "6+"], entryForOthers: 6),
            Row(201, "Type", "Attribute", soldiers, [.. soldiers.Select(id => pool.sd_SoldierType.First(type => type.ID == id).name)]),
            Row(300, "Rarity", "Rarity", [99, .. pool.sd_Rarity.Select(rarity => rarity.ID)],
                ["Special", .. pool.sd_Rarity.Select(rarity => rarity.name)]),
            Row(400, "Leader", "Army", [0, .. pool.sd_Leader.Select(leader => leader.ID)],
                ["No clan", .. pool.sd_Leader.Select(leader => leader.name)]),
            Row(500, "Protected", "Bookmark", [0, 1], ["No", "Yes"]),
            Row(600, "Premium", "Premium", [0, 1], ["No", "Yes"]),
            Row(700, "Set", "Release", [1], ["First stage"]),
            Row(800, "Sub-leader", "Sub", [0, 1], ["No", "Yes"]),
            Row(900, "Formation", "Form", [0, 1], ["No", "Yes"]),
            Row(1000, "Treasure", "HoumotsuLv", levels, levelNames),
            Row(1001, "Treasure", "HoumotsuLv", levels, levelNames),
        ];
        pool.sd_CardAll = [.. pool.sd_Card.Where(card => card.illust_id != 0).Select(card => new CardAll { ID = card.ID, cardid = card.ID })];
    }

    static CardFilter Row(int id, string name, string button, int[] values, string[] labels, int entryForOthers = NoEntry) =>
        new() { ID = id, name = name, buttonname = $"Button_{button}_", filter = values, message = labels, other = entryForOthers };
}
