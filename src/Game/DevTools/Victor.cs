using QaGameAI;
using QaGameLib.BattleCore;

namespace Morvesk;

/// <summary>
/// Wins a battle against the computer, which always answers the same moves in the same way. So a way to win is found in a simulation
/// first, and then played.
/// </summary>
sealed class Victor(TourPlayer player) : BattlePart(new("Victor", player.Stage.Root))
{
    /// <summary>Seconds between two moves, so that people can follow.</summary>
    const float Pause = 0.2f;

    /// <summary>How many winning battles to find before the shortest is played.</summary>
    const int Patience = 8;

    /// <summary>Completes when the battle ends.</summary>
    public async Task Win()
    {
        var (data, start) = (Stage.One<IStaticDataPool>(), DATA.battleinit!);
        var way = Task.Run(() => start.battleType == (int)BattleKind.PUZZLE ? Solve(data, start) : Fight(data, start));
        const string unknown = "nobody knows how to win this battle";
        await player.Until(() => way.IsCompleted, unknown);
        foreach (var move in await way ?? throw new Failure(unknown))
        {
            await player.Until(() => MayMove, $"the time for {move} never came");
            Do(move);
            await Seconds(Pause);
        }
        await player.Until(() => GameManager.CheckFinishGame(), "the battle goes on, though it should have been won");
    }

    static IReadOnlyList<OpBase>? Fight(IStaticDataPool data, battle_init_data start) =>
        FoughtBattle.All(data, start).Where(static battle => battle.IsWon).Take(Patience).MinBy(static battle => battle.Moves.Count)?.Moves;

    /// <summary>A puzzle has one solution, and the harder ones aren't found by luck.</summary>
    static IReadOnlyList<OpBase>? Solve(IStaticDataPool data, battle_init_data start) => new TurnSearch(moves =>
    {
        var battle = new QaGameManager(data, start);
        foreach (var move in (OpBase[])[new OpGameStart(), new OpMariganReady(), new OpTurnStart(), .. moves])
            battle.PostOperation(move);
        return battle;
    }).Ways.FirstOrDefault()?.Moves;

    bool MayMove => InitializeDraw.MayAccept || InitializeDraw.CheckFinish() && BattleData is { isTurnEnd: true } && BattleData.turnPlayer == BattleData.myActor
        && BattleCommandManager.IsEmpty && BattleCommandManager.EndCommand() && !BattleOperationCore.WaitOperation;

    void Do(OpBase move)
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
