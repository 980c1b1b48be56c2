namespace Morvesk.Tests;

public sealed class ResultSheetTests
{
    const float Seen = 860; // of the list, in the lowest canvas

    [Fact]
    public void Ten_new_cards_are_seen_at_once_whatever_their_rarities()
    {
        foreach (var counts in Splits(10, 4))
        {
            var sheet = ResultSheet.Of([.. counts.Where(count => count > 0).Select((count, rarity) => new PackResult[count])], Seen);
            Assert.True(sheet.Height <= Seen && sheet.TileWidth > 90, $"{string.Join(" ", counts)}: {sheet.TileWidth} wide, {sheet.Height} high");
        }
    }

    static IEnumerable<int[]> Splits(int cards, int rarities) => rarities == 1
        ? [[cards]]
        : Enumerable.Range(0, cards + 1).SelectMany(count => Splits(cards - count, rarities - 1).Select(others => (int[])[count, .. others]));
}
