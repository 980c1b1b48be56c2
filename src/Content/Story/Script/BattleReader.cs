using System.Globalization;
using System.Text.RegularExpressions;
using Morvesk.Content.Data.Computer;
using Morvesk.Content.Data.War;
using Morvesk.Content.Story.Battles;

namespace Morvesk.Content.Story.Script;

/// <summary>Reads who fights whom, where, and the battle's own rules.</summary>
sealed partial class BattleReader(ScriptContext context, int stage, int playerLeader)
{
    const int MinBreadTurns = 5;

    static readonly Dictionary<string, int> PlayStyles = new() { ["green"] = PlayStyle.Green, ["steady"] = PlayStyle.Steady, ["bold"] = PlayStyle.Bold, ["careful"] = PlayStyle.Careful };

    /// <returns>Null if it cannot be fought.</returns>
    public StoryBattle? Read(Entry entry)
    {
        var match = Opponent.Match(entry.Text);
        if (!match.Success)
        {
            context.Reject(entry, "a battle is written: battle NAME with \"DECK\", green (steady, bold, careful), on BATTLEFIELD, small (medium, large)");
            return null;
        }
        var (card, deck, field) = (context.FindLeaderCard(entry, match.Groups["leader"].Value), context.FindDeck(entry, match.Groups["deck"].Value),
            context.FindBattlefield(entry, match.Groups["field"].Value));
        if (card is null || deck is null || field is null)
            return null;
        if (deck.deck.Concat(deck.adjutant_general_card_ids).Any(id => Array.Find(context.Data.sd_Card, other => other.ID == id)?.name == card.name))
            context.Reject(entry, $"{card.name} is in the deck \"{deck.name}\", and would stand beside himself");

        var size = Enum.Parse<BoardKind>(match.Groups["size"].Value, ignoreCase: true);
        var board = new Board(context.Data, field, size);
        var battle = new StoryBattle
        {
            Stage = stage, Source = $"{entry.File}, line {entry.Line}", Leader = card.ID, LeaderName = card.name, Deck = deck,
            PlayStyleId = PlayStyles[match.Groups["temper"].Value], Battlefield = field.ID, Size = size, Width = board.Width, Height = board.Height,
        };
        foreach (var line in entry.Children)
            foreach (var rule in line.Text.Split(',', StringSplitOptions.TrimEntries))
                battle = ApplyRule(battle, board, line, rule);
        if (battle.TargetWinRate == 0)
            context.Reject(entry, "the battle must say how many times in a hundred a beginner should win: wanted 75");
        return battle;
    }

    StoryBattle ApplyRule(StoryBattle battle, Board board, Entry line, string rule)
    {
        if (StartingCards.Match(rule) is { Success: true } startingCards)
            return battle with { StartingCards = [.. battle.StartingCards, .. PlaceCards(board, line, startingCards)] };
        if (LeaderPosition.Match(rule) is { Success: true } leaderPosition)
            return battle with { StartingCards = [.. battle.StartingCards,
                .. PlaceCardsAt(board, line, leaderPosition.Groups["who"].Value is "you", 0, leaderPosition.Groups["cells"].Value)] };

        var number = Number.Match(rule) is { Success: true } digits ? int.Parse(digits.Value, CultureInfo.InvariantCulture) : 0;
        switch (Number.Replace(rule, "N").Replace("her ", "his ").Replace("their ", "his ").Replace("she ", "he "))
        {
            case "wanted N": return battle with { TargetWinRate = number };
            case "N turns" when number is > 0 and <= TurnRules.MaxTurns: return battle with { RuleId = TurnRules.GetRuleId(number) };
            case "his health N" when number > 0: return battle with { Leader = context.CreateCopy(battle.Leader, stage, number) };
            case "your health N" when number > 0: return battle with { PlayerLeader = context.CreateCopy(playerLeader, stage, number) };
            case "his bread lasts N turns" when number >= MinBreadTurns: return battle with { DeckSize = TurnRules.CountCardsDrawn(turns: number) };
            case "you begin": return battle with { PlayerBegins = true };
            case "he begins": return battle with { PlayerBegins = false };
            default:
                context.Reject(line, $"\"{rule}\" is not a rule for a battle");
                return battle;
        }
    }

    IEnumerable<StartingCard> PlaceCards(Board board, Entry line, Match match)
    {
        if (context.FindUnitCard(line, match.Groups["card"].Value) is not { } card)
            return [];
        var isPlayerSide = match.Groups["side"].Value is "you";
        var number = match.Groups["number"].Value is "" ? 1 : int.Parse(match.Groups["number"].Value, CultureInfo.InvariantCulture);
        StartingCard[] placed = match.Groups["cells"].Value is not "" and var cells
            ? [.. PlaceCardsAt(board, line, isPlayerSide, card.ID, cells)]
            : [.. Enumerable.Range(0, number).Select(_ => board.TakeNearLeader(isPlayerSide)).OfType<Cell>()
                .Select(cell => new StartingCard(isPlayerSide, card.ID, cell))];
        if (placed.Length != number)
            context.Reject(line, $"{number} must stand there, but only {placed.Length} can");
        return placed;
    }

    IEnumerable<StartingCard> PlaceCardsAt(Board board, Entry line, bool isPlayerSide, int card, string cells)
    {
        foreach (var word in cells.Split(' '))
            if (Cell.Parse(word) is { } cell && board.Take(cell))
                yield return new(isPlayerSide, card, cell);
            else
                context.Reject(line, $"nobody can stand on {word}");
    }

    [GeneratedRegex("""^battle (?<leader>.+?) with "(?<deck>.+)", (?<temper>green|steady|bold|careful), on (?<field>.+), (?<size>small|medium|large)$""")]
    static partial Regex Opponent { get; }

    [GeneratedRegex(@"^((?<number>[1-9]\d?) )?(?<card>.+) stands? with (?<side>you|him|her)( at (?<cells>.+))?$")]
    static partial Regex StartingCards { get; }

    [GeneratedRegex(@"^(?<who>you|he|she) stands? at (?<cells>\w+)$")]
    static partial Regex LeaderPosition { get; }

    [GeneratedRegex(@"\d{1,3}")]
    static partial Regex Number { get; }
}
