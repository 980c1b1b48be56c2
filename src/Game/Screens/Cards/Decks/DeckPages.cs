namespace Morvesk;

/// <summary>The player's decks, eight on a page, with arrows and dots at the foot.</summary>
sealed class DeckPages : GameComponent
{
    const int ItemsPerPage = 8, MinPages = 2;
    const float Gap = 7, BarHeight = 76;

    readonly Func<DeckInformation, Task> choose;
    readonly PageSnap scrollSnap;
    readonly ViewPage pageBar;
    readonly List<DeckInformation> tiles = [];
    int visiblePage;
    bool isReady;

    /// <param name="choose">Called with the entry that was tapped.</param>
    public DeckPages(Node node, Func<DeckInformation, Task> choose) : base(node)
    {
        this.choose = choose;
        var bar = node.Box(node.Size.X, BarHeight, "Bar");
        (bar.Anchor, bar.Pivot) = (Anchor.Bottom, new(0.5f, 0));
        pageBar = bar.PageBar(scrollSnap = new(node.Inset(-20, 0, -20, BarHeight, "Pages")));
        _ = new Clip(scrollSnap.Node);
    }

    public IReadOnlyList<DeckInformation> Tiles => tiles;

    /// <summary>Completes when all pictures are loaded.</summary>
    /// <param name="highlightedId">The id of the highlighted deck.</param>
    /// <param name="canAddDeck">Whether an entry for a new deck follows.</param>
    public async Task Fill(IReadOnlyList<DeckInformationParam> decks, int highlightedId, bool canAddDeck = false)
    {
        CreatePages(decks.Count + (canAddDeck ? 1 : 0));
        if (canAddDeck)
            tiles[decks.Count].SetNewDeck();
        await All(decks.Zip(tiles, (deck, tile) =>
        {
            tile.IsHighlighted = deck.GetDeckID() == highlightedId;
            return tile.SetParamAsync(deck);
        }));
    }

    /// <summary>Shows the page of an entry.</summary>
    public void ShowEntry(int entry)
    {
        scrollSnap.Begin(Math.Max(0, entry) / ItemsPerPage);
        (visiblePage, isReady) = (scrollSnap.Current, true);
    }

    protected override void OnUpdate()
    {
        if (!isReady || scrollSnap.Current == visiblePage)
            return;
        visiblePage = scrollSnap.Current;
        SoundManager.PlaySE(SE.Choose);
    }

    /// <summary>As many pages as the decks need, but at least two.</summary>
    void CreatePages(int decks)
    {
        var pages = Math.Max(MinPages, (decks + ItemsPerPage - 1) / ItemsPerPage);
        for (var page = 0; page < pages; page++)
        {
            var pageBox = scrollSnap.Content.Box(DeckInformation.Width, ItemsPerPage * (DeckInformation.Height + Gap) - Gap, "Page");
            var rows = pageBox.Column(Gap);
            for (var i = 0; i < ItemsPerPage; i++)
                tiles.Add(new(rows, choose));
            scrollSnap.Add(pageBox);
        }
        pageBar.Initialize(pages, 0);
    }
}
