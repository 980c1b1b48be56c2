using QaGameLib.BattleCore;

namespace Morvesk;

/// <summary>
/// Asks for the targets of a card or an ability: units, cells, or cards to keep. Meanwhile everything
/// else is dark.
/// </summary>
sealed class TargetUI : BattlePart, ITargetUI
{
    readonly ChoiceScreen screen;
    readonly Node cards;
    BoardChoice? boardChoice;
    CardChoice? cardChoice;
    bool isNew;

    public TargetUI(Node node) : base(node)
    {
        Stage.Register<ITargetUI>(this);
        Stage.Register(this);
        screen = new(node, Cancel);
        cards = new("OfferedCards", node);
    }

    public bool TapActive => boardChoice is not null || cardChoice is not null;

    public SelectType selectType => cardChoice is not null ? SelectType.Card : boardChoice?.Type ?? SelectType.Unit;

    public int AbilityID { get; private set; }

    /// <summary>
    /// Whether taps belong to the choice. The tap that has opened it does not, nor does the other half of a double tap, unless a cell waits for a
    /// second one.
    /// </summary>
    public bool TakesTaps => TapActive && !isNew && (!Stage.Pointer.IsStray || DraggingUnit.TapCursorActive);

    /// <summary>Whether the player may cancel the choice.</summary>
    public bool CanCancel => boardChoice is not null && !GameManager.IsTutorial();

    /// <summary>The cells that can be chosen.</summary>
    public IEnumerable<Position> Candidates => boardChoice?.Candidates ?? [];

    /// <summary>Lets the player sort cards into those to keep and those to discard.</summary>
    public void OpenTargetUI(IReadOnlyList<UnitParams> units, int number, int abilityID, SelectType type)
    {
        Open(abilityID);
        cardChoice = new(screen, cards, units, Accept);
    }

    /// <summary>Asks for the targets of a card that is about to be played, if it needs any.</summary>
    /// <param name="cell">Where the card will be placed.</param>
    /// <returns>Whether a choice was opened.</returns>
    public bool OpenTargetUI(UnitParams card, Position cell)
    {
        foreach (var ability in card.qaUnit.SelectAbilities())
        {
            if (BoardChoice.FindCandidates(ability) is not { Length: > 0 } candidates)
                continue;
            if (GameManager.IsTutorial())
                GameManager.Tutorial!.PlayerOperationEnd();
            Open(ability.sd.ID);
            boardChoice = new(screen, card, cell, ability, candidates);
            return true;
        }
        return false;
    }

    /// <summary>Shows what a card dragged over this cell would hit.</summary>
    public void Hover(Position? cell) => boardChoice?.Hover(cell);

    /// <summary>A tap; anything that cannot be chosen cancels the choice.</summary>
    public void Tap(Node element, Position? cell)
    {
        if (cardChoice is not null)
            cardChoice.Tap(element);
        else if (cell is { } target && boardChoice!.IsCandidate(target))
            Choose(target);
        else
            Cancel();
    }

    /// <summary>Whether an element is a button of the choice itself.</summary>
    public bool HasButton(Node element) => element.Get<PushButton>() is not null && element.GetInParents<ChoiceScreen>() == screen;

    /// <summary>Chooses the target on which a card was dropped. If it was none, the choice continues by taps.</summary>
    public void Drop(Position cell)
    {
        if (boardChoice?.IsCandidate(cell) == true)
            Choose(cell);
    }

    public void OnBeginDrag(Node element) => cardChoice?.OnBeginDrag(element);

    public void OnDrag(Pointer pointer) => cardChoice?.OnDrag(pointer);

    public void OnEndDrag() => cardChoice?.OnEndDrag();

    public short[] SelectUid(bool overTime) => cardChoice?.GetKeptIds(all: overTime) ?? [];

    public void CloseTargetUI()
    {
        if (!TapActive)
            return;
        boardChoice?.Node.Destroy();
        cardChoice?.Node.Destroy();
        (boardChoice, cardChoice) = (null, null);
        // Sorted cards wait here to be moved on, which no longer happens after the end.
        cards.Active = !GameManager.game.data.isGameEnd;
        BattleData.openMenu = false;
        FieldUnitCursor.SetFieldCursor();
        CanvasCardUI.ResetHandScale();
        screen.Close();
    }

    /// <summary>Cancels the choice, if the player may. The card stays in the hand.</summary>
    public void Cancel()
    {
        if (!CanCancel)
            return;
        SoundManager.PlaySE(SE.Back);
        CloseTargetUI();
    }

    protected override void OnUpdate() => isNew &= Stage.Pointer.IsDown;

    void Open(int abilityID)
    {
        CloseTargetUI();
        Stage.Get<BattleInput>().Reset();
        (AbilityID, isNew, BattleData.openMenu) = (abilityID, true, true);
        FieldUnitCursor.FieldCursorDisable();
    }

    void Choose(Position cell)
    {
        if (GameManager.GetAllUnitsPos(cell) is { } unit && !GameManager.Allows(script => script.CheckPoint(cell, unit)))
            return;
        if (boardChoice!.Choose(cell) is not { } operation)
            return;
        CloseTargetUI();
        BattleOperationCore.OperationCore(operation);
    }

    void Accept()
    {
        SoundManager.PlaySE(SE.Confirm);
        var answer = new OpTargetSelect(new(AbilityID, SelectUid(overTime: false)));
        CloseTargetUI();
        BattleOperationCore.OperationCore(answer);
    }
}
