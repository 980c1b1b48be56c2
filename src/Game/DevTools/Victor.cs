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
        var way = Task.Run(() => FoughtBattle.All(data, start).Where(static battle => battle.IsWon).Take(Patience).MinBy(static battle => battle.Moves.Count)!.Moves);
        await player.Until(() => way.IsCompleted, "nobody knows how to win this battle");
        foreach (var move in await way)
        {
            await player.Until(() => MayMove, $"the time for {move} did not come");
            Do(move);
            await Seconds(Pause);
        }
        await player.Until(() => GameManager.CheckFinishGame(), "the battle goes on, though it should be won");
    }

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
