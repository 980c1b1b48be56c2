namespace Morvesk;

/// <summary>How new cards lie beside each other: as large as all of them can be and still be seen at once. Rarities of few cards share a line.</summary>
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

    /// <summary>In each line the cards of one rarity or of several.</summary>
    public List<List<PackResult[]>> Lines { get; } = [];

    public float TileWidth { get; }

    /// <summary>With room for how many there are of it.</summary>
    public float TileHeight => TileWidth * 4 / 3 + Math.Max(30, TileWidth * 0.2f);

    public float Height => Lines.Sum(line => HeadingHeight + RowsOf(line.Max(static cards => cards.Length)) * (TileHeight + Gap) + LineGap) - LineGap;

    /// <param name="height">What can be seen at once. More cards than fit there in small are scrolled.</param>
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
