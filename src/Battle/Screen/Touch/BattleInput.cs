using QaGameLib.BattleCore;

namespace Morvesk;

/// <summary>
/// Turns touches into operations. A press chooses a unit or a card and lights where it can go; it goes there when it is dropped on a lit cell,
/// or when that cell is tapped twice. Whatever a gesture does, it makes one move at most.
/// </summary>
sealed partial class BattleInput : BattlePart
{
    readonly BoardFinger finger;

    /// <summary>What the finger went down on: a unit or card of the player.</summary>
    UnitParams? pressed;

    /// <summary>It was chosen before that.</summary>
    bool wasChosen;

    /// <summary>The cell over which the finger holds something.</summary>
    Position? pointedAt;

    /// <summary>Chosen while nothing could be done. It lights its targets as soon as something can.</summary>
    UnitParams? early;

    public BattleInput(Node node) : base(node)
    {
        Stage.Put(this);
        finger = new(node);
        var background = new Node("Button_Bg", Layers.Ground).Fill();
        _ = new Zone(background);
        // The lines between the cells belong to it, and before it stand the heads of the last row.
        _ = new CustomButtonEvent(background)
        {
            use_OnPointerDown = true, use_OnPointerUp = true,
            use_OnBeginDrag = true, use_OnDrag = true, use_OnEndDrag = true, use_OnDrop = true,
        };
    }

    /// <summary>A finger is down that may drag something.</summary>
    bool isHeld;

    UnitParams? Selected => GameManager.selectedunitparam;

    /// <summary>Whether a unit or card is chosen, in the fingers or by a tap.</summary>
    public bool HasChoice => Selected is not null;

    /// <summary>Whether the player can do something now. What is on its way must come back first.</summary>
    bool CanAct => BattleData.turnPlayer == BattleData.myActor && BattleData.isTurnEnd
        && InitializeDraw.CheckFinish() && !BattleOperationCore.WaitOperation && !GameManager.CheckFinishGame();

    public void OnPointerDown(Node element)
    {
        (pressed, wasChosen) = (null, false);
        if (GameManager.CheckFinishGame() || TargetUI.TapActive)
            return;
        var card = element.GetAbove<UnitView>()?.Unit;
        if (!InitializeDraw.CheckFinish())
            MarkForExchange(card);
        else if (card is not null)
            PressCard(card);
        else if (finger.Touches(element))
            PressBoard(finger.Taken);
    }

    public void OnPointerUp()
    {
        if (DraggingUnit.TapCursorActive)
            UnitStatus.Reset();
    }

    /// <summary>Whether a tap does what its element does. Drags and choices take it for themselves.</summary>
    public bool BeforeTap(Node element)
    {
        if (GameManager.CheckFinishGame())
            return false;
        if (isDragged)
        {
            if (element.Name == "Button_Back")
                PutBack();
            else
                OnDrop(element); // It ends where it began, as far as elements go: a figure reaches over the next cell.
            return false;
        }
        return !TargetUI.TapActive || Answers(element);
    }

    public void OnPointerClick(Node element)
    {
        if (element.GetAbove<UnitView>()?.Unit is { } card && card == pressed)
            ClickCard(card);
    }

    protected override void OnUpdate()
    {
        // Locks and menus that come meanwhile keep the end of a drag from us.
        if (isHeld && !Stage.Pointer.IsDown)
            OnEndDrag();
        if (early is { } unit && CanAct)
            TakeUp(unit);
    }

    /// <summary>The opponent's moves have put out its lights, or have taken it away.</summary>
    void TakeUp(UnitParams unit)
    {
        early = null;
        if (unit.qaUnit.owner != BattleData.myActor || unit.qaUnit.status is not (UNIT_STATUS.HAND or UNIT_STATUS.FIELD))
            return;
        GameManager.SetSelectedUnit(unit, true);
        LightTargets(unit);
        CanvasCardUI.UpdateCardScale(unit, true);
    }

    /// <summary>The buttons of a choice act by themselves. All else is a target, or none.</summary>
    bool Answers(Node element)
    {
        if (!TargetUI.TakesTaps || BattleOperationCore.WaitOperation)
            return false;
        if (TargetUI.HasButton(element))
            return true;
        TargetUI.Tap(element, finger.Touches(element) ? finger.Target : null);
        return false;
    }

    /// <summary>The player thinks better of it, perhaps with his finger still down.</summary>
    public void PutBack()
    {
        SoundManager.PlaySE(SE.Cancel);
        // What has opened since he took something up is asked by an ability, and must be answered.
        if (DraggingUnit.GetUnitParams is not null)
            TargetUI.CloseTargetUI();
        Reset();
        pressed = null;
    }

    /// <summary>Chooses nothing, and takes away all that a choice has brought.</summary>
    public void Reset()
    {
        ResetSelectedUnit();
        UnitStatus.Reset();
        FormationWindow.ViewFormationWindow(false);
        DraggingUnit.ReleaseTapCard();
        CanvasCardUI.ResetHandScale();
    }

    /// <summary>Forgets what is chosen, with its lights and marks.</summary>
    void ResetSelectedUnit()
    {
        pointedAt = null;
        early = null;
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
        wasChosen = Selected == card;
        Select(card);
        CanvasCardUI.UpdateCardScale(card, true);
        if (CanAct)
            DraggingUnit.Refuse(card, Stage.Pointer.Point);
    }

    /// <summary>A treasure has no cell that one could tap, so the card itself offers to play it. So does any other at the second tap.</summary>
    void ClickCard(UnitParams card)
    {
        if (!card.IsSpell && !wasChosen)
            return;
        UnitStatus.Reset();
        DraggingUnit.TapViewCard(card);
    }

    void PressBoard(Position? place)
    {
        if (place is { } touched && GameManager.IsTutorial())
            TellScript(touched);
        if (place is not { } cell)
        {
            Reset();
            CameraUtil.TapSky();
        }
        else if (Selected is { } selected && CanAct && BattleField.CheckMove(cell))
            TapTarget(selected, cell);
        else if (GameManager.GetAllUnitsPos(cell) is not { IsHidden: false } unit)
            LookAt(cell);
        else if (unit.qaUnit.owner == BattleData.myActor)
            Select(unit);
        else
            LookAt(unit);
    }

    void TellScript(Position cell)
    {
        var unit = GameManager.GetAllUnitsPos(cell);
        GameManager.Tutorial!.TapPoint(cell, unit);
        if (unit is not null)
            GameManager.Tutorial.TapPoint(unit);
    }

    /// <summary>The first tap asks, the second one does it.</summary>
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

    /// <summary>Chooses a unit or card of the player, and lights what it can do.</summary>
    void Select(UnitParams unit)
    {
        Reset();
        pressed = unit;
        SoundManager.PlaySE(SE.Touch);
        TellOpponent(unit);
        GameManager.SetSelectedUnit(unit, true);
        UnitStatus.SetUnitParams(unit);
        LightTargets(unit);
    }

    void LightTargets(UnitParams unit)
    {
        if (!CanAct)
            early = unit;
        BattleField.ClearField(TileLayerLevel.SelectUnit);
        BattleField.ClearRangeMark();
        if (unit.qaUnit.status == UNIT_STATUS.FIELD)
            BattleField.UpdateRenderRange(unit, TileLayerLevel.SelectUnit, onlyview: !CanAct, enemy: false, pre: false);
        else if (CanAct && !unit.IsSpell && unit.CanBePlayed())
            BattleField.GetDepartureField(BattleData.myActor, TileLayerLevel.SelectUnit);
    }

    /// <summary>Shows what a unit of the opponent could do.</summary>
    void LookAt(UnitParams unit)
    {
        Reset();
        SoundManager.PlaySE(SE.Touch);
        TellOpponent(unit);
        UnitStatus.SetUnitParams(unit);
        if (BattleData.turnPlayer == BattleData.myActor)
            BattleField.UpdateRenderRange(unit, TileLayerLevel.SelectUnit, onlyview: true, enemy: false, pre: false);
    }

    /// <summary>Nobody is seen there, but something may lie there.</summary>
    void LookAt(Position cell)
    {
        Reset();
        if (GameManager.game.data.board.Index(cell)?.sdata is { ID: not 0 } ground)
            DraggingUnit.Explain(ground, Stage.Pointer.Point);
    }

    void TellOpponent(UnitParams unit)
    {
        if (BattleSettings.vsmode == BattleSettings.VS_MODE.PLAYER)
            BattleOperationCore.OperationCore(new OpUserSelecting(unit.GetUID(), BattleData.myActor));
    }
}
