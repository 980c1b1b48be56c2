using Morvesk.Content.Data.Computer;
using Morvesk.Content.Data.War;
using Morvesk.Content.Story.Battles;

namespace Morvesk.Content.Story.Puzzles;

/// <summary>A position in which one turn is enough to bring down the enemy leader.</summary>
public sealed record Puzzle
{
    const int PlainSleeve = 1;

    /// <summary>TsumeSyogi id and setting_id.</summary>
    public required int Number { get; init; }
    public required string Name { get; init; }

    /// <summary>File and line, for anyone who has to change it.</summary>
    public required string Source { get; init; }

    /// <summary>The player's points for the turn.</summary>
    public required int Points { get; init; }
    public int Formations { get; init; }

    /// <summary>Each side begins with its leader. The player's cards include those in the hand.</summary>
    public required IReadOnlyList<PuzzleCard> PlayerCards { get; init; }
    public required IReadOnlyList<PuzzleCard> EnemyCards { get; init; }

    /// <summary>Number of cards that wait in the player's hand.</summary>
    public int HandSize => PlayerCards.Count(card => card.Cell is null);

    /// <param name="player">The player, who gets the cards of the puzzle.</param>
    public battle_init_data SetUp(battle_user player, int seed)
    {
        var computer = new battle_user { playername = EnemyCards[0].Name, ai = PlayStyle.Idle };
        player.sleeve = computer.sleeve = PlainSleeve;
        (player.deck, computer.deck) = (CreateDeck(PlayerCards), CreateDeck(EnemyCards));
        var start = new battle_init_data
        {
            decks = BattleSides.NumberCards(player, computer), battleType = (int)BattleKind.PUZZLE,
            stageId = Battlefields.SandTable, boardId = (int)BoardKind.Small, ruleId = (byte)TurnRules.GetPuzzleRuleId(Number), seed = seed,
        };
        Place(player, PlayerCards);
        Place(computer, EnemyCards);
        return start;
    }

    static battle_card[] CreateDeck(IEnumerable<PuzzleCard> cards) => [.. cards.Select(card => new battle_card(card.Id, 0))];

    static void Place(battle_user side, IReadOnlyList<PuzzleCard> cards)
    {
        side.subleaderids = [];
        side.unit = [.. side.deck.Zip(cards).Where(placed => placed.Second.Cell is not null).Select(placed => new first_unit
        {
            buid = placed.First.buid, pos_x = placed.Second.Cell!.Value.X, pos_y = placed.Second.Cell!.Value.Y,
        })];
    }
}

/// <summary>A card of a puzzle.</summary>
/// <param name="Id">Card id.</param>
/// <param name="Cell">Null for a card in the hand.</param>
public sealed record PuzzleCard(int Id, string Name, Cell? Cell);
