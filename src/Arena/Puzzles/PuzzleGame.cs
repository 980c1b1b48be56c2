using Morvesk.Content.Story.Puzzles;
using QaGameAI;
using QaGameLib.BattleCore;

namespace Morvesk.Arena.Puzzles;

/// <summary>Sets up a puzzle, and plays moves in it.</summary>
/// <param name="extraHealth">Extra health for the enemy leader.</param>
sealed class PuzzleGame(DATAPOOL data, Puzzle puzzle, int extraHealth = 0) : IStaticDataPool
{
    const string Player = "player";

    // Any seed will do: the solution is also played with others, to see whether it depends on luck.
    const int Seed = 1;

    public DATAPOOL SD => data;

    public Puzzle Puzzle => puzzle;

    public TurnSearch Search() => new(moves => Play(moves, Seed));

    public QaGameManager Play(IEnumerable<OpBase> moves, int seed)
    {
        var start = puzzle.SetUp(new() { playerid = Player }, seed);
        start.uid = Player;
        var battle = new QaGameManager(this, start);
        battle.data.players[Actor.ENEMY].leader.hp += extraHealth;
        battle.PostOperation(new OpGameStart());
        battle.PostOperation(new OpMariganReady());
        battle.PostOperation(new OpTurnStart());
        foreach (var move in moves)
            battle.PostOperation(move);
        return battle;
    }
}
