using QaGameLib.BattleCore;

namespace Morvesk;

// How long the local player may think. Everybody's time is kept on his own device.
public sealed partial class GameManager
{
    /// <summary>Seconds for the opening hand, and for a turn.</summary>
    public const int MARIGAN_TIME_SEC = 60, TURN_TIME_SEC = 90;

    const float LastSeconds = 10;

    /// <summary>When the time began; none while nobody is waited for.</summary>
    double? turnstarttime;

    /// <summary>What lost connections took of it.</summary>
    double posetime;

    bool poseFlg, usethunder;

    public void TurnStart(Actor side)
    {
        TurnStop();
        if (side == BattleData.myActor)
            turnstarttime = Stage.Clock.RealNow;
    }

    public void TurnStop()
    {
        turnstarttime = null;
        posetime = 0;
        usethunder = false;
        CanvasEndButton.ResetTurnEndLimit();
    }

    public void TurnPose(bool flag) => poseFlg = flag;

    protected override void OnUpdate()
    {
        if (turnstarttime is not { } start)
            return;
        if (poseFlg)
        {
            posetime += Stage.Clock.RealDelta;
            return;
        }
        var elapsed = (float)(Stage.Clock.RealNow - posetime - start);
        if (InitializeDraw.CheckFinish())
            CountTurn(TURN_TIME_SEC - elapsed);
        else
            CountMarigan(MathF.Max(0, MARIGAN_TIME_SEC - elapsed));
    }

    void CountMarigan(float left)
    {
        InitializeDraw.SetMariganCount((int)left);
        if (left > 0 || InitializeDraw.PlayerAccept() || BattleOperationCore.WaitOperation)
            return;
        turnstarttime = null;
        InitializeDraw.Accept();
    }

    void CountTurn(float left)
    {
        if (left < 0)
        {
            if (BattleOperationCore.WaitOperation)
                return;
            turnstarttime = null;
            _ = Run(EndTurnInTime);
            return;
        }
        CanvasEndButton.UpdateTurnLimitFill(left);
        if (left > LastSeconds)
            return;
        if (!usethunder)
        {
            usethunder = true;
            CanvasEndButton.Thunder();
            CanvasUI.TurnEndRotation(false);
        }
        CanvasEndButton.UpdateTurnLimitShake(left);
    }

    /// <summary>An open choice of cards is made as it stands; then the turn ends, as soon as nothing is on its way any more.</summary>
    async Task EndTurnInTime()
    {
        if (TargetUI is { TapActive: true, selectType: SelectType.Card })
        {
            BattleOperationCore.OperationCore(new OpTargetSelect(new(TargetUI.AbilityID, TargetUI.SelectUid(overTime: true))));
            TargetUI.CloseTargetUI();
        }
        await CanvasEndButton.ForceTurnEnd();
        await Until(() => !BattleOperationCore.WaitOperation);
        EndTurn();
    }

    /// <summary>Ends the local player's turn, once.</summary>
    public void EndTurn()
    {
        if (CheckFinishGame() || !BattleData.isTurnEnd || game.data.turnPlayer != BattleData.myActor)
            return;
        BattleData.isTurnEnd = false;
        TurnStop();
        BattleOperationCore.OperationCore(new OpTurnEnd(GetMyParams().Player.uid));
    }
}
