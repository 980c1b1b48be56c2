namespace Morvesk;

partial class CardListBase
{
    const float Shelf = 38, BetweenCards = 12, Widest = 153;

    readonly List<CardSheet> sheets = [];
    PageSnap scrollSnap = null!;
    Node noCard = null!;
    Text noCardText = null!;
    Backdrop ground = null!;
    PushButton? filterButton;

    /// <summary>The view that scrolls when a page turns.</summary>
    protected ScrollView clscrollrect => scrollSnap.Scroll;

    /// <summary>
    /// Builds the pages: 12 cards in the given number of columns, on shelves that don't scroll. Call it once, in the layout:
    /// <code>
    /// var foot = layer.Bottom(116);
    /// MakeGrid(layer.Rest(), columns: 4, cardwidth: 138);
    /// MakeFoot(foot);                                // "Button_Filter", "Button_Prev" and "Button_Next"
    /// </code>
    /// </summary>
    protected void MakeGrid(Node place, int columns, float cardwidth)
    {
        ground = new(Node, "bg@v0", "bg_pictorial book");
        ground.Node.MoveToBack();
        var rows = MAX_PAGE_ITEM_NUM / columns;
        var shelves = place.Inside(0, 0, 0, 0, "Shelves");
        for (var row = 0; row < rows; row++)
        {
            var shelf = new Node("Shelf", shelves) { Anchor = new(new(0, 1 - (row + 1f) / rows), new(1, 1 - (float)row / rows)) };
            new Image(shelf) { TakesInput = false }.Show("", "card-shelf");
        }

        scrollSnap = new(place.Inside(0, 0, 0, 0, "Pages"));
        for (var i = 0; i < INIT_CREATE_PAGE_NUM; i++)
        {
            var sheet = new CardSheet(scrollSnap.Content, columns, Math.Min(Widest, cardwidth + BetweenCards), cardwidth, Shelf);
            sheets.Add(sheet);
            foreach (var tile in sheet.Tiles)
                PrepareTile(tile);
        }
        noCard = place.Place(420, 96, "NoCard");
        noCardText = noCard.Covered("panel-lacquer", Ground.Kind.Lacquer).Label("", 25).Within(380).At(0, 2);
        noCard.Hide();
    }

    /// <summary>Adds the filter button, the arrows and the page number. Returns the free space at the right end.</summary>
    /// <param name="turn">Width of the arrows with the page number.</param>
    /// <param name="corner">Width of the free space.</param>
    protected Node MakeFoot(Node strip, float turn = 308, float corner = 84)
    {
        // Everything that doesn't scroll is cached as one picture, but the page number here changes.
        strip.MoveToFront();
        var row = strip.Place(600, 92, "Foot");
        filterButton = row.RoundButton("Button_Filter", "sort", OpenFilter).At(Anchor.Left);
        // Load the look for an active filter now, or the button would be empty at first.
        new Image(filterButton.Node) { Enabled = false }.Show("", "round-gold@84x84");
        new Image(filterButton.Node) { Enabled = false }.Show("", "icon-sort-dark@42");
        row.Place(turn, 80, "Turn").At(Anchor.Middle, 42 - corner / 2).PageBar(scrollSnap, hasNumber: true, Turn);
        return row.Place(corner, 84, "Corner").At(Anchor.Right);
    }

    /// <summary>Sets the input of a tile: usually taps and long presses, while a drag turns the page.</summary>
    protected virtual void PrepareTile(CardInformation tile) => tile.SetButtonClickEvent();
}
