namespace Morvesk.MasterData.Tests;

public class SequenceTests
{
    [Fact]
    public void Do_acts_only_on_the_elements_that_are_taken()
    {
        var log = new List<string>();
        var cards = Draw().Do(card => log.Add($"do {card}"));
        Assert.Empty(log);

        foreach (var card in cards.Take(2))
            log.Add($"take {card}");

        Assert.Equal(["do 1", "take 1", "do 2", "take 2", "closed"], log);

        IEnumerable<int> Draw()
        {
            try
            {
                yield return 1;
                yield return 2;
                yield return 3;
            }
            finally
            {
                log.Add("closed");
            }
        }
    }

    [Fact]
    public void Indexed_gives_each_element_its_index() =>
        Assert.Equal([(9, 0), (4, 1)], new[] { 9, 4 }.Indexed().Select(item => (item.Element, item.Index)));

    [Fact]
    public void Missing_texts_join_as_empty_ones() =>
        Assert.Equal("a--b", new[] { "a", null, "b" }.Join("-"));
}
