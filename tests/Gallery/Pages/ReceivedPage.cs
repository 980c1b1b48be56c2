namespace Morvesk.Gallery;

/// <summary>What claims bring: one thing, some, many, and some that stay behind.</summary>
static class ReceivedPage
{
    const int Copper = 1, Jade = 2, Ticket = 12, Merit = 13, Title = 10, Card = 4, Sleeve = 6;

    static readonly (string Name, received_items Received)[] claims =
    [
        ("One", CreateItems((Copper, 1, 180))),
        ("Three", CreateItems((Copper, 1, 300), (Title, 2, 1), (Ticket, 12, 2))),
        ("Eleven", CreateItems((Copper, 1, 1200), (Jade, 2, 50), (Ticket, 12, 5), (Merit, 13, 300), (Title, 2, 1), (Title, 3, 1), (Title, 4, 1),
            (Sleeve, 2, 1), (Sleeve, 3, 1), (Card, 100001, 1), (Card, 1000012, 2))),
        ("Rest", CreateItems((Jade, 2, 20))),
    ];

    public static void Build(Node page)
    {
        var stage = page.Stage;
        claims[^1].Received.over_possess = claims[^1].Received.expire = 1;
        var grid = page.Grid(270, 92, 2);
        foreach (var (name, received) in claims)
            grid.DarkButton($"Button_{name}", name, "", () =>
            {
                stage.DATA.received_items = received;
                _ = stage.ItemReceiptResultList.SetMissionResult();
                stage.Instance<SceneManager>().AddScene(SceneName.SceneHomeMissionConfirm);
            }, width: 260);
    }

    static received_items CreateItems(params (int Type, int Id, int Number)[] items) =>
        new() { items = [.. items.Select(item => new item { item_type = item.Type, item_id = item.Id, item_num = item.Number })] };
}
