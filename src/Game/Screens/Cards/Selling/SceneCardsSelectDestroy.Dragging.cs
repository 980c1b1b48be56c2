namespace Morvesk;

// Cards go into the list and out of it only by dragging.
partial class SceneCardsSelectDestroy
{
    const float HintTime = 0.34f;

    readonly CardGesture gesture = new();
    bool isFromList;
    bool forwards;

    static bool IsListed(Node element) => element.Name.StartsWith(DECKCARD, StringComparison.Ordinal);

    bool IsOverList => Stage.Pointer.Point.Y > THRESHOLD_LINE;

    public override void OnPointerDown(Node element)
    {
        if (IsListed(element))
            dkscrollrect.Velocity = default;
    }

    public override void OnInitializePotentialDrag(Node element, Pointer pointer)
    {
        if (IsListed(element))
            dkscrollrect.OnPotentialDrag(pointer);
        else
            SendInitializePotentialDrag(pointer);
    }

    public override void OnBeginDrag(Node element, Pointer pointer)
    {
        isFromList = IsListed(element);
        forwards = false;
        if (element.Get<CardInformation>() is not { } tile)
        {
            gesture.Close();
            return;
        }
        if (gesture.Begin(isFromList, pointer.Point - pointer.PressPoint) && Take(tile))
            return;
        forwards = true;
        if (isFromList)
            dkscrollrect.OnDragStart(pointer);
        else
            SendBeginDrag(pointer);
    }

    public override void OnDrag(Node element, Pointer pointer)
    {
        if (carried.IsCarried)
        {
            ShowWhereItGoes();
            return;
        }
        if (!forwards)
            return;
        if (gesture.PicksUp(pointer.Point - pointer.PressPoint))
        {
            EndScroll(pointer, glides: false);
            gesture.Close();
            if (element.Get<CardInformation>() is { } tile)
                Take(tile);
            return;
        }
        if (isFromList)
            dkscrollrect.OnDrag(pointer);
        else
            SendDrag(pointer);
    }

    public override void OnEndDrag(Node element, Pointer pointer)
    {
        if (!carried.IsCarried)
        {
            if (forwards)
                EndScroll(pointer, glides: true);
            return;
        }
        _ = infocanvasmax.Fade(0, HintTime);
        listlight.Hide();
        // A window that loses the focus ends the drag too.
        var moves = pointer.WasReleased && IsOverList != isFromList && (isFromList || !sale.IsFullFor(carried.CardID));
        if (!moves)
        {
            SoundManager.PlaySE(SE.Cancel);
            carried.FlyBack();
        }
        else if (isFromList)
            Launch(() => TakeOut(carried.CardID));
        else
            Launch(() => PutIn(carried.CardID));
    }

    void EndScroll(Pointer pointer, bool glides)
    {
        forwards = false;
        if (isFromList)
        {
            if (!glides)
                dkscrollrect.Velocity = default;
            dkscrollrect.OnDragEnd(pointer);
            return;
        }
        if (!glides)
            ResetVelocity();
        SendEndDrag(pointer);
    }

    bool Take(CardInformation tile)
    {
        if (tile.GetMaskStatus() || tile.GetCardID() == 0)
            return false;
        carried.Take(tile);
        ShowWhereItGoes();
        return true;
    }

    void ShowWhereItGoes()
    {
        var isFull = !isFromList && sale.IsFullFor(carried.CardID);
        listlight.Active = !isFromList && !isFull;
        infocanvasmax.Opacity = isFull ? 1 : 0;
    }

    async Task PutIn(int cardid)
    {
        carried.Release()?.Destroy();
        if (sale.Add(cardid) is not { } entry)
            return;
        Recount(cardid);
        var index = sale.Cards.IndexOf(entry);
        var tile = deckinfo.Find(tile => tile.GetCardID() == cardid);
        dkscrollrect.HorizontalShare = InsertPosition(index, isNew: tile is null);
        if (tile is null)
        {
            tile = MakeListed(cardid, index);
            await tile.UpdateLayoutElement(1, DECK_SPACING);
            _ = tile.SetCardAsync();
        }
        tile.SetCardParamNumber(entry.number.Value);
        SoundManager.PlaySE(SE.CardIntoDeck);
        await NextFrame;
        await CardFlash.Arrive(carried.Node, tile);
    }

    async Task TakeOut(int cardid)
    {
        var ghost = carried.Release();
        var rest = sale.Remove(cardid);
        Recount(cardid);
        SoundManager.PlaySE(SE.CardOutOfDeck);
        if (ghost is not null)
            _ = Run(() => CardFlash.Leave(ghost, GetCurretPageList().Find(tile => tile.GetCardID() == cardid)));
        if (deckinfo.Find(tile => tile.GetCardID() == cardid) is not { } listed)
            return;
        if (rest is not null)
        {
            listed.SetCardParamNumber(rest.number.Value);
            return;
        }
        deckinfo.Remove(listed);
        listed.GetFadeGroup().Opacity = 0;
        listed.ResetButtonEvent();
        await listed.UpdateLayoutElement(DECK_SPACING, 1);
        listed.Node.Destroy();
    }

    /// <summary>At once, whatever is still on its way to its place.</summary>
    void Recount(int cardid)
    {
        foreach (var tile in GetCacheList().Where(tile => tile.GetCardID() == cardid))
            tile.SetUseNumber(sale.UseCount(cardid));
        UpdateView();
    }

    CardInformation MakeListed(int cardid, int index)
    {
        var tile = new CardInformation(parentdeck, CardWidth);
        tile.Node.Name = DECKCARD + cardid;
        tile.Initialize(cardid, my_card: true);
        tile.SetButtonEvent();
        tile.GetFadeGroup().Opacity = 0;
        tile.Node.Index = index;
        deckinfo.Insert(index, tile);
        return tile;
    }

    /// <summary>Where the list has to stand for a card to be seen, from 0 to 1.</summary>
    float InsertPosition(int index, bool isNew)
    {
        const int seen = 5;
        var count = sale.Cards.Count;
        return index < seen ? 0 : index > count - 2 ? 1 : (index - (isNew ? seen - 2 : seen - 1)) / (float)(count - seen);
    }
}
