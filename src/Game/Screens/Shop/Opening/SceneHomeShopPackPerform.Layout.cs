namespace Morvesk;

partial class SceneHomeShopPackPerform
{
    const float WidthOfOne = 290, WidthOfMany = 170;

    readonly ShopPackPerform packPerform;
    readonly Group afterGroup;
    readonly Node packParent;
    readonly Image dark;
    readonly Text afterGuideText;
    readonly PushButton pullUpAll;
    readonly PushButton skip;

    public SceneHomeShopPackPerform(Node node) : base(node)
    {
        packPerform = new(new Node("Stage", node).Fill());

        var cards = new Node("Cards", node).Fill();
        afterGroup = new(cards) { Opacity = 0, BlocksInput = false };
        var touch = new Node("Touch", cards).Fill();
        _ = new Zone(touch);
        touch.OnTap(GoOn);
        packParent = new("Packs", cards);
        dark = new(new Node("Dark", packParent) { Size = WindowArea.LargestCanvas }) { Tint = Colours.Lacquer with { A = 0 }, TakesInput = false };
        afterGuideText = cards.Label("", 25).At(Anchor.Bottom, 0, 120);
        pullUpAll = cards.GoldButton("PullUpAll", "Open all", "cards", TurnOrGoOn, width: 400).At(Anchor.Bottom, 104, 14);

        skip = node.DarkButton("SkipButton", "Skip", "skip", ResultScene, width: 196).At(Anchor.Bottom, -206, 14);
    }
}
