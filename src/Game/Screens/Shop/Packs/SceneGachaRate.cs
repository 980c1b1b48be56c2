namespace Morvesk;

/// <summary>Shows the chance of every card in a pack.</summary>
public sealed class SceneGachaRate : SceneBase
{
    const float PictureWidth = 512, PictureHeight = 190, Edge = 16;

    readonly Image banner;
    readonly Text packPiecesText;
    readonly Node content;

    public SceneGachaRate(Node node) : base(node)
    {
        var window = Window("What is inside", 1020);
        window.CloseButton(Cancel);
        var header = window.Content.Top(PictureHeight);
        var view = header.Box(PictureWidth - Edge, PictureHeight - Edge, "View");
        _ = new Clip(view);
        // The faces are in its middle.
        banner = view.Picture(PictureWidth, PictureWidth * 500 / 560).At(Anchor.Top, 0, 112);
        header.Picture($"frame-picture@{PictureWidth:0}x{PictureHeight:0}", PictureWidth, PictureHeight);
        packPiecesText = window.Content.Top(30).Label("", 22);
        content = window.Content.RemainingSpace().ScrollList(18);
        content.Hide();
    }

    public sealed record GachaRateParams(int gachaid, Sprite? spbanner);

    protected override async Task BeforeInitializeScreen()
    {
        if (Argument is not GachaRateParams param)
            return;
        banner.Sprite = param.spbanner;
        if (Data.Shop.GetGachaInfo(param.gachaid) is not { } pack)
            return;
        packPiecesText.Value = GetHomeText("GACHA_RATE_TEXT_1", pack.exp_count);
        content.Note(GetHomeText("GACHA_RATE_NOTES_1")).Aligned(TextAlign.Center);

        var (normal, rare) = (FindTable(0), FindTable(1));
        if (normal is not null)
            ShowRarities(normal, GetHomeText("GACHA_RATE_TEXT_2", normal.region_all - normal.region_part + 1));
        if (rare is not null)
            ShowRarities(rare, GetHomeText("GACHA_RATE_TEXT_3", rare.region_part));
        if (normal is not null)
            await ShowCards(normal, GetHomeText("GACHA_RATE_TEXT_4"));
        if (rare is not null)
            await ShowCards(rare, GetHomeText("GACHA_RATE_TEXT_5"));
        content.Note(GetHomeText("GACHA_RATE_NOTES_2")).Aligned(TextAlign.Center);
        content.Show();

        GachaRateListData? FindTable(int isRare) => Array.Find(SD.GachaRateList ?? [], table => table.g_id == param.gachaid && table.is_rare == isRare);
    }

    void ShowRarities(GachaRateListData table, string title)
    {
        var block = new ShopGachaRate(content, title);
        foreach (var (rarity, name) in GetRarities(table))
            block.AddRarity(rarity.rarity, name, rarity.sum);
    }

    async Task ShowCards(GachaRateListData table, string title)
    {
        foreach (var (rarity, name) in GetRarities(table))
        {
            var cards = rarity.items.Select(item => (Data.Card.GetCardData(item.id)?.name, item.rate)).Where(card => card.name is not null);
            new ShopGachaRate(content, title).AddCards(rarity.rarity, GetHomeText("GACHA_RATE_TEXT_6", name, rarity.items.Length), [.. cards!]);
            title = "";
            await NextFrame;
        }
    }

    /// <summary>Sorted from the best down.</summary>
    IEnumerable<(GachaRateRarityData Rarity, string Name)> GetRarities(GachaRateListData table) =>
        from row in SD.sd_Rarity.Reverse()
        let found = Array.Find(table.rarity, rarity => rarity.rarity == row.ID)
        where found is not null
        select (found, row.name);
}
