using QaGameLib.BattleCore;

namespace Morvesk;

/// <summary>
/// Turns touches into operations. A press selects a unit or a card and lights where it can go; it goes there when it is dropped on a lit cell,
/// or when that cell is tapped twice. Each gesture makes one move at most.
/// </summary>
sealed partial class BattleInput : BattlePart
{
    readonly BoardFinger finger;

    /// <summary>The player's unit or card that the last press hit. It stays after the release, for the click.</summary>
    UnitParams? lastPressed;

    /// <summary>Whether it was selected before the press.</summary>
    bool wasSelected;

    /// <summary>The cell over which the player is dragging something.</summary>
    Position? dropCell;

    /// <summary>Selected before the player could act. Its targets are lit once that is possible.</summary>
    UnitParams? pendingSelection;

    public BattleInput(Node node) : base(node)
    {
        Stage.Register(this);
        finger = new(node);
        var background = new Node("Button_Bg", Layers.Background).Fill();
        _ = new HitArea(background);
        // The background also gets touches between the cells and on the heads of the last row.
        _ = new CustomButtonEvent(background)
        {
            use_OnPointerDown = true, use_OnPointerUp = true,
            use_OnBeginDrag = true, use_OnDrag = true, use_OnEndDrag = true, use_OnDrop = true,
        };
    }

    /// <summary>Whether a finger is down that may drag something.</summary>
    bool hasDragBegun;

    UnitParams? Selected => GameManager.selectedunitparam;

    /// <summary>Whether a unit or card is selected, by a drag or a tap.</summary>
    public bool HasSelection => Selected is not null;

    /// <summary>Whether the player can act now. Operations on their way must come back first.</summary>
    bool CanAct => BattleData.turnPlayer == BattleData.myActor && BattleData.isTurnEnd
        && InitializeDraw.CheckFinish() && !BattleOperationCore.WaitOperation && !GameManager.CheckFinishGame();

    /// <summary>
    /// Whether a press on the board is the other half of a double tap on "Send out" or on the formations' button, and would undo what that did. On a
    /// lit cell it wouldn't, and quick players mean that cell.
    /// </summary>
    bool IsUndoing => Stage.Pointer.IsStray && (FormationWindow.IsWindowActive
        || Selected?.qaUnit.status == UNIT_STATUS.HAND && !(finger.TouchedCell is { } cell && BattleField.CheckMove(cell)));

    public void OnPointerDown(Node element)
    {
        (lastPressed, wasSelected) = (null, false);
        if (GameManager.CheckFinishGame() || TargetUI.TapActive)
            return;
        var card = element.GetInParents<UnitView>()?.Unit;
        if (!InitializeDraw.CheckFinish())
            MarkForExchange(card);
        else if (card is not null)
            PressCard(card);
        else if (finger.IsBoardElement(element) && !IsUndoing)
            PressBoard(finger.TouchedCell);
    }

    public void OnPointerUp()
    {
        if (DraggingUnit.TapCursorActive)
            UnitStatus.Reset();
    }

    /// <summary>Lets a drag or an open choice handle the tap.</summary>
    /// <returns>Whether the tap reaches the tapped element.</returns>
    public bool AcceptTap(Node element)
    {
        if (GameManager.CheckFinishGame())
            return false;
        if (isDragging)
        {
            if (element.Name == "Button_Back")
                CancelSelection();
            else
                OnDrop(element); // A drag may end on its first element but mean the next cell, which the figure covers.
            return false;
        }
        return !TargetUI.TapActive || FilterChoiceTap(element);
    }

    public void OnPointerClick(Node element)
    {
        if (element.GetInParents<UnitView>()?.Unit is { } card && card == lastPressed)
            ClickCard(card);
    }

    protected override void OnUpdate()
    {
        // A lock or menu may have caught the end of the drag.
        if (hasDragBegun && !Stage.Pointer.IsDown)
            OnEndDrag();
        if (pendingSelection is { } unit && CanAct)
            RestoreSelection(unit);
    }

    /// <summary>The opponent's moves may have turned off its lights, or taken it away.</summary>
    void RestoreSelection(UnitParams unit)
    {
        pendingSelection = null;
        if (unit.qaUnit.owner != BattleData.myActor || unit.qaUnit.status is not (UNIT_STATUS.HAND or UNIT_STATUS.FIELD))
            return;
        GameManager.SetSelectedUnit(unit, true);
        HighlightTargets(unit);
        CanvasCardUI.UpdateCardScale(unit, true);
    }

    /// <summary>Lets a choice handle the tap, unless it hits one of the choice's own buttons.</summary>
    bool FilterChoiceTap(Node element)
    {
        if (!TargetUI.TakesTaps || BattleOperationCore.WaitOperation)
            return false;
        if (TargetUI.HasButton(element))
            return true;
        TargetUI.Tap(element, finger.IsBoardElement(element) ? finger.Target : null);
        return false;
    }

    /// <summary>Cancels the player's selection, perhaps with a finger still down.</summary>
    public void CancelSelection()
    {
        SoundManager.PlaySE(SE.Cancel);
        // Close only the choice of a dragged card. An ability's choice releases the card when it opens, and must be answered.
        if (DraggingUnit.GetUnitParams is not null)
            TargetUI.CloseTargetUI();
        Reset();
        lastPressed = null;
    }

    /// <summary>Cancels the selection, and closes all that it has opened.</summary>
    public void Reset()
    {
        ResetSelectedUnit();
        UnitStatus.Reset();
        FormationWindow.ViewFormationWindow(false);
        DraggingUnit.ReleaseTapCard();
        CanvasCardUI.ResetHandScale();
    }

    /// <summary>Clears the selection, with its lights and marks.</summary>
    void ResetSelectedUnit()
    {
        dropCell = null;
        pendingSelection = null;
        DraggingUnit.Release();
        DraggingUnit.TapCursorRelease();
        GameManager.SetSelectedUnit(null, false);
        BattleField.ReleaseCursor();
        BattleField.ResetMoveFields();
        PPBonus.ReleaseView();
        ClosedPanelView.ResetView();
        FieldUnitCursor.ActiveSelectCursor(false);
    }

    void MarkForExchange(UnitParams? card)
    {
        if (card?.qaUnit.owner != BattleData.myActor)
            return;
        SoundManager.PlaySE(SE.Touch);
        UnitStatus.SetUnitParams(card);
        InitializeDraw.OnPointerDown(card);
    }

    void PressCard(UnitParams card)
    {
        if (card.qaUnit.owner != BattleData.myActor || card.qaUnit.status != UNIT_STATUS.HAND)
        {
            Reset();
            return;
        }
        if (GameManager.IsTutorial())
            GameManager.Tutorial!.TapPoint(card);
        wasSelected = Selected == card;
        Select(card);
        CanvasCardUI.UpdateCardScale(card, true);
        if (CanAct)
            DraggingUnit.WarnIfUnplayable(card, Stage.Pointer.Point);
    }

    /// <summary>Opens the large card with its button: treasures at the first tap, since they have no target cell, others at the second.</summary>
    void ClickCard(UnitParams card)
    {
        if (!card.IsSpell && !wasSelected)
            return;
        UnitStatus.Reset();
        DraggingUnit.TapViewCard(card);
    }

    void PressBoard(Position? position)
    {
        if (position is { } touched && GameManager.IsTutorial())
            NotifyTutorial(touched);
        if (position is not { } cell)
        {
            Reset();
            CameraUtil.ChangeViewIfSecondTap();
        }
        else if (Selected is { } selected && CanAct && BattleField.CheckMove(cell))
            TapTarget(selected, cell);
        else if (GameManager.GetAllUnitsPos(cell) is not { IsHiddenEnemy: false } unit)
            Inspect(cell);
        else if (unit.qaUnit.owner == BattleData.myActor)
            Select(unit);
        else
            Inspect(unit);
    }

    void NotifyTutorial(Position cell)
    {
        var unit = GameManager.GetAllUnitsPos(cell);
        GameManager.Tutorial!.TapPoint(cell, unit);
        if (unit is not null)
            GameManager.Tutorial.TapPoint(unit);
    }

    /// <summary>The first tap asks, the second one acts.</summary>
    void TapTarget(UnitParams selected, Position cell)
    {
        if (DraggingUnit.TapCursorActive && DraggingUnit.CheckTapPoint(cell))
        {
            SetOperationOnAccept(selected, cell);
            return;
        }
        DraggingUnit.TapCursor(cell);
        BattleField.UpdateCursorPosition(cell, selected);
    }

    /// <summary>Selects one of the player's units or cards, and lights its targets.</summary>
    void Select(UnitParams unit)
    {
        Reset();
        lastPressed = unit;
        SoundManager.PlaySE(SE.Touch);
        NotifyOpponent(unit);
        GameManager.SetSelectedUnit(unit, true);
        UnitStatus.SetUnitParams(unit);
        HighlightTargets(unit);
    }

    void HighlightTargets(UnitParams unit)
    {
        if (!CanAct)
            pendingSelection = unit;
        BattleField.ClearField(TileLayerLevel.SelectUnit);
        BattleField.ClearRangeMark();
        if (unit.qaUnit.status == UNIT_STATUS.FIELD)
            BattleField.UpdateRenderRange(unit, TileLayerLevel.SelectUnit, onlyview: !CanAct, enemy: false, pre: false);
        else if (CanAct && !unit.IsSpell && unit.CanBePlayed())
            BattleField.GetDepartureField(BattleData.myActor, TileLayerLevel.SelectUnit);
    }

    /// <summary>Shows the options of an opponent's unit.</summary>
    void Inspect(UnitParams unit)
    {
        Reset();
        SoundManager.PlaySE(SE.Touch);
        NotifyOpponent(unit);
        UnitStatus.SetUnitParams(unit);
        if (BattleData.turnPlayer == BattleData.myActor)
            BattleField.UpdateRenderRange(unit, TileLayerLevel.SelectUnit, onlyview: true, enemy: false, pre: false);
    }

    /// <summary>Explains the terrain of a cell where no unit is visible.</summary>
    void Inspect(Position cell)
    {
        Reset();
        if (GameManager.game.data.board.Index(cell)?.sdata is { ID: not 0 } ground)
            DraggingUnit.ExplainTerrain(ground, Stage.Pointer.Point);
    }

    void NotifyOpponent(UnitParams unit)
    {
        if (BattleSettings.vsmode == BattleSettings.VS_MODE.PLAYER)
            BattleOperationCore.OperationCore(new OpUserSelecting(unit.GetUID(), BattleData.myActor));
    }
}
