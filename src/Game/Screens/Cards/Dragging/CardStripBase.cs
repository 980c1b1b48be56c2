using System.Numerics;

namespace Morvesk;

/// <summary>
/// A screen with a strip of chosen cards above the collection. Cards go from one to the other only by dragging; any other drag
/// scrolls the list below the pointer.
/// </summary>
public abstract partial class CardStripBase(Node node) : CardListBase(node)
{
    public const string DECKCARD = "DECKCARD_";

    protected const float DECK_SPACING = 120, CardWidth = 112;

    readonly CardGesture gesture = new();
    bool scrolls;
    bool reads;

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
        if (carried.IsCarried && !Stage.Pointer.IsDragging)
            LetGo(isMeant: false);
    }

    protected override void OnDestroy() => Stage.Pointer.DragThreshold = Pointer.UsualThreshold;

    protected override void PrepareTile(CardInformation tile) => tile.SetButtonEvent();

    /// <summary>Whether an element can't be dragged.</summary>
    protected virtual bool IsFixed(Node element) => false;

    /// <summary>Whether any drag picks the element up, since it isn't in a list that scrolls.</summary>
    protected virtual bool StandsAlone(Node element) => false;

    /// <summary>Shows where the carried card can be dropped.</summary>
    protected abstract void ShowWhereItGoes();

    /// <summary>Drops the card.</summary>
    /// <param name="isMeant">False if the drag was interrupted, for example because the window lost the focus.</param>
    protected abstract void LetGo(bool isMeant);

    /// <summary>A second finger does nothing while a card is carried.</summary>
    public override bool BeforeTap(Node element) => !Stage.Pointer.IsDragging && !carried.IsCarried;

    public override Task OnLongPress(Node element)
    {
        // The finger may still move, or begin to, while the detail is open.
        reads = true;
        gesture.Close();
        if (!carried.IsCarried)
            OpenDetail(element);
        return Task.CompletedTask;
    }

    public override void OnPointerDown(Node element)
    {
        reads = false;
        if (IsInStrip(element))
            strip.Velocity = default;
    }

    public override void OnInitializePotentialDrag(Node element, Pointer pointer)
    {
        if (IsInStrip(element))
            strip.OnPotentialDrag(pointer);
        else if (!StandsAlone(element) && !IsFixed(element))
            SendInitializePotentialDrag(pointer);
    }

    public override void OnBeginDrag(Node element, Pointer pointer)
    {
        (IsFromStrip, scrolls) = (IsInStrip(element), false);
        if (element.Get<CardInformation>() is not { } tile || IsFixed(element) || reads)
        {
            gesture.Close();
            return;
        }
        if ((gesture.Begin(IsFromStrip, Way(pointer)) || StandsAlone(element)) && Take(tile))
            return;
        scrolls = !StandsAlone(element);
        if (IsFromStrip)
            strip.OnDragStart(pointer);
        else if (scrolls)
            SendBeginDrag(pointer);
    }

    public override void OnDrag(Node element, Pointer pointer)
    {
        if (carried.IsCarried)
            ShowWhereItGoes();
        else if (scrolls && gesture.PicksUp(Way(pointer)))
        {
            EndScroll(pointer, glides: false);
            gesture.Close();
            if (element.Get<CardInformation>() is { } tile)
                Take(tile);
        }
        else if (scrolls && IsFromStrip)
            strip.OnDrag(pointer);
        else if (scrolls)
            SendDrag(pointer);
    }

    public override void OnEndDrag(Node element, Pointer pointer)
    {
        if (carried.IsCarried)
            LetGo(pointer.WasReleased);
        else if (scrolls)
            EndScroll(pointer, glides: true);
    }

    protected virtual bool Take(CardInformation tile)
    {
        if (tile.GetMaskStatus() || tile.GetCardID() == 0)
            return false;
        carried.Take(tile);
        ShowWhereItGoes();
        return true;
    }

    /// <summary>Returns the carried card to the collection.</summary>
    /// <param name="size">The scale to which it shrinks there.</param>
    protected void SendHome(Node? ghost, int cardid, float size = 0.2f)
    {
        SoundManager.PlaySE(SE.CardOutOfDeck);
        if (ghost is not null)
            Run(() => CardFlash.Leave(ghost, GetCurretPageList().Find(tile => tile.GetCardID() == cardid), size));
    }

    static bool IsInStrip(Node element) => element.Name.StartsWith(DECKCARD, StringComparison.Ordinal);

    static Vector2 Way(Pointer pointer) => pointer.Point - pointer.PressPoint;

    void EndScroll(Pointer pointer, bool glides)
    {
        scrolls = false;
        if (IsFromStrip)
        {
            if (!glides)
                strip.Velocity = default;
            strip.OnDragEnd(pointer);
            return;
        }
        if (!glides)
            ResetVelocity();
        SendEndDrag(pointer);
    }
}
