namespace Morvesk;

partial class CardListBase
{
    const float BottomMargin = 38, CardGap = 12, MaxColumnWidth = 153;

    readonly List<CardSheet> sheets = [];
    PageSnap scrollSnap = null!;
    Node noCard = null!;
    Text noCardText = null!;
    Backdrop backdrop = null!;
    PushButton? filterButton;

    /// <summary>The view that scrolls when a page turns.</summary>
    protected ScrollView clscrollrect => scrollSnap.Scroll;

    /// <summary>
    /// Builds the pages: 12 cards in the given number of columns, on shelves that don't scroll. Call it once, in the layout:
    /// <code>
    /// var footer = layer.Bottom(116);
    /// CreateGrid(layer.RemainingSpace(), columns: 4, cardWidth: 138);
    /// FillFooter(footer);                            // "Button_Filter", "Button_Prev" and "Button_Next"
    /// </code>
    /// </summary>
    protected void CreateGrid(Node parent, int columns, float cardWidth)
    {
        backdrop = new(Node, "bg@v0", "bg_pictorial book");
        backdrop.Node.MoveToBack();
        var rows = MAX_PAGE_ITEM_NUM / columns;
        var shelves = parent.Inset(0, 0, 0, 0, "Shelves");
        for (var row = 0; row < rows; row++)
        {
            var shelf = new Node("Shelf", shelves) { Anchor = new(new(0, 1 - (row + 1f) / rows), new(1, 1 - (float)row / rows)) };
            new Image(shelf) { TakesInput = false }.Show("", "card-shelf");
        }

        scrollSnap = new(parent.Inset(0, 0, 0, 0, "Pages"));
        for (var i = 0; i < INIT_CREATE_PAGE_NUM; i++)
        {
            var sheet = new CardSheet(scrollSnap.Content, columns, Math.Min(MaxColumnWidth, cardWidth + CardGap), cardWidth, BottomMargin);
            sheets.Add(sheet);
            foreach (var tile in sheet.Tiles)
                PrepareTile(tile);
        }
        noCard = parent.Box(420, 96, "NoCard");
        noCardText = noCard.Panel("panel-lacquer", Ground.Kind.Lacquer).Label("", 25).FitWidth(380).At(0, 2);
        noCard.Hide();
    }

    /// <summary>Adds the filter button, the arrows and the page number. Returns the free space at the right end.</summary>
    /// <param name="pagerWidth">Width of the arrows with the page number.</param>
    /// <param name="cornerWidth">Width of the free space.</param>
    protected Node FillFooter(Node footer, float pagerWidth = 308, float cornerWidth = 84)
    {
        // Everything that doesn't scroll is cached as one picture, but the page number here changes.
        footer.MoveToFront();
        var row = footer.Box(600, 92, "Foot");
        filterButton = row.RoundButton("Button_Filter", "sort", OpenFilter).At(Anchor.Left);
        // Load the look for an active filter now, or the button would be empty at first.
        new Image(filterButton.Node) { Enabled = false }.Show("", "round-gold@84x84");
        new Image(filterButton.Node) { Enabled = false }.Show("", "icon-sort-dark@42");
        row.Box(pagerWidth, 80, "Turn").At(Anchor.Middle, 42 - cornerWidth / 2).PageBar(scrollSnap, hasNumber: true, TurnPage);
        return row.Box(cornerWidth, 84, "Corner").At(Anchor.Right);
    }

    /// <summary>Sets the input of a tile: usually taps and long presses, while a drag turns the page.</summary>
    protected virtual void PrepareTile(CardInformation tile) => tile.SetButtonClickEvent();
}
