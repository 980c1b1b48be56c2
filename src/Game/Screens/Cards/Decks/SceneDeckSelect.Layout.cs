namespace Morvesk;

partial class SceneDeckSelect
{
    const float Height = 930;

    readonly DeckPages pages;
    readonly Text texttitle;
    readonly Text textmessage;

    public SceneDeckSelect(Node node) : base(node)
    {
        var window = Window("", Height);
        texttitle = window.Title;
        window.CloseButton(Close);
        pages = new(window.Inside.Rest(), Choose);
        textmessage = window.Inside.Note().Aligned(TextAlign.Center).At(Anchor.Bottom, 0, -2);
    }
}
