using System.Text;

namespace QaGameAI;

/// <summary>
/// Tries all that a player can do in a turn, to find every way to win with it. Identical positions are searched only once. The computer is
/// assumed to do nothing in the next turn.
/// </summary>
public sealed class TurnSearch
{
    readonly Func<IEnumerable<OpBase>, QaGameManager> replay;
    readonly int initialHealth;
    readonly Dictionary<string, double> chances = [];
    readonly Dictionary<string, Move[]> winningLines = [];
    readonly List<Move> line = [];

    /// <param name="replay">Replays moves from the beginning of the turn: the engine cannot take them back.</param>
    public TurnSearch(Func<IEnumerable<OpBase>, QaGameManager> replay)
    {
        this.replay = replay;
        initialHealth = GetEnemyHealth(replay([]));
        RandomWinChance = Search();
        // A way that only adds idle moves to another is not a new one.
        Solutions = [.. winningLines.Values.Where(moves => !winningLines.Values.Any(shorter => shorter != moves && Contains(moves, shorter))).Select(moves => new Solution(Describe(moves), [.. moves.Select(move => move.Operation)]))];
    }

    public IReadOnlyList<Solution> Solutions { get; }

    /// <summary>How likely random moves are to win.</summary>
    public double RandomWinChance { get; }

    /// <summary>How much health the turn can take from the enemy leader at most.</summary>
    public int MaxDamage { get; private set; }

    public int PositionCount => chances.Count;

    /// <summary>Takes the battle's new timeline records, which nobody can read afterwards.</summary>
    public static bool IsWon(QaGameManager battle) =>
        battle.data.isGameEnd && battle.GetTimelines().Last(record => record.type == TL_Type.GAME_END).user == battle.data.myActor;

    static int GetEnemyHealth(QaGameManager battle) => battle.data.players[battle.data.myActor.Reverse()].leader.HP();

    /// <returns>The chance to win from here.</returns>
    double Search()
    {
        var battle = replay(line.Select(move => move.Operation));
        MaxDamage = Math.Max(MaxDamage, initialHealth - GetEnemyHealth(battle));
        if (battle.data.isGameEnd)
            return Evaluate(battle);

        var position = GetPositionKey(battle);
        if (chances.TryGetValue(position, out var chance))
            return chance;

        var moves = Moves.GetAll(battle).ToArray();
        for (var turn = 0; turn < 2 && !battle.data.isGameEnd; turn++)
            battle.PostOperation(new OpTurnEnd(battle.data.currentPlayer.uid));
        MaxDamage = Math.Max(MaxDamage, initialHealth - GetEnemyHealth(battle));
        chance = Evaluate(battle);
        foreach (var move in moves)
        {
            line.Add(move);
            chance += Search();
            line.RemoveAt(line.Count - 1);
        }
        return chances[position] = chance / (moves.Length + 1);
    }

    double Evaluate(QaGameManager battle)
    {
        if (!IsWon(battle))
            return 0;
        winningLines.TryAdd(Describe(line), [.. line]);
        return 1;
    }

    static string Describe(IEnumerable<Move> moves) => string.Join(", ", GetDescriptions(moves).Order());

    static IEnumerable<string> GetDescriptions(IEnumerable<Move> moves) => moves.Select(move => move.Description).Where(description => description is not "");

    static bool Contains(Move[] moves, Move[] shorter)
    {
        var rest = GetDescriptions(moves).ToList();
        return GetDescriptions(shorter).All(rest.Remove);
    }

    /// <summary>Everything in the position that can affect the rest of the battle.</summary>
    string GetPositionKey(QaGameManager battle)
    {
        var (data, text) = (battle.data, new StringBuilder(battle.GameHash()).Append(Describe(line)));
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
/// <param name="Description">What must be done, in no particular order.</param>
/// <param name="Moves">One sequence of moves that does it.</param>
public sealed record Solution(string Description, OpBase[] Moves);
