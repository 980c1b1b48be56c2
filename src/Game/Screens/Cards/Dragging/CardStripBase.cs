using System.Numerics;

namespace Morvesk;

/// <summary>
/// A screen with a strip of chosen cards above the collection. Cards go from one to the other only by dragging; any other drag
/// scrolls the list below the pointer.
/// </summary>
public abstract partial class CardStripBase(Node node, CardInfoType cardinfotype) : CardListBase(node, cardinfotype)
{
    public const string DECKCARD = "DECKCARD_";

    protected const float DECK_SPACING = 120, CardWidth = 112;

    readonly CardGesture gesture = new();
    bool isScrolling;
    bool isLongPress;

    /// <summary>Whether the carried card comes from the strip.</summary>
    protected bool IsFromStrip { get; private set; }

    private protected CarriedCard carried { get; private set; } = null!;

    protected override void InitializeScreen()
    {
        Stage.ApplicationManager.SetDragThreshold();
        carried.Node.MoveToFront();
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        // If something locked the screens meanwhile, this one was never told that the drag ended.
        if (carried.HasCard && !Stage.Pointer.IsDragging)
            DropCard(isDeliberate: false);
    }

    protected override void OnDestroy() => Stage.Pointer.DragThreshold = Pointer.DefaultThreshold;

    protected override void PrepareTile(CardInformation tile) => tile.SetButtonEvent();

    /// <summary>Whether an element can't be dragged.</summary>
    protected virtual bool IsFixed(Node element) => false;

    /// <summary>Whether any drag picks the element up, since it isn't in a list that scrolls.</summary>
    protected virtual bool IsStandalone(Node element) => false;

    /// <summary>Shows where the carried card can be dropped.</summary>
    protected abstract void ShowDestination();

    /// <summary>Drops the card.</summary>
    /// <param name="isDeliberate">False if the drag was interrupted, for example because the window lost the focus.</param>
    protected abstract void DropCard(bool isDeliberate);

    /// <summary>A second finger does nothing while a card is carried.</summary>
    public override bool AcceptTap(Node element) => !Stage.Pointer.IsDragging && !carried.HasCard;

    public override Task OnLongPress(Node element)
    {
        // The finger may still move, or begin to, while the detail is open.
        isLongPress = true;
        gesture.Cancel();
        if (!carried.HasCard)
            OpenDetail(element);
        return Task.CompletedTask;
    }

    public override void OnPointerDown(Node element)
    {
        isLongPress = false;
        if (IsInStrip(element))
            strip.Velocity = default;
    }

    public override void OnInitializePotentialDrag(Node element, Pointer pointer)
    {
        if (IsInStrip(element))
            strip.OnPotentialDrag(pointer);
        else if (!IsStandalone(element) && !IsFixed(element))
            SendInitializePotentialDrag(pointer);
    }

    public override void OnBeginDrag(Node element, Pointer pointer)
    {
        (IsFromStrip, isScrolling) = (IsInStrip(element), false);
        if (element.Get<CardInformation>() is not { } tile || IsFixed(element) || isLongPress)
        {
            gesture.Cancel();
            return;
        }
        if ((gesture.Begin(IsFromStrip, GetDragOffset(pointer)) || IsStandalone(element)) && TryPickUp(tile))
            return;
        isScrolling = !IsStandalone(element);
        if (IsFromStrip)
            strip.OnDragStart(pointer);
        else if (isScrolling)
            SendBeginDrag(pointer);
    }

    public override void OnDrag(Node element, Pointer pointer)
    {
        if (carried.HasCard)
            ShowDestination();
        else if (isScrolling && gesture.ShouldPickUp(GetDragOffset(pointer)))
        {
            EndScroll(pointer, keepsMomentum: false);
            gesture.Cancel();
            if (element.Get<CardInformation>() is { } tile)
                TryPickUp(tile);
        }
        else if (isScrolling && IsFromStrip)
            strip.OnDrag(pointer);
        else if (isScrolling)
            SendDrag(pointer);
    }

    public override void OnEndDrag(Node element, Pointer pointer)
    {
        if (carried.HasCard)
            DropCard(pointer.WasReleased);
        else if (isScrolling)
            EndScroll(pointer, keepsMomentum: true);
    }

    protected virtual bool TryPickUp(CardInformation tile)
    {
        if (tile.GetMaskStatus() || tile.GetCardID() == 0)
            return false;
        carried.PickUp(tile);
        ShowDestination();
        return true;
    }

    /// <summary>Shows how the carried card returns to the collection. The caller takes it out of the strip.</summary>
    /// <param name="endScale">The scale to which it shrinks there.</param>
    protected void PlayReturnToCollection(Node? ghost, int cardid, float endScale = 0.2f)
    {
        SoundManager.PlaySE(SE.CardOutOfDeck);
        if (ghost is not null)
            Run(() => CardAnimations.PlayReturnToCollection(ghost, GetCurretPageList().Find(tile => tile.GetCardID() == cardid), endScale));
    }

    static bool IsInStrip(Node element) => element.Name.StartsWith(DECKCARD, StringComparison.Ordinal);

    static Vector2 GetDragOffset(Pointer pointer) => pointer.Point - pointer.PressPoint;

    void EndScroll(Pointer pointer, bool keepsMomentum)
    {
        isScrolling = false;
        if (IsFromStrip)
        {
            if (!keepsMomentum)
                strip.Velocity = default;
            strip.OnDragEnd(pointer);
            return;
        }
        if (!keepsMomentum)
            ResetVelocity();
        SendEndDrag(pointer);
    }
}
