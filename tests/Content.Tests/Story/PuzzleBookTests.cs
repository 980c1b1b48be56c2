using Morvesk.Content.Data;
using Morvesk.Content.Story.Puzzles;
using Xunit;

namespace Morvesk.Content.Tests.Story;

public class PuzzleBookTests
{
    static readonly DATAPOOL data = GameData.Build();

    [Fact]
    public void The_puzzles_of_the_game_contain_no_mistakes()
    {
        var mistakes = PuzzleBook.Read(data).Mistakes;
        Assert.True(mistakes is [], string.Join('\n', mistakes));
    }

    [Fact]
    public void A_puzzle_begins_as_it_is_written()
    {
        var start = PuzzleBook.Read(data).Puzzles.Single(puzzle => puzzle.Name == "The Lane").SetUp(new() { playerid = "me" }, seed: 1);

        Assert.Equal(["Xiang Yu 3/1 on 2,3", "Chu Lancers on 1,2", "Repeating Crossbows on 3,2", "Chu Lancers", "Fan of the East Wind", "Poisoned Wine"], DescribeCards(start.decks[0]));
        Assert.Equal(["Liu Bang 2/7 on 2,0", "Han Spearmen on 3,1", "Han Swordsmen on 0,0", "Han Swordsmen on 4,0"], DescribeCards(start.decks[1]));
    }

    [Fact]
    public void Each_mistake_is_named_with_its_line()
    {
        var mistakes = PuzzleBook.Read(data,
            """
            difficulty 1
            gives 100 copper
            puzzle 1 Wrong
              player 3 points
                "Xiang Yu" c4 3/1
                "Nobody" b3
                "Chu Lancers" f3
              enemy
                "Liu Bang" c1
                "Militia" c1
                "Militia" hand
            puzzle 2 Short
              player 3 points
            """).Mistakes;
        Assert.Equal([6, 7, 10, 8, 12], mistakes.Select(mistake => int.Parse(mistake.Split("line ")[1].Split(':')[0])));
    }

    static IEnumerable<string> DescribeCards(battle_user side) =>
        from held in side.deck
        let card = data.sd_Card.First(row => row.ID == held.id)
        let isChanged = data.sd_Card.First(row => row.name == card.name) is var printed && (printed.atk, printed.hp) != (card.atk, card.hp)
        let cells = side.unit.Where(unit => unit.buid == held.buid).Select(unit => $" on {unit.pos_x},{unit.pos_y}")
        select $"{card.name}{(isChanged ? $" {card.atk}/{card.hp}" : "")}{string.Concat(cells)}";
}
