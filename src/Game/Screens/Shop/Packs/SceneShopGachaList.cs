using static Morvesk.PartsMenu;

namespace Morvesk;

/// <summary>All card packs on sale, in a list.</summary>
public sealed class SceneShopGachaList : SceneBase
{
    readonly Node content;

    public SceneShopGachaList(Node node) : base(node)
    {
        var page = Page();
        ShopVeil.AddBehind(page);
        content = page.RemainingSpace().ScrollList(14);
    }

    protected override async Task BeforeInitializeScreen()
    {
        await LoadPartsAsync();
        SceneManager.SetParts(SceneManager.PARTSTYPE.TITLE, SceneID);
        PartsTitle?.SetTitle(GetHomeText("TITLE_SHOP_GACHA_LIST"));
        SceneManager.SetMenu(PARTSMENUTYPE.SHOP);
        await OpenTitleOnFailure(RPCs.ShopGoodsListAsync((int)ShopType.BuyCard, 0));
        await All(Stage.GetGachaList().Select(pack => new PartsGachaBanner(content, Open).InitializeAsync(pack)));
    }

    public override Task OnBack()
    {
        SoundManager.PlaySE(SE.Cancel);
        SceneManager.GoHome(PARTSMENUTYPE.SHOP);
        return Task.CompletedTask;
    }

    void Open(int pack)
    {
        SoundManager.PlaySE(SE.Tap);
        SceneManager.SetScene(SceneName.SceneShopGacha, pack);
    }
}
