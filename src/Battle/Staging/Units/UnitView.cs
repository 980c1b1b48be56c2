using System.Numerics;
using QaGameLib.BattleCore;
using staticdata;

namespace Morvesk;

/// <summary>All views of a card: the card itself, its figure on the board, and the figure's status.</summary>
sealed class UnitView : BattlePart, IUnitView
{
    /// <summary>For showing two cards side by side.</summary>
    const float ShownScale = 1.8f, ShownOffset = 84;

    readonly CardView card;
    readonly Group group;
    Actor lastOwner;

    /// <param name="cards">The parent of cards.</param>
    /// <param name="world">The parent of figures.</param>
    public UnitView(Node cards, UnitParams unit, Node world)
        : base(new Node($"Unit_{unit.GetCardData().name}_{unit.GetUID()}", cards) { Size = CardFront.Size, Active = false })
    {
        (Unit, lastOwner) = (unit, unit.Owner);
        card = new(Node, unit, GameManager.PlayerParams(unit.Owner).Player.Sleeve);
        group = new(Node);
        Figure = new(world, unit, GameManager.game.data.board.boardSize.y);
        Status = new(Layers.Signs, unit, Figure);
    }

    public UnitParams Unit { get; }

    /// <summary>The figure. Treasures have one too, which is never visible.</summary>
    public UnitFigure Figure { get; }

    public UnitModelStatus Status { get; }

    /// <summary>The card's face, which moves within its place in the hand.</summary>
    public Node Face => card.Face;

    public Task Load() => Unit.model is null ? Task.CompletedTask : Figure.Load(IsOwn);

    public void ViewModel(bool show)
    {
        if (show)
            Figure.StandUp();
        Figure.Node.Active = show;
        Status.View(show && Unit.IsOnBoard);
    }

    public void ViewCard(bool show)
    {
        Node.Active = show;
        card.ViewCard(show);
    }

    /// <summary>Fades the card while the player drags it.</summary>
    public void SetCardFaded(bool isFaded) => card.SetFaded(isFaded);

    public void SetCardBackFace(bool back) => card.SetCardBackFace(back);
    public void SetCardChange(bool on) => card.SetCardChange(on);
    public void ViewParams(bool hand) => card.ViewParams(hand);
    public void ViewCursor(bool show, bool isDimmed) => card.ViewCursor(show, isDimmed);

    public void SetUnitStatus(UNIT_STATUS status)
    {
        // A played or burnt card stays over the board for a moment. Touches there are meant for whatever is behind it.
        group.CatchesPointer = status is not (UNIT_STATUS.NONE or UNIT_STATUS.FIELD or UNIT_STATUS.DESTROY);
        Status.SetUnitStatus(status);
        if (status == UNIT_STATUS.FIELD)
            Figure.Land();
        Count();
    }

    public void Unfold()
    {
        Figure.Unfold();
        CameraUtil.Play("unfold", Figure.Node.WorldPosition, 2);
    }

    public async Task Fold()
    {
        SoundManager.PlaySE(SE.CardTurned);
        await Figure.Fold();
        CameraUtil.Play("fold", Figure.Node.WorldPosition, 2);
        await Seconds(0.35f);
    }

    public void UpdateParam(QaUnitParam record)
    {
        card.UpdateParam(record);
        Status.UpdateParam(record);
        if (record.owner != lastOwner)
            Count();
    }

    public void ModelChangeColor(Vector4 colour) => Figure.ChangeColor(new(colour.X, colour.Y, colour.Z, colour.W), IsOwn);

    public void HitMarkActive(bool taunt, bool range) => Status.ViewHitMark(taunt, range);
    public void ClearHitMark() => Status.ClearHitMark();
    public void StateActive(bool on, UnitValue value) => Status.StateActive(on, value);
    public void ViewStateText(AbilityContents state) => Status.ViewStateText(state);
    public void AddStateEffect(int id, string effect, bool on) => Status.AddStateEffect(id, effect, on);
    public void DestroyStateEffect(int id) => Status.DestroyStateEffect(id);
    public void DamageScale() => Status.DamageScale();

    public async Task ShowCardInMiddle()
    {
        ViewCard(true);
        SetCardBackFace(false);
        Node.Rotation = default;
        _ = Node.ScaleTo(ShownScale / Node.Parent!.WorldTransform.M11, 0.25f);
        await Node.MoveWorld(new(IsOwn ? -ShownOffset : ShownOffset, 0, 0), 0.25f, Ease.OutCirc);
    }

    bool IsOwn => Unit.Owner == BattleData.myActor;

    /// <summary>Updates the card counts after a card has moved to another zone or changed sides.</summary>
    void Count()
    {
        lastOwner = Unit.Owner;
        DeckNumUI.UpdateDeckData();
        CanvasCardUI.DeckDrawScale(true);
        CanvasCardUI.DeckDrawScale(false);
    }
}

static class UnitViews
{
    /// <summary>The view of the unit on this screen.</summary>
    public static UnitView GetView(this UnitParams unit) => (UnitView)unit.View;

    public static UnitFigure GetFigure(this UnitParams unit) => unit.GetView().Figure;
}
