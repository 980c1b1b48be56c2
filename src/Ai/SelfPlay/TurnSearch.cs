using System.Text;

namespace QaGameAI;

/// <summary>
/// Tries all that a player can do in a turn, to find every way to win with it. Identical positions are searched only once. The computer is
/// assumed to do nothing in the next turn.
/// </summary>
public sealed class TurnSearch
{
    readonly Func<IEnumerable<OpBase>, QaGameManager> play;
    readonly int health;
    readonly Dictionary<string, double> known = [];
    readonly Dictionary<string, Move[]> won = [];
    readonly List<Move> line = [];

    /// <param name="play">Replays moves from the beginning of the turn: the engine cannot take them back.</param>
    public TurnSearch(Func<IEnumerable<OpBase>, QaGameManager> play)
    {
        this.play = play;
        health = EnemyHealth(play([]));
        Chance = Look();
        // A way that only adds idle moves to another is not a new one.
        Ways = [.. won.Values.Where(way => !won.Values.Any(shorter => shorter != way && Contains(way, shorter))).Select(way => new Way(Deeds(way), [.. way.Select(move => move.Operation)]))];
    }

    public IReadOnlyList<Way> Ways { get; }

    /// <summary>How likely random moves are to win.</summary>
    public double Chance { get; }

    /// <summary>How much health the turn can take from the enemy leader at most.</summary>
    public int MostDamage { get; private set; }

    public int Positions => known.Count;

    public static bool IsWon(QaGameManager battle) =>
        battle.data.isGameEnd && battle.GetTimelines().Last(record => record.type == TL_Type.GAME_END).user == battle.data.myActor;

    static int EnemyHealth(QaGameManager battle) => battle.data.players[battle.data.myActor.Reverse()].leader.HP();

    /// <returns>The chance to win from here.</returns>
    double Look()
    {
        var battle = play(line.Select(move => move.Operation));
        MostDamage = Math.Max(MostDamage, health - EnemyHealth(battle));
        if (battle.data.isGameEnd)
            return End(battle);

        var position = Text(battle);
        if (known.TryGetValue(position, out var chance))
            return chance;

        var moves = Moves.Of(battle).ToArray();
        for (var turn = 0; turn < 2 && !battle.data.isGameEnd; turn++)
            battle.PostOperation(new OpTurnEnd(battle.data.currentPlayer.uid));
        MostDamage = Math.Max(MostDamage, health - EnemyHealth(battle));
        chance = End(battle);
        foreach (var move in moves)
        {
            line.Add(move);
            chance += Look();
            line.RemoveAt(line.Count - 1);
        }
        return known[position] = chance / (moves.Length + 1);
    }

    double End(QaGameManager battle)
    {
        if (!IsWon(battle))
            return 0;
        won.TryAdd(Deeds(line), [.. line]);
        return 1;
    }

    static string Deeds(IEnumerable<Move> moves) => string.Join(", ", DeedsOf(moves).Order());

    static IEnumerable<string> DeedsOf(IEnumerable<Move> moves) => moves.Select(move => move.Deed).Where(deed => deed is not "");

    static bool Contains(Move[] way, Move[] shorter)
    {
        var rest = DeedsOf(way).ToList();
        return DeedsOf(shorter).All(rest.Remove);
    }

    /// <summary>Everything in the position that can affect the rest of the battle.</summary>
    string Text(QaGameManager battle)
    {
        var (data, text) = (battle.data, new StringBuilder(battle.GameHash()).Append(Deeds(line)));
        foreach (var side in data.players)
            text.Append($"|{side.pp} {side.formationCnt} {side.renkan} {side.useCard} {side.returns} {side.dead} {side.useFormation} {side.frontLine}");
        foreach (var cell in data.board.boardData)
            text.Append($"|{cell.sdata.ID} {cell.owner}");
        foreach (var card in data.allCards)
        {
            text.Append('|');
            foreach (var state in card.states)
                text.Append($"{state.ID} {state.variable} {state.turn - state.elapsedTurn} {state.useCnt} {state.actCnt},");
        }
        return text.ToString();
    }
}

/// <summary>A way to win.</summary>
/// <param name="Deeds">What must be done, in no particular order.</param>
/// <param name="Moves">One sequence of moves that does it.</param>
public sealed record Way(string Deeds, OpBase[] Moves);
