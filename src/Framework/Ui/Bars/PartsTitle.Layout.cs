namespace Morvesk;

partial class PartsTitle
{
    readonly Text titleText;
    readonly PushButton backButton;

    public PartsTitle(Node node) : base(node, Anchor.StretchTop, height: 80, hiddenY: 80, time: 0.34f, hidesWhenOut: false)
    {
        var bar = rtpanel.Panel("title-bar", Ground.Kind.Lacquer);
        titleText = bar.Title().FitWidth(440).At(0, 8);
        backButton = bar.RoundButton("Button_Back", "back", GoBack, size: 72).At(Anchor.Left, 10, 4);
    }
}
