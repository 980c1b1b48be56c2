using QaGameLib.BattleCore;

namespace Morvesk;

// Limits the local player's time to think. Each player's time is kept on their own device.
public sealed partial class GameManager
{
    /// <summary>Seconds for the opening hand, and for a turn.</summary>
    public const int MARIGAN_TIME_SEC = 60, TURN_TIME_SEC = BattleTimes.Turn;

    const float LastSeconds = 10;

    /// <summary>When the timer was started; none while it is off.</summary>
    double? turnStartTime;

    /// <summary>Seconds lost to interrupted connections.</summary>
    double pausedTime;

    bool isPaused, hasShownThunder;

    public void TurnStart(Actor side)
    {
        TurnStop();
        if (side == BattleData.myActor)
            turnStartTime = Stage.Clock.RealNow;
    }

    public void TurnStop()
    {
        turnStartTime = null;
        pausedTime = 0;
        hasShownThunder = false;
        CanvasEndButton.ResetTurnEndLimit();
    }

    public void TurnPose(bool flag) => isPaused = flag;

    protected override void OnUpdate()
    {
        if (turnStartTime is not { } start)
            return;
        if (isPaused)
        {
            pausedTime += Stage.Clock.RealDelta;
            return;
        }
        var elapsed = (float)(Stage.Clock.RealNow - pausedTime - start);
        if (InitializeDraw.CheckFinish())
            UpdateTurnTimer(TURN_TIME_SEC - elapsed);
        else
            UpdateMariganTimer(MathF.Max(0, MARIGAN_TIME_SEC - elapsed));
    }

    void UpdateMariganTimer(float left)
    {
        InitializeDraw.SetMariganCount((int)left);
        if (left > 0 || InitializeDraw.PlayerAccept() || BattleOperationCore.WaitOperation)
            return;
        turnStartTime = null;
        InitializeDraw.Accept();
    }

    void UpdateTurnTimer(float left)
    {
        if (left < 0)
        {
            if (BattleOperationCore.WaitOperation)
                return;
            turnStartTime = null;
            _ = Run(EndTurnOnTimeout);
            return;
        }
        CanvasEndButton.UpdateTurnLimitFill(left);
        if (left > LastSeconds)
            return;
        if (!hasShownThunder)
        {
            hasShownThunder = true;
            CanvasEndButton.Thunder();
            CanvasUI.TurnEndRotation(false);
        }
        CanvasEndButton.UpdateTurnLimitShake(left);
    }

    /// <summary>Keeps all cards of an open choice, then ends the turn as soon as no operation is on its way.</summary>
    async Task EndTurnOnTimeout()
    {
        if (TargetUI is { TapActive: true, selectType: SelectType.Card })
        {
            BattleOperationCore.OperationCore(new OpTargetSelect(new(TargetUI.AbilityID, TargetUI.SelectUid(overTime: true))));
            TargetUI.CloseTargetUI();
        }
        await CanvasEndButton.ForceTurnEnd();
        await Until(() => !BattleOperationCore.WaitOperation);
        EndMyTurn();
    }

    /// <summary>Ends the local player's turn, once.</summary>
    public void EndMyTurn()
    {
        if (CheckFinishGame() || !BattleData.isTurnEnd || game.data.turnPlayer != BattleData.myActor)
            return;
        BattleData.isTurnEnd = false;
        TurnStop();
        TargetUI.CloseTargetUI();
        BattleOperationCore.OperationCore(new OpTurnEnd(GetMyParams().Player.uid));
    }
}
