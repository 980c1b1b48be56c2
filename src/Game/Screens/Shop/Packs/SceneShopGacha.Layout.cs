using ShopGacha = staticdata.ShopGacha;

namespace Morvesk;

partial class SceneShopGacha
{
    const float PictureWidth = 560, PictureHeight = 500, FullWidth = 600;

    readonly Group gachaScreen;
    readonly PartsCost[] balances;
    readonly Node timeRibbon;
    readonly TimeLimitView timeLimit;
    readonly Toggle toggle;
    readonly Node chances;
    readonly Node oneAndTenRow;
    readonly Node tenOnlyRow;
    readonly PackButton oneButton;
    readonly PackButton[] tenButtons;
    readonly SceneHomeShopPackPerform packOpening;
    readonly StageCurtain curtain;

    public SceneShopGacha(Node node) : base(node)
    {
        var page = Page();
        gachaScreen = page.GetInParents<Group>()!;
        ShopVeil.AddBehind(page);

        var purse = page.Top(38).Row(12);
        balances = [new(purse, 192), new(purse, 192), new(purse, 192)];

        var offer = page.Top(PictureHeight + 34, gap: 0);
        var bar = page.Top(34, gap: 8);
        scrollsnap = new(offer, static pages => pages.ShopPage(new(PictureWidth, PictureHeight), new(440, 106), 31), bar: bar);
        scrollsnap.viewpage.isloop = true;
        scrollsnap.viewpage.buttonprev!.At(Anchor.Left, -12, 300);
        scrollsnap.viewpage.buttonnext!.At(Anchor.Right, 12, 300);
        timeRibbon = offer.Box(206, 60, "Ribbon").At(Anchor.TopLeft, 2, -12);
        var time = timeRibbon.Panel("ribbon-red", Ground.Kind.Lacquer);
        time.Icon("timer", 28).At(Anchor.Left, 26, 4);
        timeLimit = new(time.Label("", 20).FitWidth(120).At(12, 4));
        timeRibbon.Hide();

        var footer = page.Bottom(124);
        oneAndTenRow = footer.Row(14);
        oneButton = new(oneAndTenRow, "Button_1", "One", ButtonStyle.Dark, 262, () => ChoosePaymentFor(1));
        tenOnlyRow = footer.Row();
        tenButtons = [new(oneAndTenRow, "Button_10", "Ten", ButtonStyle.Gold, 324, () => ChoosePaymentFor(10)), new(tenOnlyRow, "Button_10", "Ten", ButtonStyle.Gold, FullWidth, () => ChoosePaymentFor(10))];

        var middle = page.Bottom(126);
        var ratesButton = middle.Box(404, 126, "Ratio").At(Anchor.Left);
        var sheet = ratesButton.Panel("panel-parchment", Ground.Kind.Parchment);
        _ = new Button(ratesButton) { PressedLook = new() { Scale = 0.98f } };
        ratesButton.OnTap(OpenRates);
        sheet.Label("What is inside", 26).At(Anchor.TopLeft, 34, -20);
        sheet.Icon("next-dark", 30).At(Anchor.TopRight, -30, -22);
        chances = sheet.Row(10).At(Anchor.BottomLeft, 30, 32);

        var autoOpenPanel = middle.Box(186, 126).At(Anchor.Right).Panel("panel-lacquer", Ground.Kind.Lacquer);
        autoOpenPanel.Label("Cards face up", 21).FitWidth(146).At(Anchor.Top, 0, -18);
        toggle = autoOpenPanel.Switch("Toggle", SetAutoOpen).At(0, -14);
        _ = new HitArea(toggle.Node.Box(186, 126).At(Anchor.Middle, 0, 14)); // the whole panel looks like a button

        packOpening = new(new Node(SceneName.SceneHomeShopPackPerform, node).Fill());
        packOpening.Node.Hide();
        curtain = new(node);
    }

    protected override ScrollSnapController scrollsnap { get; }

    /// <summary>Some packs are sold only in tens.</summary>
    void ShowButtons(bool sellsSingles) => (oneAndTenRow.Active, tenOnlyRow.Active) = (sellsSingles, !sellsSingles);

    /// <summary>Shows the chances in a normal pack, the best first.</summary>
    void ShowChances(ShopGacha pack)
    {
        chances.Clear();
        var rates = Array.Find(SD.GachaRateList ?? [], table => table.g_id == pack.shop_item_id && table.is_rare == 0);
        foreach (var rarity in rates?.rarity.OrderByDescending(rarity => rarity.rarity) ?? Enumerable.Empty<GachaRateRarityData>())
        {
            var chance = chances.Row(4);
            chance.Icon(RaritySigns.GetIconName(rarity.rarity), 30);
            chance.Label($"{Math.Round(rarity.sum * 100, 1):0.#}%", 21);
        }
    }
}
