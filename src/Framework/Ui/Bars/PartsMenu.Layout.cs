namespace Morvesk;

partial class PartsMenu
{
    readonly Toggle[] tabs;

    public PartsMenu(Node node) : base(node, Anchor.AcrossBottom, height: 120, away: -120, time: 0.25f, hides: true)
    {
        var bar = rtpanel.Covered("menu-bar", Ground.Kind.Lacquer);
        tabs =
        [
            Tab(bar, "Button_Home", "home", "Home"), Tab(bar, "Button_Solo", "solo", "Solo"), Tab(bar, "Button_Multi", "multi", "Versus"),
            Tab(bar, "Button_Card", "card", "Cards"), Tab(bar, "Button_Shop", "shop", "Shop"), Tab(bar, "Button_Other", "other", "Other"),
        ];
        tabs[(int)PARTSMENUTYPE.BATTLE].Node.Tag = ITutorialManager.TUTORIAL_BUTTON;
    }

    Toggle Tab(Node bar, string name, string picture, string words)
    {
        const float width = 106, height = 120, drop = -35;
        var number = bar.Children.Count;
        // Spread over the whole bar, however wide the window.
        var tab = bar.Place(width, height, name).At(Anchor.At((number + 0.5f) / Screens.Length, 0.5f));
        tab.Pivot = new(0.5f);
        var usual = tab.Picture($"menu-{picture}", width, height);
        usual.TakesInput = true;
        usual.Node.Label(words, 21).At(0, drop);
        var chosen = tab.Picture($"menu-{picture}-selected", width, height).Node;
        _ = new Ground(chosen, Ground.Kind.Parchment);
        chosen.Label(words, 21).At(0, drop).Tint = Colours.LacquerRed;
        // The chosen tab is pushed up into the light like a puppet.
        _ = new CustomTweenController(chosen) { customtween = [new(chosen) { posS = new(0, -18) }] };
        tab.OnTap(() => Open((PARTSMENUTYPE)number));
        return new(tab) { FlipsItself = false, Mark = chosen, WhenPressed = new() { Scale = 0.94f } };
    }
}
