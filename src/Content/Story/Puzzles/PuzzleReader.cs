using System.Globalization;
using System.Text.RegularExpressions;
using Morvesk.Content.Data.War;
using Morvesk.Content.Story.Battles;
using Morvesk.Content.Story.Script;
using staticdata;

namespace Morvesk.Content.Story.Puzzles;

/// <summary>Reads who stands where, and what the player has in hand.</summary>
sealed partial class PuzzleReader(ScriptContext context)
{
    const int MaxHandSize = 4; // as in every opening hand

    readonly HashSet<Cell> taken = [];

    /// <returns>Null if it cannot be played.</returns>
    public Puzzle? Read(Entry entry)
    {
        taken.Clear();
        if (Title.Match(entry.Text) is not { Success: true } title || entry.Children is not [var player, { Text: "enemy" } enemy] || Rule.Match(player.Text) is not { Success: true } rule)
        {
            context.Reject(entry, "a puzzle is written: puzzle NUMBER NAME, with \"player N points\" and \"enemy\" under it");
            return null;
        }
        var number = ParseNumber(title.Groups["number"]);
        var (allies, enemies) = (ReadSide(player, number), ReadSide(enemy, number));
        if (allies is [] || enemies is [])
            return null;

        var puzzle = new Puzzle
        {
            Number = number, Name = title.Groups["name"].Value, Source = $"{entry.File}, line {entry.Line}", PlayerCards = allies, EnemyCards = enemies,
            Points = ParseNumber(rule.Groups["points"]), Formations = rule.Groups["formations"].Success ? ParseNumber(rule.Groups["formations"]) : 0,
        };
        if (puzzle.HandSize > MaxHandSize)
            context.Reject(player, $"the hand has {puzzle.HandSize} cards; {MaxHandSize} are allowed");
        if (enemies.Any(card => card.Cell is null))
            context.Reject(enemy, "the enemy has no hand");
        return puzzle;
    }

    List<PuzzleCard> ReadSide(Entry side, int puzzle)
    {
        var cards = new List<PuzzleCard>();
        foreach (var line in side.Children)
            if (ReadCard(line, puzzle, isLeader: cards.Count == 0) is { } card)
                cards.Add(card);
        return cards;
    }

    PuzzleCard? ReadCard(Entry line, int puzzle, bool isLeader)
    {
        if (Placement.Match(line.Text) is not { Success: true } match)
        {
            context.Reject(line, "a card is written: \"NAME\" CELL, or \"NAME\" hand, and ATTACK/HEALTH after it if they differ from the card's");
            return null;
        }
        var name = match.Groups["card"].Value;
        if ((isLeader ? context.FindLeaderCard(line, name) : context.FindCard(line, name)) is not { } card)
            return null;
        var cell = Cell.Parse(match.Groups["place"].Value);
        if (cell is { } at && (at.X >= Battlefields.SandTableWidth || at.Y >= Battlefields.SandTableHeight || card.attribute == SoldierKind.Treasure || !taken.Add(at)))
            context.Reject(line, $"{name} cannot stand on {match.Groups["place"].Value}");
        if (isLeader && cell is null)
            context.Reject(line, "the leader comes first, and stands on the board");
        return new(match.Groups["health"].Success ? context.CreateCopy(card.ID, puzzle, ParseNumber(match.Groups["health"]), ParseNumber(match.Groups["attack"])) : card.ID, name, cell);
    }

    static int ParseNumber(Group digits) => int.Parse(digits.Value, CultureInfo.InvariantCulture);

    [GeneratedRegex(@"^puzzle (?<number>\d{1,2}) (?<name>.+)$")]
    static partial Regex Title { get; }

    [GeneratedRegex(@"^player (?<points>\d{1,2}) points?(, (?<formations>\d) formations?)?$")]
    static partial Regex Rule { get; }

    [GeneratedRegex("""^"(?<card>.+)" (?<place>hand|[a-z]\d)( (?<attack>\d{1,2})/(?<health>\d{1,2}))?$""")]
    static partial Regex Placement { get; }
}
