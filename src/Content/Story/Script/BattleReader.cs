using System.Globalization;
using System.Text.RegularExpressions;
using Morvesk.Content.Data.Computer;
using Morvesk.Content.Data.War;
using Morvesk.Content.Story.Battles;

namespace Morvesk.Content.Story.Script;

/// <summary>Reads who fights whom, where, and the battle's own rules.</summary>
sealed partial class BattleReader(Library library, int stage, int leader)
{
    const int LeastBread = 5;

    static readonly Dictionary<string, int> Tempers = new() { ["green"] = Temper.Green, ["steady"] = Temper.Steady, ["bold"] = Temper.Bold, ["careful"] = Temper.Careful };

    /// <returns>Null if it cannot be fought.</returns>
    public StoryBattle? Read(Entry entry)
    {
        var words = Opponent.Match(entry.Text);
        if (!words.Success)
        {
            library.Reject(entry, "a battle is written: battle NAME with \"DECK\", green (steady, bold, careful), on BATTLEFIELD, small (medium, large)");
            return null;
        }
        var (card, deck, field) = (library.LeaderCard(entry, words.Groups["leader"].Value), library.Deck(entry, words.Groups["deck"].Value),
            library.Battlefield(entry, words.Groups["field"].Value));
        if (card is null || deck is null || field is null)
            return null;
        if (deck.deck.Concat(deck.adjutant_general_card_ids).Any(id => Array.Find(library.Data.sd_Card, other => other.ID == id)?.name == card.name))
            library.Reject(entry, $"{card.name} is in the deck \"{deck.name}\", and would stand beside himself");

        var size = Enum.Parse<BoardSize>(words.Groups["size"].Value, ignoreCase: true);
        var board = new Board(library.Data, field, size);
        var battle = new StoryBattle
        {
            Stage = stage, Source = $"{entry.File}, line {entry.Line}", Leader = card.ID, LeaderName = card.name, Deck = deck,
            Temper = Tempers[words.Groups["temper"].Value], Battlefield = field.ID, Size = size, Width = board.Width, Height = board.Height,
        };
        foreach (var line in entry.Under)
            foreach (var rule in line.Text.Split(',', StringSplitOptions.TrimEntries))
                battle = With(battle, board, line, rule);
        if (battle.Wanted == 0)
            library.Reject(entry, "the battle must say how many times in a hundred a beginner should win: wanted 75");
        return battle;
    }

    StoryBattle With(StoryBattle battle, Board board, Entry line, string rule)
    {
        if (Helpers.Match(rule) is { Success: true } helpers)
            return battle with { Helpers = [.. battle.Helpers, .. Place(board, line, helpers)] };
        if (Post.Match(rule) is { Success: true } post)
            return battle with { Helpers = [.. battle.Helpers, .. At(board, line, post.Groups["who"].Value is "you", 0, post.Groups["cells"].Value)] };

        var number = Number.Match(rule) is { Success: true } digits ? int.Parse(digits.Value, CultureInfo.InvariantCulture) : 0;
        switch (Number.Replace(rule, "N").Replace("her ", "his ").Replace("their ", "his ").Replace("she ", "he "))
        {
            case "wanted N": return battle with { Wanted = number };
            case "N turns" when number is > 0 and <= TurnRules.MostTurns: return battle with { Rule = TurnRules.IdOf(number) };
            case "his health N" when number > 0: return battle with { Leader = library.CopyOf(battle.Leader, stage, number) };
            case "your health N" when number > 0: return battle with { PlayerLeader = library.CopyOf(leader, stage, number) };
            case "his bread lasts N turns" when number >= LeastBread: return battle with { DeckSize = TurnRules.CardsIn(turns: number) };
            case "you begin": return battle with { PlayerBegins = true };
            case "he begins": return battle with { PlayerBegins = false };
            default:
                library.Reject(line, $"\"{rule}\" is not a rule for a battle");
                return battle;
        }
    }

    IEnumerable<Helper> Place(Board board, Entry line, Match words)
    {
        if (library.UnitCard(line, words.Groups["card"].Value) is not { } card)
            return [];
        var isPlayers = words.Groups["side"].Value is "you";
        var number = words.Groups["number"].Value is "" ? 1 : int.Parse(words.Groups["number"].Value, CultureInfo.InvariantCulture);
        Helper[] placed = words.Groups["cells"].Value is not "" and var cells
            ? [.. At(board, line, isPlayers, card.ID, cells)]
            : [.. Enumerable.Range(0, number).Select(_ => board.TakeBeside(isPlayers)).OfType<Cell>().Select(cell => new Helper(isPlayers, card.ID, cell))];
        if (placed.Length != number)
            library.Reject(line, $"{number} must stand there, but only {placed.Length} can");
        return placed;
    }

    IEnumerable<Helper> At(Board board, Entry line, bool isPlayers, int card, string cells)
    {
        foreach (var word in cells.Split(' '))
            if (Cell.Parse(word) is { } cell && board.Take(cell))
                yield return new(isPlayers, card, cell);
            else
                library.Reject(line, $"nobody can stand on {word}");
    }

    [GeneratedRegex("""^battle (?<leader>.+?) with "(?<deck>.+)", (?<temper>green|steady|bold|careful), on (?<field>.+), (?<size>small|medium|large)$""")]
    static partial Regex Opponent { get; }

    [GeneratedRegex(@"^((?<number>[1-9]\d?) )?(?<card>.+) stands? with (?<side>you|him|her)( at (?<cells>.+))?$")]
    static partial Regex Helpers { get; }

    [GeneratedRegex(@"^(?<who>you|he|she) stands? at (?<cells>\w+)$")]
    static partial Regex Post { get; }

    [GeneratedRegex(@"\d{1,3}")]
    static partial Regex Number { get; }
}
