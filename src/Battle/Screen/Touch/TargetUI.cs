using QaGameLib.BattleCore;

namespace Morvesk;

/// <summary>
/// Asks what a card or an ability wants to know: which units or cells it is meant for, or which cards to keep. Meanwhile all else lies in the
/// dark.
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
        Stage.Put<ITargetUI>(this);
        Stage.Put(this);
        screen = new(node, Leave);
        cards = new("OfferedCards", node);
    }

    public bool TapActive => boardChoice is not null || cardChoice is not null;

    public SelectType selectType => cardChoice is not null ? SelectType.Card : boardChoice?.Type ?? SelectType.Unit;

    public int AbilityID { get; private set; }

    /// <summary>Whether it takes taps. The tap that has opened it is not meant for it.</summary>
    public bool TakesTaps => TapActive && !isNew;

    /// <summary>Whether the player may do without what he is asked for.</summary>
    public bool CanLeave => boardChoice is not null && !GameManager.IsTutorial();

    /// <summary>The cells that can be chosen.</summary>
    public IEnumerable<Position> Offered => boardChoice?.Offered ?? [];

    /// <summary>Lets the player sort cards: those to keep, and those to put away.</summary>
    public void OpenTargetUI(IReadOnlyList<UnitParams> units, int number, int abilityID, SelectType type)
    {
        Open(abilityID);
        cardChoice = new(screen, cards, units, Accept);
    }

    /// <summary>Asks for the targets of a card that is about to be played, if it wants any.</summary>
    /// <param name="cell">Where it is to be put.</param>
    /// <returns>Whether there is something to ask.</returns>
    public bool OpenTargetUI(UnitParams card, Position cell)
    {
        foreach (var ability in card.qaUnit.SelectAbilities())
        {
            if (BoardChoice.Of(ability) is not { Length: > 0 } offered)
                continue;
            if (GameManager.IsTutorial())
                GameManager.Tutorial!.PlayerOperationEnd();
            Open(ability.sd.ID);
            boardChoice = new(screen, card, cell, ability, offered);
            return true;
        }
        return false;
    }

    /// <summary>A finger with a card passes over the board.</summary>
    public void Hover(Position? cell) => boardChoice?.Hover(cell);

    /// <summary>A tap; what cannot be chosen ends the choice.</summary>
    public void Tap(Node element, Position? cell)
    {
        if (cardChoice is not null)
            cardChoice.Tap(element);
        else if (cell is { } target && boardChoice!.Offers(target))
            Choose(target);
        else
            Leave();
    }

    /// <summary>Whether an element is a button of the choice itself.</summary>
    public bool HasButton(Node element) => element.Get<PushButton>() is not null && element.GetAbove<ChoiceScreen>() == screen;

    /// <summary>A card is let go over the board. Beside the targets nothing happens, and the choice goes on by taps.</summary>
    public void Drop(Position cell)
    {
        if (boardChoice?.Offers(cell) == true)
            Choose(cell);
    }

    public void OnBeginDrag(Node element) => cardChoice?.OnBeginDrag(element);

    public void OnDrag(Pointer pointer) => cardChoice?.OnDrag(pointer);

    public void OnEndDrag() => cardChoice?.OnEndDrag();

    public short[] SelectUid(bool overTime) => cardChoice?.Kept(all: overTime) ?? [];

    public void CloseTargetUI()
    {
        if (!TapActive)
            return;
        boardChoice?.Node.Destroy();
        cardChoice?.Node.Destroy();
        (boardChoice, cardChoice) = (null, null);
        // Cards that were to be sorted wait here for their way on, which comes no more after the end.
        cards.Active = !GameManager.game.data.isGameEnd;
        BattleData.openMenu = false;
        FieldUnitCursor.SetFieldCursor();
        CanvasCardUI.ResetHandScale();
        screen.Close();
    }

    /// <summary>The card stays in the hand.</summary>
    public void Leave()
    {
        if (!CanLeave)
            return;
        SoundManager.PlaySE(SE.Back);
        CloseTargetUI();
    }

    protected override void OnUpdate() => isNew &= Stage.Pointer.IsDown;

    void Open(int abilityID)
    {
        CloseTargetUI();
        Stage.One<BattleInput>().Reset();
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
        SoundManager.PlaySE(SE.Agree);
        var answer = new OpTargetSelect(new(AbilityID, SelectUid(overTime: false)));
        CloseTargetUI();
        BattleOperationCore.OperationCore(answer);
    }
}
