namespace Morvesk;

partial class SceneDeckSelect
{
    const int PageItems = 8, Columns = 2, FewestPages = 2;
    const float Height = 930, Gap = 11;

    readonly PageSnap scrollsnap;
    readonly ViewPage viewpage;
    readonly Text texttitle;
    readonly Text textmessage;
    readonly List<DeckInformation> deckinfo = [];

    public SceneDeckSelect(Node node) : base(node)
    {
        var window = Window("", Height);
        texttitle = window.Title;
        window.CloseButton();
        var inside = window.Inside;
        viewpage = inside.Bottom(76, gap: 0).PageBar(scrollsnap = new(inside.Inside(-20, 0, -20, 84)));
        _ = new Clip(scrollsnap.Node);
        textmessage = inside.Note().At(Anchor.Bottom, 0, 78);
    }

    /// <summary>As many pages as there are decks, but at least two.</summary>
    void MakePlaces(int decks)
    {
        var pages = Math.Max(FewestPages, (decks + PageItems - 1) / PageItems);
        for (var page = 0; page < pages; page++)
        {
            var place = scrollsnap.Content.Place(2 * DeckInformation.Width + Gap, 4 * DeckInformation.Height + 3 * Gap, "Page");
            var grid = place.Grid(DeckInformation.Width, DeckInformation.Height, Columns, Gap);
            for (var i = 0; i < PageItems; i++)
                deckinfo.Add(new(grid));
            scrollsnap.Add(place);
        }
        viewpage.Initialize(pages, 0);
    }
}
