using QaGameAI;
using QaGameLib.BattleCore;
using R3;

namespace Morvesk;

/// <summary>Plays the commands one after the other, and lets the computer move when the queue is empty.</summary>
public sealed class BattleLoopManager : BattleComponent
{
    /// <summary>Speeds up the opponent's moves, since the player can only wait for them.</summary>
    const float OpponentSpeed = 1.5f;

    readonly ReplaySubject<BattleLog[]> logSubject = new();

    public BattleLoopManager(Node node) : base(node)
    {
        RegisterForDispose(logSubject);
        RegisterForDispose(Disposable.Create(Stage.Clock, static clock => clock.Speed = 1));
    }

    /// <summary>The battle log. Late subscribers also get all earlier lines.</summary>
    public Observable<BattleLog[]> ObservableBattleLog() => logSubject;

    protected override void OnUpdate() => Stage.Clock.Speed = IsOpponentPlaying ? OpponentSpeed : 1;

    bool IsOpponentPlaying => BattleData.turnPlayer == BattleData.enemyActor && InitializeDraw.CheckFinish() && !BattleData.openMenu && !GameManager.CheckFinishGame();

    public async Task DoBattle(QaGameManager game)
    {
        while (!GameManager.CheckFinishGame())
        {
            if (BattleCommandManager.IsEmpty)
                await MakeOpponentMove(game);
            if (GameManager.IsTutorial() && BattleCommandManager is { IsEmpty: true } && BattleCommandManager.EndCommand() && InitializeDraw.CheckFinish())
                await GameManager.Tutorial!.PlayerOperation(false);
            if (!await PlayAll())
                break;
            await NextFrame;
        }
        if (GameManager.IsTutorial())
            LeaveTutorial();
    }

    /// <summary>Moves for the computer or the tutorial script.</summary>
    async Task MakeOpponentMove(QaGameManager game)
    {
        var isOpponentsTurn = game.data.turnPlayer != game.data.myActor;
        if (BattleSettings.vsmode != BattleSettings.VS_MODE.NPC || game.data.isGameEnd)
            return;
        if (GameManager.IsTutorial())
        {
            if (isOpponentsTurn)
                GameManager.Tutorial!.EnemyOperation();
            return;
        }
        // The computer can exchange cards only once, so it waits until they are dealt. Puzzles have no exchange.
        if (game.IsMarigan ? !game.data.isMariganStart || BattleSettings.battle_type == BattleKind.PUZZLE : !isOpponentsTurn)
            return;
        if (new NewAI(game).DoOperation() is not { } operation)
        {
            // The computer has nothing to do until something happens.
            var deadline = Stage.Clock.Now + 1;
            await Until(() => !BattleCommandManager.IsEmpty || Stage.Clock.Now >= deadline);
            return;
        }
        BattleOperationCore.OperationCore(operation);
        if (BattleCommandManager.IsEmpty && operation.t != OP_TYPE.TURN_END && !game.IsMarigan)
            // The engine refused the move, and would get the same one forever.
            BattleOperationCore.OperationCore(operation = new OpTurnEnd(game.data.currentPlayer.uid));
        if (operation.t == OP_TYPE.TURN_END)
            GameUI.SetHandDimmed(false);
        BattleField.ClearField();
        BattleField.ClearRangeMark();
    }

    /// <returns>False if the battle is over.</returns>
    async Task<bool> PlayAll()
    {
        var hasPlayed = false;
        while (!BattleCommandManager.IsEmpty)
        {
            var command = BattleCommandManager.Next();
            if (GameManager.CheckFinishGame() && command.type != TL_Type.GAME_END)
                return false;
            await Play(command);
            hasPlayed |= command.type != TL_Type.USER_SELECTING;
        }
        if (hasPlayed)
            UpdateEndButton();
        return true;
    }

    async Task Play(BattleCommandBase command)
    {
        var isAction = command.type != TL_Type.USER_SELECTING;
        if (command.type == TL_Type.TURN_END)
            GameUI.SetHandDimmed(false);
        if (command.type is TL_Type.MOVE or TL_Type.FORMATION)
            BattleField.ClearField(TileLayerLevel.ActionUnit);
        if (isAction)
            EmotionManager.ResetWaitEmotion();

        await BattleCommandManager.LogCommandStart(command);

        if (command.unitValue.Exists(static value => value.IsDeadLeader))
            EndLastTurn();
        if (GetLogLines(command) is { Length: > 0 } lines)
            logSubject.OnNext(lines);
        if (!isAction)
            return;
        if (command.type != TL_Type.TURN_END && !GameManager.CheckFinishGame())
            EmotionManager.WaitEmotion(command.actor);
        GameManager.UpdateCost(BattleData.myActor);
        GameManager.CheckFormation();
        CanvasUI.ViewSelectReset();
        FieldUnitCursor.SetFieldCursor();
        UnitStatus.Refresh();
        if (GameManager.IsTutorial())
            GameManager.Tutorial!.PlayerOperationEnd();
    }

    /// <summary>Ends the turn on the screen once a leader has fallen.</summary>
    void EndLastTurn()
    {
        BattleData.isTurnEnd = false;
        CanvasEndButton.ViewTurnEnd(false, BattleData.myActor);
        CanvasUI.TurnEndRotation(false);
    }

    BattleLog[] GetLogLines(BattleCommandBase command) =>
        command.ReturnsSecretCardToHand ? [new(command.actor, UnitValue.None, Data.TableText.GetGameText("LOG_CARD_KEPT"))]
        : command.Record.Convert(SD, Data.TableText, BattleData.myActor);

    void UpdateEndButton()
    {
        if (BattleData.turnPlayer != BattleData.myActor || !BattleData.isTurnEnd || !InitializeDraw.CheckFinish() || GameManager.CheckFinishGame())
            return;
        CanvasEndButton.ViewPushTurnEnd(GameManager.CheckTurnAction());
    }

    /// <summary>Returns to the story of the tutorial.</summary>
    void LeaveTutorial()
    {
        EmotionManager.ResetWaitEmotion();
        GameLock.ReleaseMask();
        TutorialManager.CompleteLesson();
    }
}
