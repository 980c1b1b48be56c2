namespace Morvesk;

partial class SceneHomeShopPackPerform
{
    const float SinglePackWidth = 290, PackWidth = 170;

    readonly ShopPackPerform packPerform;
    readonly Group cardGroup;
    readonly Node packParent;
    readonly Image shadeBehindEpics;
    readonly Text afterGuideText;
    readonly PushButton openAllButton;
    readonly PushButton skipButton;

    public SceneHomeShopPackPerform(Node node) : base(node)
    {
        packPerform = new(new Node("Stage", node).Fill());

        var cards = new Node("Cards", node).Fill();
        cardGroup = new(cards) { Opacity = 0, CatchesPointer = false };
        var tapArea = new Node("Touch", cards).Fill();
        _ = new HitArea(tapArea);
        tapArea.OnTap(Continue);
        packParent = new("Packs", cards);
        shadeBehindEpics = new(new Node("Dark", packParent) { Size = WindowArea.MaxCanvasSize }) { Tint = Colours.Lacquer with { A = 0 }, TakesInput = false };
        afterGuideText = cards.Label("", 25).At(Anchor.Bottom, 0, 120);
        openAllButton = cards.GoldButton("PullUpAll", "Open all", "cards", OpenAllOrContinue, width: 400).At(Anchor.Bottom, 104, 14);

        skipButton = node.DarkButton("SkipButton", "Skip", "skip", ResultScene, width: 196).At(Anchor.Bottom, -206, 14);
    }
}
