namespace Morvesk.Gallery;

/// <summary>Prices, amounts, counters and rows of the shop.</summary>
static class ItemsPage
{
    public static void Build(Node page)
    {
        page.Stage.DATA.pc = new() { cp = 300 };
        var purse = page.Top(40).Row();
        foreach (var (type, num) in new[] { (1, 300), (2, 1234567), (13, 40) })
            page.Run(() => new PartsCost(purse).InitializeAsync(type, 0, num));

        var items = page.Top(130).Row();
        foreach (var (type, num) in new[] { (1, 500), (2, 5), (4, 3), (6, 1) })
            page.Run(() => new ItemCommon(items).InitializeAsync(type, num));

        var buying = page.Top(180).Parchment().Row(20);
        var item = new ItemDetail { cost = [new(1, 1, 300), new(2, 2, 12), new(13, 13, 1000)], buy_possible = 1 };
        for (var costIndex = 0; costIndex < item.cost.Count; costIndex++)
            new PartsButtonBuyItem(buying, (_, _) => Task.CompletedTask).UpdateButton(costIndex, item, idx: costIndex);

        var sheet = page.RemainingSpace().Parchment().Column();
        var count = new PartsCountNumber(sheet, () => { });
        count.Initialize(0, 10, 9);
        new PartsMomo(sheet).SetText(7, 1500, 1800000000);
        foreach (var seconds in new[] { 200000, 7300, 125, 2 })
            new TimeLimitView(sheet.Label()).Init(seconds);
    }
}
