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

    /// <param name="lesson">Its number.</param>
    public TutorialOperation(Node node, int lesson) : base(node)
    {
        operationList = new(SD.sd_TutorialOperation.Where(row => row.tutorial_id == lesson));
        ActiveUI(HideAll);
    }

    public bool FreeFlg { get; private set; }

    public bool tutorialSkip { get; private set; }

    /// <summary>The window must not close while the player is using it.</summary>
    public bool HoldsFormations => (actOpe ?? operationList.FirstOrDefault()) is { type: RowType.FORMATION_ACTIVATE };

    public bool Shows(BattleExtras part) => extras.HasFlag(part);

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
        if (!MayBegin)
            return;
        await Seconds(0.2f);
        if (MayBegin)
            Begin(operationList.Dequeue());
    }

    public void PlayerOperationEnd()
    {
        if (actOpe?.type is RowType.HAND or RowType.HAND_TARGET or RowType.TARGET_SELECT or RowType.CHANGE_AI
            or RowType.FIELD or RowType.FIELD_MOVE or RowType.FIELD_ATTACK or RowType.FIELD_DIRECTATTACK or RowType.FIELD_INDIRECTATTACK)
            Complete();
    }

    /// <summary>The player has read the speech.</summary>
    public void EmoteEnd()
    {
        if (actOpe is null || !IsTold(actOpe))
            return;
        var next = operationList.FirstOrDefault();
        if (next is null || !IsTold(next))
            TutorialCursor.ReleaseEmote();
        Complete(staysLit: next is { type: RowType.EMOTE_OTHER_MARKER });
    }

    public void TapPoint(Position cell, UnitParams? unit)
    {
        if (actOpe is { type: RowType.TAP_FIELD } && unit is not null && CheckPoint(cell, unit))
            Complete();
    }

    public void TapPoint(UnitParams unit)
    {
        if (actOpe is { type: RowType.TAP_CARD } && actOpe.uid == unit.GetUID())
            Complete();
    }

    public bool CheckPoint(Position cell, UnitParams unit) => actOpe?.Cell == cell && actOpe.uid == unit.GetUID();

    public bool CheckEndButton() => IsDone(RowType.END_BUTTON);

    public bool CheckFormationButton() => IsDone(RowType.FORMATION_BUTTON);

    public bool CheckFormationActivate() => IsDone(RowType.FORMATION_ACTIVATE);

    /// <summary>Whether the player's next row may begin: no other is open, and it is their turn, or the battle is over.</summary>
    bool MayBegin => actOpe is null && !FreeFlg && !BattleOperationCore.WaitOperation && IsNext(BattleData.myActor)
        && (GameManager.game.data.isGameEnd || GameManager.game.data.turnPlayer == BattleData.myActor);

    bool IsNext(Actor side) => operationList.TryPeek(out var next) && next.actor == (int)side;

    static bool IsTold(Row row) => row.type is RowType.EMOTE or RowType.EMOTE_MARKER or RowType.EMOTE_OTHER_MARKER;

    void Begin(Row row)
    {
        actOpe = row;
        ActiveUI(row.active_ui);
        CanvasEndButton.ActiveRayTurnEndButton(row.type is RowType.END_BUTTON or RowType.CHANGE_AI);
        var dialog = Array.Find(SD.sd_DialogTips, page => page.ID == row.dialog_id);
        if (row.type == RowType.DIALOG)
            TutorialManager.SetTips(row.dialog_id, () => Complete());
        else if (row.type == RowType.CHANGE_AI)
            FreeFlg = true;
        else if (IsTold(row))
        {
            if (row.type != RowType.EMOTE_OTHER_MARKER) // keeps the cells that are lit already
                TutorialCursor.Light([.. Lit(row)]);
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
    void Complete(bool staysLit = false)
    {
        actOpe = null;
        if (!staysLit)
            TutorialCursor.ResetPoint();
        if (operationList.Count == 0)
            GameManager.SetEnd(true);
    }

    /// <summary>The cells that a speech refers to: whole rows of the board, and single cells.</summary>
    IEnumerable<Position> Lit(Row row)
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
            108 => extras | BattleExtras.Exchange,
            109 => extras & ~BattleExtras.Exchange,
            _ => extras,
        };
        if (code != 102)
            return;
        SoundManager.PlaySE(SE.FormationReady);
        FormationWindow.UpdateFormationButton(true);
        FormationWindow.ActiveFormationButton(true);
    }
}
