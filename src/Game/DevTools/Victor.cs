using QaGameAI;
using QaGameLib.BattleCore;

namespace Morvesk;

/// <summary>
/// Wins a battle against the computer. It does the same whenever the player does, so he fights in his head until he knows a way, and then
/// goes it.
/// </summary>
sealed class Victor(TourPlayer player) : BattlePart(new("Victor", player.Stage.Root))
{
    /// <summary>Between two moves, for whoever looks on.</summary>
    const float Pause = 0.2f;

    /// <summary>So many ways to win he finds before he takes the shortest.</summary>
    const int Patience = 8;

    /// <summary>Ends with the battle.</summary>
    public async Task Win()
    {
        var (data, start) = (Stage.One<IStaticDataPool>(), DATA.battleinit!);
        var way = Task.Run(() => start.battleType == (int)BattleKind.PUZZLE ? Solve(data, start) : Fight(data, start));
        const string unknown = "nobody knows how to win this battle";
        await player.Until(() => way.IsCompleted, unknown);
        foreach (var move in await way ?? throw new Failure(unknown))
        {
            await player.Until(() => MayMove, $"the time for {move} did not come");
            Do(move);
            await Seconds(Pause);
        }
        await player.Until(() => GameManager.CheckFinishGame(), "the battle goes on, though it should be won");
    }

    static IReadOnlyList<OpBase>? Fight(IStaticDataPool data, battle_init_data start) =>
        FoughtBattle.All(data, start).Where(static battle => battle.IsWon).Take(Patience).MinBy(static battle => battle.Moves.Count)?.Moves;

    /// <summary>A puzzle has one way, and nobody comes upon the harder ones by luck.</summary>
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
