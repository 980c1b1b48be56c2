namespace Morvesk;

partial class PartsMenu
{
    readonly Toggle[] tabs;

    public PartsMenu(Node node) : base(node, Anchor.StretchBottom, height: 120, hiddenY: -120, time: 0.25f, hidesWhenOut: true)
    {
        var bar = rtpanel.Panel("menu-bar", Ground.Kind.Lacquer);
        tabs =
        [
            AddTab(bar, "Button_Home", "home", "Home"), AddTab(bar, "Button_Solo", "solo", "Solo"), AddTab(bar, "Button_Multi", "multi", "Versus"),
            AddTab(bar, "Button_Card", "card", "Cards"), AddTab(bar, "Button_Shop", "shop", "Shop"), AddTab(bar, "Button_Other", "other", "Other"),
        ];
        tabs[(int)PARTSMENUTYPE.BATTLE].Node.Tag = ITutorialManager.TUTORIAL_BUTTON;
    }

    Toggle AddTab(Node bar, string name, string picture, string label)
    {
        const float width = 106, height = 120, labelY = -35;
        var number = bar.Children.Count;
        // Spread over the whole bar, however wide the window.
        var tab = bar.Box(width, height, name).At(Anchor.At((number + 0.5f) / Screens.Length, 0.5f));
        tab.Pivot = new(0.5f);
        var normal = tab.Picture($"menu-{picture}", width, height);
        normal.TakesInput = true;
        normal.Node.Label(label, 21).At(0, labelY);
        var chosen = tab.Picture($"menu-{picture}-selected", width, height).Node;
        _ = new Ground(chosen, Ground.Kind.Parchment);
        chosen.Label(label, 21).At(0, labelY).Tint = Colours.LacquerRed;
        // The chosen tab is pushed up into the light like a puppet.
        _ = new CustomTweenController(chosen) { customtween = [new(chosen) { posS = new(0, -18) }] };
        tab.OnTap(() => Open((PARTSMENUTYPE)number));
        return new(tab) { TogglesOnClick = false, Mark = chosen, PressedLook = new() { Scale = 0.94f } };
    }
}
