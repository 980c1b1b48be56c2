namespace Morvesk;

partial class PartsTitle
{
    readonly Text titleText;
    readonly PushButton backButton;

    public PartsTitle(Node node) : base(node, Anchor.AcrossTop, height: 80, away: 80, time: 0.34f, hides: false)
    {
        var bar = rtpanel.Covered("title-bar", Ground.Kind.Lacquer);
        titleText = bar.Title().Within(440).At(0, 8);
        backButton = bar.RoundButton("Button_Back", "back", GoBack, size: 72).At(Anchor.Left, 10, 4);
    }
}
