using QaGameLib.BattleCore;
using staticdata;
using Row = staticdata.TutorialOperation;

namespace Morvesk;

/// <summary>
/// The script of a lesson, a list of rows. Each of the player's rows asks for one thing and waits until it is done; the opponent's are played
/// automatically. One row may let both sides play freely until the battle is decided.
/// </summary>
public sealed class TutorialOperation : BattleComponent, ITutorialOperation
{
    const int HideAll = 101;

    readonly Queue<Row> operationList;
    BattleExtras extras;

    /// <summary>The row that waits for the player.</summary>
    Row? actOpe;

    /// <param name="lessonId">Its number.</param>
    public TutorialOperation(Node node, int lessonId) : base(node)
    {
        operationList = new(SD.sd_TutorialOperation.Where(row => row.tutorial_id == lessonId));
        ActiveUI(HideAll);
    }

    public bool FreeFlg { get; private set; }

    public bool tutorialSkip { get; private set; }

    /// <summary>The window must not close while the player is using it.</summary>
    public bool KeepsFormationsOpen => (actOpe ?? operationList.FirstOrDefault()) is { type: TutorialRowType.FORMATION_ACTIVATE };

    public bool IsAvailable(BattleExtras part) => extras.HasFlag(part);

    public void ResetFreeFlg() => FreeFlg = false;

    public void TutorialSkip()
    {
        tutorialSkip = true;
        operationList.Clear();
        TutorialCursor.ResetPoint();
        TutorialCursor.ReleaseEmote();
    }

    /// <summary>Plays one move at a time, like a human opponent.</summary>
    public void EnemyOperation()
    {
        if (BattleOperationCore.WaitOperation || !IsNext(BattleData.enemyActor))
            return;
        if (operationList.Dequeue().ToOperation(GameManager.game) is { } operation)
            BattleOperationCore.OperationCore(operation);
    }

    /// <summary>Begins the player's next row, if it is their turn.</summary>
    public async Task PlayerOperation(bool end)
    {
        if (!CanBegin)
            return;
        await Seconds(0.2f);
        if (CanBegin)
            Begin(operationList.Dequeue());
    }

    public void PlayerOperationEnd()
    {
        if (actOpe?.type is TutorialRowType.HAND or TutorialRowType.HAND_TARGET or TutorialRowType.TARGET_SELECT or TutorialRowType.CHANGE_AI
            or TutorialRowType.FIELD or TutorialRowType.FIELD_MOVE or TutorialRowType.FIELD_ATTACK
            or TutorialRowType.FIELD_DIRECTATTACK or TutorialRowType.FIELD_INDIRECTATTACK)
            Complete();
    }

    /// <summary>The player has read the speech.</summary>
    public void EmoteEnd()
    {
        if (actOpe is null || !IsSpeech(actOpe))
            return;
        var next = operationList.FirstOrDefault();
        if (next is null || !IsSpeech(next))
            TutorialCursor.ReleaseEmote();
        Complete(keepHighlights: next is { type: TutorialRowType.EMOTE_OTHER_MARKER });
    }

    public void TapPoint(Position cell, UnitParams? unit)
    {
        if (actOpe is { type: TutorialRowType.TAP_FIELD } && unit is not null && CheckPoint(cell, unit))
            Complete();
    }

    public void TapPoint(UnitParams unit)
    {
        if (actOpe is { type: TutorialRowType.TAP_CARD } && actOpe.uid == unit.GetUID())
            Complete();
    }

    public bool CheckPoint(Position cell, UnitParams unit) => actOpe?.Cell == cell && actOpe.uid == unit.GetUID();

    public bool CheckEndButton() => IsDone(TutorialRowType.END_BUTTON);

    public bool CheckFormationButton() => IsDone(TutorialRowType.FORMATION_BUTTON);

    public bool CheckFormationActivate() => IsDone(TutorialRowType.FORMATION_ACTIVATE);

    /// <summary>Whether the player's next row may begin: no other is open, and it is their turn, or the battle is over.</summary>
    bool CanBegin => actOpe is null && !FreeFlg && !BattleOperationCore.WaitOperation && IsNext(BattleData.myActor)
        && (GameManager.game.data.isGameEnd || GameManager.game.data.turnPlayer == BattleData.myActor);

    bool IsNext(Actor side) => operationList.TryPeek(out var next) && next.actor == (int)side;

    static bool IsSpeech(Row row) => row.type is TutorialRowType.EMOTE or TutorialRowType.EMOTE_MARKER or TutorialRowType.EMOTE_OTHER_MARKER;

    void Begin(Row row)
    {
        actOpe = row;
        ActiveUI(row.active_ui);
        CanvasEndButton.ActiveRayTurnEndButton(row.type is TutorialRowType.END_BUTTON or TutorialRowType.CHANGE_AI);
        var dialog = Array.Find(SD.sd_DialogTips, page => page.ID == row.dialog_id);
        if (row.type == TutorialRowType.DIALOG)
            TutorialManager.SetTips(row.dialog_id, () => Complete());
        else if (row.type == TutorialRowType.CHANGE_AI)
            FreeFlg = true;
        else if (IsSpeech(row))
        {
            if (row.type != TutorialRowType.EMOTE_OTHER_MARKER) // keeps the cells that are lit already
                TutorialCursor.Highlight([.. GetHighlightedCells(row)]);
            if (dialog is not null)
                TutorialCursor.ViewEmote(dialog);
        }
        else
        {
            if (dialog is not null)
                TutorialCursor.ViewTelop(dialog.message);
            TutorialCursor.SetPoint(row.type, row.Cell, GameManager.GetAllUnitParamID(row.uid));
        }
    }

    bool IsDone(string type)
    {
        if (actOpe?.type != type)
            return false;
        Complete();
        return true;
    }

    /// <summary>Ends the row. After the last one the lesson is won.</summary>
    void Complete(bool keepHighlights = false)
    {
        actOpe = null;
        if (!keepHighlights)
            TutorialCursor.ResetPoint();
        if (operationList.Count == 0)
            GameManager.SetEnd(true);
    }

    /// <summary>The cells that a speech refers to: whole rows of the board, and single cells.</summary>
    IEnumerable<Position> GetHighlightedCells(Row row)
    {
        var (first, end) = row.what switch
        {
            4 => (0, 1), // the opponent's home row
            3 => (1, 2),
            2 => (2, 5), // the player's half
            _ => (0, 0),
        };
        return GameManager.game.data.board.boardData.Select(cell => cell.pos)
            .Where(cell => cell.y >= first && cell.y < end || row.posx.Zip(row.posy).Contains((cell.x, cell.y)));
    }

    void ActiveUI(int code)
    {
        extras = code switch
        {
            100 => BattleExtras.All,
            HideAll => BattleExtras.None,
            102 => extras | BattleExtras.Formations,
            103 => extras & ~BattleExtras.Formations,
            106 => extras | BattleExtras.CardDetail,
            107 => extras & ~BattleExtras.CardDetail,
            108 => extras | BattleExtras.CardExchange,
            109 => extras & ~BattleExtras.CardExchange,
            _ => extras,
        };
        if (code != 102)
            return;
        SoundManager.PlaySE(SE.FormationReady);
        FormationWindow.UpdateFormationButton(true);
        FormationWindow.ActiveFormationButton(true);
    }
}
