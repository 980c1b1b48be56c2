namespace Morvesk.Gallery;

/// <summary>Opens packs with any cards, without buying them.</summary>
static class PacksPage
{
    const int Common = 1, Uncommon = 2, Rare = 3, Epic = 4;

    static readonly (string Name, int[] Rarities)[] Draws =
    [
        ("Common", [Common]), ("Uncommon", [Uncommon]), ("Rare", [Rare]), ("Epic", [Epic]),
        ("TenCommon", [.. Enumerable.Repeat(Common, 10)]),
        ("TenMixed", [Common, Epic, Common, Rare, Uncommon, Common, Uncommon, Common, Rare, Common]),
        ("TenEpic", [.. Enumerable.Repeat(Epic, 10)]),
    ];

    public static void Build(Node page)
    {
        var stage = page.Stage;
        stage.Scenes.Define(SceneName.SceneShopGacha, static node => new Back(node));
        var grid = page.Grid(270, 92, 2);
        foreach (var (name, rarities) in Draws)
        {
            grid.DarkButton($"Button_{name}", name, width: 260).Node.Get<Button>()!.Clicked += () =>
            {
                var cards = stage.SD.sd_Card.Where(static card => card.pack != 0).ToLookup(static card => card.rarity);
                stage.DATA.buy_result = new() { card_list = [.. rarities.Select((rarity, at) => new pack_card_list { card_ids = [cards[rarity].ElementAt(at % cards[rarity].Count()).ID] })] };
                stage.Instance<SceneManager>().GetPart<PartsTitle>(SceneName.PartsTitle)?.Out();
                stage.Instance<SceneManager>().SetScene(SceneName.SceneHomeShopPackPerform, new ShopParts.BUYDATA(1, 1, rarities.Length));
            };
        }
    }

    /// <summary>The way to the packs leads to the next draw.</summary>
    sealed class Back(Node node) : SceneBase(node)
    {
        protected override Task InitializeScreenCoroutine()
        {
            SceneManager.SetScene("Packs");
            return Task.CompletedTask;
        }
    }
}
