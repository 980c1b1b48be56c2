namespace Morvesk.Tests;

public sealed class ResultSheetTests
{
    const float VisibleHeight = 860; // of the list, in the lowest canvas

    [Fact]
    public void Ten_new_cards_are_seen_at_once_whatever_their_rarities()
    {
        foreach (var counts in GetSplits(10, 4))
        {
            var sheet = ResultSheet.Fit([.. counts.Where(count => count > 0).Select((count, rarity) => new PackResult[count])], VisibleHeight);
            Assert.True(sheet.Height <= VisibleHeight && sheet.TileWidth > 90, $"{string.Join(" ", counts)}: {sheet.TileWidth} wide, {sheet.Height} high");
        }
    }

    static IEnumerable<int[]> GetSplits(int cards, int rarities) => rarities == 1
        ? [[cards]]
        : Enumerable.Range(0, cards + 1).SelectMany(count => GetSplits(cards - count, rarities - 1).Select(others => (int[])[count, .. others]));
}
