using Morvesk.Content.Story.Puzzles;
using QaGameLib.BattleCore;

namespace Morvesk.Arena.Puzzles;

/// <summary>Sets up a puzzle, and plays moves in it. The engine has no way back, so each line of moves is played from the start.</summary>
/// <param name="extra">Health that the enemy leader has besides his own.</param>
sealed class PuzzleGame(DATAPOOL data, Puzzle puzzle, int extra = 0) : IStaticDataPool
{
    const string Player = "player";

    public DATAPOOL SD => data;

    public Puzzle Puzzle => puzzle;

    public QaGameManager Play(IEnumerable<OpBase> moves, int seed)
    {
        var start = puzzle.Start(new() { playerid = Player }, seed);
        start.uid = Player;
        var battle = new QaGameManager(this, start);
        battle.data.players[Actor.ENEMY].leader.hp += extra;
        battle.PostOperation(new OpGameStart());
        battle.PostOperation(new OpMariganReady());
        battle.PostOperation(new OpTurnStart());
        foreach (var move in moves)
            battle.PostOperation(move);
        return battle;
    }

    /// <summary>Ends the turn, and that of the computer, who does nothing in it.</summary>
    public static void Finish(QaGameManager battle)
    {
        battle.PostOperation(new OpTurnEnd(Player));
        if (!battle.data.isGameEnd)
            battle.PostOperation(new OpTurnEnd(battle.data.currentPlayer.uid));
    }

    public static bool IsWon(QaGameManager battle) => battle.data.isGameEnd && battle.GetTimelines().Last(record => record.type == TL_Type.GAME_END).user == Actor.PLAYER;
}
