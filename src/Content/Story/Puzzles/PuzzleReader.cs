using System.Globalization;
using System.Text.RegularExpressions;
using Morvesk.Content.Data.War;
using Morvesk.Content.Story.Battles;
using Morvesk.Content.Story.Script;
using staticdata;

namespace Morvesk.Content.Story.Puzzles;

/// <summary>Reads who stands where, and what the player has in hand.</summary>
sealed partial class PuzzleReader(Library library)
{
    const int MostInHand = 4; // as in every opening hand

    readonly HashSet<Cell> taken = [];

    /// <returns>Null if it cannot be played.</returns>
    public Puzzle? Read(Entry entry)
    {
        taken.Clear();
        if (Title.Match(entry.Text) is not { Success: true } title || entry.Under is not [var player, { Text: "enemy" } enemy] || Rule.Match(player.Text) is not { Success: true } rule)
        {
            library.Reject(entry, "a puzzle is written: puzzle NUMBER NAME, with \"player N points\" and \"enemy\" under it");
            return null;
        }
        var number = Number(title.Groups["number"]);
        var (own, enemies) = (Side(player, number), Side(enemy, number));
        if (own is [] || enemies is [])
            return null;

        var puzzle = new Puzzle
        {
            Number = number, Name = title.Groups["name"].Value, Source = $"{entry.File}, line {entry.Line}", Own = own, Enemies = enemies,
            Points = Number(rule.Groups["points"]), Formations = rule.Groups["formations"].Success ? Number(rule.Groups["formations"]) : 0,
        };
        if (puzzle.Hand > MostInHand)
            library.Reject(player, $"the hand has {puzzle.Hand} cards; {MostInHand} are allowed");
        if (enemies.Any(piece => piece.Cell is null))
            library.Reject(enemy, "the enemy has no hand");
        return puzzle;
    }

    List<Piece> Side(Entry side, int puzzle)
    {
        var pieces = new List<Piece>();
        foreach (var line in side.Under)
            if (Piece(line, puzzle, isLeader: pieces.Count == 0) is { } piece)
                pieces.Add(piece);
        return pieces;
    }

    Piece? Piece(Entry line, int puzzle, bool isLeader)
    {
        if (Placed.Match(line.Text) is not { Success: true } words)
        {
            library.Reject(line, "a card is written: \"NAME\" CELL, or \"NAME\" hand, and ATTACK/HEALTH after it if they differ from the card's");
            return null;
        }
        var name = words.Groups["card"].Value;
        if ((isLeader ? library.LeaderCard(line, name) : library.Card(line, name)) is not { } card)
            return null;
        var cell = Cell.Parse(words.Groups["place"].Value);
        if (cell is { } at && (at.X >= Battlefields.TableWidth || at.Y >= Battlefields.TableHeight || card.attribute == Soldier.Treasure || !taken.Add(at)))
            library.Reject(line, $"{name} cannot stand on {words.Groups["place"].Value}");
        if (isLeader && cell is null)
            library.Reject(line, "the leader comes first, and stands on the board");
        return new(words.Groups["health"].Success ? library.CopyOf(card.ID, puzzle, Number(words.Groups["health"]), Number(words.Groups["attack"])) : card.ID, name, cell);
    }

    static int Number(Group digits) => int.Parse(digits.Value, CultureInfo.InvariantCulture);

    [GeneratedRegex(@"^puzzle (?<number>\d{1,2}) (?<name>.+)$")]
    static partial Regex Title { get; }

    [GeneratedRegex(@"^player (?<points>\d{1,2}) points?(, (?<formations>\d) formations?)?$")]
    static partial Regex Rule { get; }

    [GeneratedRegex("""^"(?<card>.+)" (?<place>hand|[a-z]\d)( (?<attack>\d{1,2})/(?<health>\d{1,2}))?$""")]
    static partial Regex Placed { get; }
}
