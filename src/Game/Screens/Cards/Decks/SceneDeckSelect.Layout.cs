namespace Morvesk;

partial class SceneDeckSelect
{
    const float Height = 930;

    readonly DeckPages pages;
    readonly Text titleText;
    readonly Text messageText;

    public SceneDeckSelect(Node node) : base(node)
    {
        var window = Window("", Height);
        titleText = window.Title;
        window.CloseButton(Close);
        pages = new(window.Content.RemainingSpace(), Choose);
        messageText = window.Content.Note().Aligned(TextAlign.Center).At(Anchor.Bottom, 0, -2);
    }
}
