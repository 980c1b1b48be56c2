using ShopGacha = staticdata.ShopGacha;

namespace Morvesk;

partial class SceneShopGacha
{
    const float PictureWidth = 560, PictureHeight = 500, Wide = 600;

    readonly Group gachaScreen;
    readonly PartsCost[] costs;
    readonly Node ribbon;
    readonly TimeLimitView timeLimit;
    readonly Toggle toggle;
    readonly Node chances;
    readonly Node oneAndTenButtons;
    readonly Node tenButton;
    readonly DrawButton one;
    readonly DrawButton[] ten;
    readonly SceneHomeShopPackPerform perform;
    readonly StageCurtain curtain;

    public SceneShopGacha(Node node) : base(node)
    {
        var page = Page();
        gachaScreen = page.GetAbove<Group>()!;
        ShopVeil.Behind(page);

        var purse = page.Top(38).Row(12);
        costs = [new(purse, 192), new(purse, 192), new(purse, 192)];

        var offer = page.Top(PictureHeight + 34, gap: 0);
        var bar = page.Top(34, gap: 8);
        scrollsnap = new(offer, static pages => pages.ShopPage(new(PictureWidth, PictureHeight), new(440, 106), 31), bar: bar);
        scrollsnap.viewpage.isloop = true;
        scrollsnap.viewpage.buttonprev!.At(Anchor.Left, -12, 300);
        scrollsnap.viewpage.buttonnext!.At(Anchor.Right, 12, 300);
        ribbon = offer.Place(206, 60, "Ribbon").At(Anchor.TopLeft, 2, -12);
        var time = ribbon.Covered("ribbon-red", Ground.Kind.Lacquer);
        time.Icon("timer", 28).At(Anchor.Left, 26, 4);
        timeLimit = new(time.Label("", 20).Within(120).At(12, 4));
        ribbon.Hide();

        var foot = page.Bottom(124);
        oneAndTenButtons = foot.Row(14);
        one = new(oneAndTenButtons, "Button_1", "One", ButtonStyle.Dark, 262, () => Draw(1));
        tenButton = foot.Row();
        ten = [new(oneAndTenButtons, "Button_10", "Ten", ButtonStyle.Gold, 324, () => Draw(10)), new(tenButton, "Button_10", "Ten", ButtonStyle.Gold, Wide, () => Draw(10))];

        var middle = page.Bottom(126);
        var inside = middle.Place(404, 126, "Ratio").At(Anchor.Left);
        var sheet = inside.Covered("panel-parchment", Ground.Kind.Parchment);
        _ = new Button(inside) { WhenPressed = new() { Scale = 0.98f } };
        inside.OnTap(ShowRates);
        sheet.Label("What is inside", 26).At(Anchor.TopLeft, 34, -20);
        sheet.Icon("next-dark", 30).At(Anchor.TopRight, -30, -22);
        chances = sheet.Row(10).At(Anchor.BottomLeft, 30, 32);

        var atonce = middle.Place(186, 126).At(Anchor.Right).Covered("panel-lacquer", Ground.Kind.Lacquer);
        atonce.Label("Cards face up", 21).Within(146).At(Anchor.Top, 0, -18);
        toggle = atonce.Switch("Toggle", OpenAtOnce).At(0, -14);

        perform = new(new Node(SceneName.SceneHomeShopPackPerform, node).Fill());
        perform.Node.Hide();
        curtain = new(node);
    }

    protected override ScrollSnapController scrollsnap { get; }

    /// <summary>Some packs are sold only in tens.</summary>
    void ShowButtons(bool hasOne) => (oneAndTenButtons.Active, tenButton.Active) = (hasOne, !hasOne);

    /// <summary>Shows the chances in a normal pack, the best first.</summary>
    void ShowChances(ShopGacha pack)
    {
        chances.Clear();
        var rates = Array.Find(SD.GachaRateList ?? [], table => table.g_id == pack.shop_item_id && table.is_rare == 0);
        foreach (var rarity in rates?.rarity.OrderByDescending(rarity => rarity.rarity) ?? Enumerable.Empty<GachaRateRarityData>())
        {
            var chance = chances.Row(4);
            chance.Icon(RaritySigns.IconOf(rarity.rarity), 30);
            chance.Label($"{Math.Round(rarity.sum * 100, 1):0.#}%", 21);
        }
    }
}
