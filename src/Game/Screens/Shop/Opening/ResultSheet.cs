namespace Morvesk;

/// <summary>The layout of new cards: as large as possible while all are visible at once. Rarities with few cards share a line.</summary>
sealed class ResultSheet
{
    public const float Gap = 12, LineGap = 16, HeadingHeight = 40;

    const float Width = 568, NarrowestHeading = 156;
    const int LargestTile = 300, SmallestTile = 80;

    readonly int columns;

    ResultSheet(IEnumerable<PackResult[]> rarities, int tilewidth)
    {
        TileWidth = tilewidth;
        columns = (int)((Width + Gap) / (tilewidth + Gap));
        var free = 0f;
        foreach (var cards in rarities)
        {
            var width = Math.Max(NarrowestHeading, Math.Min(cards.Length, columns) * (TileWidth + Gap) - Gap);
            if (width > free)
            {
                Lines.Add([]);
                free = Width;
            }
            Lines[^1].Add(cards);
            free -= width + Gap;
        }
    }

    /// <summary>The lines, each with the cards of one or more rarities.</summary>
    public List<List<PackResult[]>> Lines { get; } = [];

    public float TileWidth { get; }

    /// <summary>Includes space for the number of copies.</summary>
    public float TileHeight => TileWidth * 4 / 3 + Math.Max(30, TileWidth * 0.2f);

    public float Height => Lines.Sum(line => HeadingHeight + RowsOf(line.Max(static cards => cards.Length)) * (TileHeight + Gap) + LineGap) - LineGap;

    /// <param name="height">The visible height. If the cards don't fit even at their smallest, they can be scrolled.</param>
    public static ResultSheet Of(PackResult[][] rarities, float height)
    {
        var width = LargestTile;
        while (width > SmallestTile && new ResultSheet(rarities, width).Height > height)
            width--;
        return new(rarities, width);
    }

    public IEnumerable<PackResult[]> Rows(PackResult[] cards) => cards.Chunk(columns);

    int RowsOf(int cards) => (cards + columns - 1) / columns;
}
