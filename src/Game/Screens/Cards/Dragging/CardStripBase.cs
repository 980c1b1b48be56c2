using System.Numerics;

namespace Morvesk;

/// <summary>
/// A screen with a strip of chosen cards above the collection. Cards go from one to the other only by dragging; a drag that means no card
/// scrolls what lies below it.
/// </summary>
public abstract class CardStripBase(Node node) : CardListBase(node)
{
    public const string DECKCARD = "DECKCARD_";

    protected const float DECK_SPACING = 120, CardWidth = 112;

    readonly CardGesture gesture = new();
    ScrollView strip = null!;
    bool scrolls;
    bool reads;

    /// <summary>While a place opens or closes there, the strip stays at its end.</summary>
    bool staysAtEnd;

    /// <summary>The tiles of the strip.</summary>
    protected List<CardInformation> deckinfo { get; } = [];

    protected Node parentdeck => strip.Content;

    /// <summary>Whether the card that is carried comes out of the strip.</summary>
    protected bool IsFromStrip { get; private set; }

    private protected CarriedCard carried { get; private set; } = null!;

    /// <summary>For the layout.</summary>
    protected void MakeStrip(Node place)
    {
        strip = new(place, isHorizontal: true);
        _ = new Row(parentdeck) { Align = new(0, 0.5f) };
        _ = new FitContent(parentdeck) { Height = false };
        carried = new(new Node("Carried", Node).Fill());
    }

    protected override void InitializeScreen()
    {
        ApplicationManager.SetDragThreshold();
        carried.Node.MoveToFront();
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        // Whatever has locked the screens meanwhile has kept the end of the drag from this one.
        if (carried.IsCarried && !Stage.Pointer.IsDragging)
            LetGo(isMeant: false);
    }

    protected override void OnLateUpdate()
    {
        base.OnLateUpdate();
        if (staysAtEnd)
            strip.HorizontalShare = 1;
    }

    protected override void OnDestroy() => Stage.Pointer.DragThreshold = Pointer.UsualThreshold;

    protected override void PrepareTile(CardInformation tile) => tile.SetButtonEvent();

    /// <summary>Whether an element never moves.</summary>
    protected virtual bool IsFixed(Node element) => false;

    /// <summary>Whether any drag on an element picks it up, since there is nothing to scroll.</summary>
    protected virtual bool StandsAlone(Node element) => false;

    /// <summary>While a card is carried.</summary>
    protected abstract void ShowWhereItGoes();

    /// <summary>The card is let go.</summary>
    /// <param name="isMeant">Not when the window has lost the focus.</param>
    protected abstract void LetGo(bool isMeant);

    protected virtual CardInformation MakeStripCard(CardParam card)
    {
        var tile = new CardInformation(parentdeck, CardWidth);
        tile.Node.Name = DECKCARD + card.ID;
        tile.Initialize(card.ID, my_card: true);
        tile.SetButtonEvent();
        return tile;
    }

    public override Task OnLongPress(Node element)
    {
        // The finger may still move on below the detail, or only now begin to.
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

    /// <summary>Shows one copy more, or opens a place for a new card. It ends when the card lies there.</summary>
    /// <param name="kinds">Of cards in the strip.</param>
    protected async Task<CardInformation> PutIntoStrip(CardParam card, int index, int kinds)
    {
        var known = deckinfo.Find(tile => tile.GetCardID() == card.ID);
        var share = ShareOf(index, kinds, isNew: known is null);
        strip.HorizontalShare = share;
        if (known is not null)
        {
            known.SetCardParamNumber(card.number.Value);
            return known;
        }
        var tile = MakeStripCard(card);
        deckinfo.Insert(index, tile);
        tile.Node.Index = index;
        tile.GetFadeGroup().Opacity = 0;
        staysAtEnd = share >= 1;
        await tile.UpdateLayoutElement(1, DECK_SPACING);
        _ = tile.SetCardAsync();
        tile.SetCardParamNumber(card.number.Value);
        await NextFrame;
        staysAtEnd = false;
        return tile;
    }

    /// <summary>Shows one copy less, or closes the place of the last one.</summary>
    protected async Task TakeFromStrip(int cardid, CardParam? rest)
    {
        if (deckinfo.Find(tile => tile.GetCardID() == cardid) is not { } tile)
            return;
        if (rest is not null)
        {
            tile.SetCardParamNumber(rest.number.Value);
            return;
        }
        deckinfo.Remove(tile);
        tile.GetFadeGroup().Opacity = 0;
        tile.ResetButtonEvent();
        staysAtEnd = strip.HorizontalShare >= 1;
        await tile.UpdateLayoutElement(DECK_SPACING, 1);
        staysAtEnd = false;
        tile.Node.Destroy();
    }

    /// <summary>The card that was carried goes back to the collection.</summary>
    /// <param name="size">To which it shrinks there.</param>
    protected void SendHome(Node? ghost, int cardid, float size = 0.2f)
    {
        SoundManager.PlaySE(SE.CardOutOfDeck);
        if (ghost is not null)
            Run(() => CardFlash.Leave(ghost, GetCurretPageList().Find(tile => tile.GetCardID() == cardid), size));
    }

    static bool IsInStrip(Node element) => element.Name.StartsWith(DECKCARD, StringComparison.Ordinal);

    static Vector2 Way(Pointer pointer) => pointer.Point - pointer.PressPoint;

    /// <summary>Where the strip has to stand for a card to be seen, from 0 to 1.</summary>
    static float ShareOf(int index, int kinds, bool isNew)
    {
        const int seen = 5;
        return index < seen ? 0 : index > kinds - 2 ? 1 : (index - (isNew ? seen - 2 : seen - 1)) / (float)(kinds - seen);
    }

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
