namespace Morvesk;

/// <summary>All cards from the packs, each shown once, the best first.</summary>
public sealed class SceneHomeShopPackResult : SceneBase
{
    readonly Node parent;

    public SceneHomeShopPackResult(Node node) : base(node)
    {
        var layer = Layer();
        var backdrop = layer.Box(WindowArea.MaxCanvasSize.X, WindowArea.MaxCanvasSize.Y, "Ground");
        new Image(backdrop).Show("", "ground-table");
        var page = layer.Inset(0, 18, 0, 14, "Page");
        page.Anchor = new(new(0.5f, 0), new(0.5f, 1));
        page.SizeDelta = page.SizeDelta with { X = 612 };
        page.Top(64).Title("Your new cards");
        page.Bottom(96).GoldButton("Button_Back", "To the packs", "cards", ReturnToShop, width: 420).Node.Tag = ITutorialManager.TUTORIAL_BUTTON;
        parent = page.RemainingSpace().Tray().ScrollList(ResultSheet.LineGap);
    }

    protected override async Task BeforeInitializeScreen()
    {
        // Cards from earlier packs won't be shown again.
        Stage.Assets.UnloadUnused();
        PackResult[][] rarities = [.. Stage.ShopItemList.PackResultRarityOrderBy(asc: false).GroupBy(static card => card.rarity).Select(static cards => cards.ToArray())];
        var sheet = ResultSheet.Fit(rarities, parent.Parent!.Size.Y);
        foreach (var groups in sheet.Lines)
        {
            var line = parent.Row(ResultSheet.Gap);
            foreach (var cards in groups)
                await new ShopPackResult(line, sheet).SetResult(cards[0].rarity, cards);
        }
        SoundManager.PlaySE(SE.OpenMenu);
    }

    /// <summary>A tap on a card shows it, like a long press.</summary>
    public override Task OnPointerClick(Node element) => OnLongPress(element);

    public override Task OnLongPress(Node element)
    {
        if (element.Get<CardInformation>() is { } tile)
        {
            SoundManager.PlaySE(SE.OpenMenu);
            SceneManager.AddScene(SceneName.SceneCardDetail, tile);
        }
        return Task.CompletedTask;
    }

    void ReturnToShop()
    {
        SoundManager.PlaySE(SE.Cancel);
        DATA.buy_result = new();
        CommonParams.needgachaupdate = false;
        SceneManager.SetScene(SceneName.SceneShopGacha, CommonParams.lastgachaid);
    }
}
