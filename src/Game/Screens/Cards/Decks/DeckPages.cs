namespace Morvesk;

/// <summary>The player's decks, eight on a page, with arrows and dots at the foot.</summary>
sealed class DeckPages : GameComponent
{
    const int PageItems = 8, FewestPages = 2;
    const float Gap = 7, BarHeight = 76;

    readonly Func<DeckInformation, Task> choose;
    readonly PageSnap scrollSnap;
    readonly ViewPage viewPage;
    readonly List<DeckInformation> tiles = [];
    int lastPage;
    bool isReady;

    /// <param name="choose">Called with the entry that was tapped.</param>
    public DeckPages(Node place, Func<DeckInformation, Task> choose) : base(place)
    {
        this.choose = choose;
        var bar = place.Place(place.Size.X, BarHeight, "Bar");
        (bar.Anchor, bar.Pivot) = (Anchor.Bottom, new(0.5f, 0));
        viewPage = bar.PageBar(scrollSnap = new(place.Inside(-20, 0, -20, BarHeight, "Pages")));
        _ = new Clip(scrollSnap.Node);
    }

    public IReadOnlyList<DeckInformation> Tiles => tiles;

    /// <summary>Completes when all pictures are loaded.</summary>
    /// <param name="marked">The id of the highlighted deck.</param>
    /// <param name="hasRoom">Whether an entry for a new deck follows.</param>
    public async Task Fill(IReadOnlyList<DeckInformationParam> decks, int marked, bool hasRoom = false)
    {
        MakePlaces(decks.Count + (hasRoom ? 1 : 0));
        if (hasRoom)
            tiles[decks.Count].SetNewDeck();
        await All(decks.Zip(tiles, (deck, tile) =>
        {
            tile.IsMarked = deck.GetDeckID() == marked;
            return tile.SetParamAsync(deck);
        }));
    }

    /// <summary>Shows the page of an entry.</summary>
    public void Begin(int entry)
    {
        scrollSnap.Begin(Math.Max(0, entry) / PageItems);
        (lastPage, isReady) = (scrollSnap.Current, true);
    }

    protected override void OnUpdate()
    {
        if (!isReady || scrollSnap.Current == lastPage)
            return;
        lastPage = scrollSnap.Current;
        SoundManager.PlaySE(SE.Choose);
    }

    /// <summary>As many pages as the decks need, but at least two.</summary>
    void MakePlaces(int decks)
    {
        var pages = Math.Max(FewestPages, (decks + PageItems - 1) / PageItems);
        for (var page = 0; page < pages; page++)
        {
            var place = scrollSnap.Content.Place(DeckInformation.Width, PageItems * (DeckInformation.Height + Gap) - Gap, "Page");
            var rows = place.Column(Gap);
            for (var i = 0; i < PageItems; i++)
                tiles.Add(new(rows, choose));
            scrollSnap.Add(place);
        }
        viewPage.Initialize(pages, 0);
    }
}
