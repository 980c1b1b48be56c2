namespace Morvesk;

/// <summary>Twelve tiles that are reused for different pages of a grid. Three sheets are enough for any number of cards.</summary>
sealed class CardSheet : GameComponent
{
    /// <param name="step">Distance between cards.</param>
    /// <param name="bottomMargin">Free space below each card.</param>
    public CardSheet(Node pages, int columns, float step, float cardWidth, float bottomMargin) : base(new("Sheet", pages))
    {
        (Node.Anchor, Node.SizeDelta) = (new(new(0.5f, 0), new(0.5f, 1)), new(columns * step, 0));
        var rows = CardListBase.MAX_PAGE_ITEM_NUM / columns;
        for (var i = 0; i < columns * rows; i++)
        {
            var (row, column) = (i / columns, i % columns);
            var cell = new Node("Cell", Node)
            {
                Anchor = new(new((float)column / columns, 1 - (row + 1f) / rows), new((column + 1f) / columns, 1 - (float)row / rows)),
            };
            Tiles.Add(new CardInformation(cell, cardWidth).At(Anchor.Bottom, 0, bottomMargin));
        }
    }

    public List<CardInformation> Tiles { get; } = [];

    /// <summary>The page on this sheet, or -1.</summary>
    public int Page { get; set; } = -1;
}
