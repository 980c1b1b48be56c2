namespace Morvesk;

/// <summary>The layout of new cards: as large as possible while all are visible at once. Rarities with few cards share a line.</summary>
sealed class ResultSheet
{
    public const float Gap = 12, LineGap = 16, HeadingHeight = 40;

    const float Width = 568, MinHeadingWidth = 156;
    const int MaxTileWidth = 300, MinTileWidth = 80;

    readonly int columns;

    ResultSheet(IEnumerable<PackResult[]> rarities, int tileWidth)
    {
        TileWidth = tileWidth;
        columns = (int)((Width + Gap) / (tileWidth + Gap));
        var remainingWidth = 0f;
        foreach (var cards in rarities)
        {
            var width = Math.Max(MinHeadingWidth, Math.Min(cards.Length, columns) * (TileWidth + Gap) - Gap);
            if (width > remainingWidth)
            {
                Lines.Add([]);
                remainingWidth = Width;
            }
            Lines[^1].Add(cards);
            remainingWidth -= width + Gap;
        }
    }

    /// <summary>The lines, each with the cards of one or more rarities.</summary>
    public List<List<PackResult[]>> Lines { get; } = [];

    public float TileWidth { get; }

    /// <summary>Includes space for the number of copies.</summary>
    public float TileHeight => TileWidth * 4 / 3 + Math.Max(30, TileWidth * 0.2f);

    public float Height => Lines.Sum(line => HeadingHeight + CountRows(line.Max(static cards => cards.Length)) * (TileHeight + Gap) + LineGap) - LineGap;

    /// <param name="height">The visible height. If the cards don't fit even at their smallest, they can be scrolled.</param>
    public static ResultSheet Fit(PackResult[][] rarities, float height)
    {
        var width = MaxTileWidth;
        while (width > MinTileWidth && new ResultSheet(rarities, width).Height > height)
            width--;
        return new(rarities, width);
    }

    public IEnumerable<PackResult[]> SplitIntoRows(PackResult[] cards) => cards.Chunk(columns);

    int CountRows(int cards) => (cards + columns - 1) / columns;
}
