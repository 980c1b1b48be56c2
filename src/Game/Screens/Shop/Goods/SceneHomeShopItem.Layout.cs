namespace Morvesk;

partial class SceneHomeShopItem
{
    const float PictureWidth = 520, PictureHeight = 210;

    readonly PartsCost[] balances;
    readonly ScrollController scon;
    readonly Checkout checkout;

    public SceneHomeShopItem(Node node) : this(node, static list => new TitleItem(list)) { }

    protected SceneHomeShopItem(Node node, Func<Node, ScrollItemBase> row) : base(node)
    {
        checkout = new(Stage);
        var page = Page();
        ShopVeil.AddBehind(page);
        var purse = page.Top(38).Row(12);
        balances = [new(purse, 192), new(purse, 192), new(purse, 192)];
        var titles = page.Top(PictureHeight + 18, gap: 0);
        var bar = page.Top(26, gap: 6);
        scrollsnap = new(titles, static pages => pages.ShopPage(new(PictureWidth, PictureHeight), new(250, 62), 27), bar: bar);
        scrollsnap.viewpage.buttonprev!.At(Anchor.Left, 0, 132);
        scrollsnap.viewpage.buttonnext!.At(Anchor.Right, 0, 132);
        scon = new(page.RemainingSpace(), row);
    }

    protected override ScrollSnapController scrollsnap { get; }
}
