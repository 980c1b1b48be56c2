using QaGameAI;
using QaGameLib.BattleCore;

namespace Morvesk;

/// <summary>
/// Wins a battle against the computer, which always answers the same moves in the same way. So a way to win is found in a simulation
/// first, and then played.
/// </summary>
sealed class BattleSolver(TourPlayer player) : BattlePart(new("Victor", player.Stage.Root))
{
    /// <summary>Seconds between two moves, so that people can follow.</summary>
    const float Pause = 0.2f;

    /// <summary>How many winning battles to find before the shortest is played.</summary>
    const int WinsToCompare = 8;

    /// <summary>Completes when the battle ends.</summary>
    public async Task Win()
    {
        var (data, start) = (Stage.Get<IStaticDataPool>(), DATA.battleinit!);
        var solution = Task.Run(() => start.battleType == (int)BattleKind.PUZZLE ? SolvePuzzle(data, start) : FindShortestWin(data, start));
        const string unknown = "nobody knows how to win this battle";
        await player.Until(() => solution.IsCompleted, unknown);
        foreach (var move in await solution ?? throw new Failure(unknown))
        {
            await player.Until(() => CanMove, $"the time for {move} never came");
            PlayMove(move);
            await Seconds(Pause);
        }
        await player.Until(() => GameManager.CheckFinishGame(), "the battle goes on, though it should have been won");
    }

    static IReadOnlyList<OpBase>? FindShortestWin(IStaticDataPool data, battle_init_data start) =>
        SimulatedBattle.SimulateMany(data, start).Where(static battle => battle.IsWon).Take(WinsToCompare)
            .MinBy(static battle => battle.PlayerMoves.Count)?.PlayerMoves;

    /// <summary>A puzzle has one solution, and the harder ones aren't found by luck.</summary>
    static IReadOnlyList<OpBase>? SolvePuzzle(IStaticDataPool data, battle_init_data start) => new TurnSearch(moves =>
    {
        var battle = new QaGameManager(data, start);
        foreach (var move in (OpBase[])[new OpGameStart(), new OpMariganReady(), new OpTurnStart(), .. moves])
            battle.PostOperation(move);
        return battle;
    }).Solutions.FirstOrDefault()?.Moves;

    bool CanMove => InitializeDraw.CanAccept || InitializeDraw.CheckFinish() && BattleData is { isTurnEnd: true } && BattleData.turnPlayer == BattleData.myActor
        && BattleCommandManager.IsEmpty && BattleCommandManager.EndCommand() && !BattleOperationCore.WaitOperation;

    void PlayMove(OpBase move)
    {
        TargetUI.CloseTargetUI();
        switch (move)
        {
            case OpMarigan exchange:
                foreach (var card in exchange.uids)
                    InitializeDraw.OnPointerDown(GameManager.GetAllUnitParamID(card)!);
                InitializeDraw.Accept();
                break;
            case OpTurnEnd:
                CanvasEndButton.EndTurn();
                break;
            default:
                BattleOperationCore.OperationCore(move);
                break;
        }
    }
}
