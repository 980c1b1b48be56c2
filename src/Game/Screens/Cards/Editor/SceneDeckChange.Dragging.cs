namespace Morvesk;

// Cards move between collection, deck and the sub-leader's place only by dragging.
partial class SceneDeckChange
{
    const float HintTime = 0.34f;

    readonly CardGesture gesture = new();
    CardOrigin origin;
    bool forwards;

    bool IsOverDeck => Stage.Pointer.Point.Y > THRESHOLD_LINE;

    bool IsOverSubLeader => subleaderbox.Contains(Stage.Pointer.Point);

    public override void OnPointerDown(Node element)
    {
        if (element.Name.StartsWith(DECKCARD, StringComparison.Ordinal))
            strip.Velocity = default;
    }

    public override void OnInitializePotentialDrag(Node element, Pointer pointer)
    {
        if (element.Name.StartsWith(CARDLIST, StringComparison.Ordinal))
            SendInitializePotentialDrag(pointer);
        else if (element.Name.StartsWith(DECKCARD, StringComparison.Ordinal))
            strip.OnPotentialDrag(pointer);
    }

    public override void OnBeginDrag(Node element, Pointer pointer)
    {
        forwards = false;
        if (element.Get<CardInformation>() is not { } tile || element.Name == BUTTON_LEADER)
        {
            gesture.Close();
            return;
        }
        origin = element.Name == BUTTON_SUBLEADER ? CardOrigin.SubLeader : element.Name.StartsWith(DECKCARD, StringComparison.Ordinal) ? CardOrigin.Deck : CardOrigin.Grid;
        if ((gesture.Begin(origin == CardOrigin.Deck, pointer.Point - pointer.PressPoint) || origin == CardOrigin.SubLeader) && Take(tile))
            return;
        forwards = origin != CardOrigin.SubLeader;
        if (origin == CardOrigin.Deck)
            strip.OnDragStart(pointer);
        else if (forwards)
            SendBeginDrag(pointer);
    }

    public override void OnDrag(Node element, Pointer pointer)
    {
        if (carried.IsCarried)
        {
            ShowWhereItGoes();
            return;
        }
        if (forwards && gesture.PicksUp(pointer.Point - pointer.PressPoint))
        {
            EndScroll(pointer);
            gesture.Close();
            if (element.Get<CardInformation>() is { } tile && Take(tile))
                return;
        }
        if (!forwards)
            return;
        if (origin == CardOrigin.Deck)
            strip.OnDrag(pointer);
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
        _ = info.Fade(0, HintTime);
        (decklight.Active, subleaderlight.Active) = (false, false);
        // A window that loses the focus ends the drag too.
        var drop = pointer.WasReleased ? DeckDrops.Decide(origin, IsOverDeck, IsOverSubLeader, IsRefused()) : DeckDrop.FliesBack;
        if (drop == DeckDrop.FliesBack)
            carried.FlyBack();
        else
            Launch(() => Drop(drop, carried.CardID));
    }

    void EndScroll(Pointer pointer, bool glides = false)
    {
        forwards = false;
        if (origin == CardOrigin.Deck)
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

    bool Take(CardInformation tile)
    {
        if (tile.GetMaskStatus() || tile.GetCardID() == 0)
            return false;
        ResetSelected();
        carried.Take(tile);
        ShowWhereItGoes();
        return true;
    }

    /// <summary>Lights the one place that would take the card, or says why none does.</summary>
    void ShowWhereItGoes()
    {
        var isRefused = IsRefused();
        var drop = DeckDrops.Decide(origin, IsOverDeck, IsOverSubLeader, isRefused);
        (decklight.Active, subleaderlight.Active) = (drop == DeckDrop.IntoDeck, drop == DeckDrop.IntoSubLeader);
        var hint = !isRefused || !IsOverDeck ? "" : IsOverSubLeader ? "This card cannot lead." : deck.Count >= EditedDeck.MostCards
            ? Home("DECK_INFORMATION_WARNING", EditedDeck.MostCards) : Home("WARNING_MAX_DECK_HOUMOTSU_CARD", EditedDeck.MostTreasures);
        if (hint.Length > 0)
            textinfo.Value = hint;
        info.Opacity = hint.Length > 0 ? 1 : 0;
    }

    bool IsRefused()
    {
        if (Data.Card.GetCardData(carried.CardID) is not { } card)
            return true;
        if (IsOverSubLeader)
            return card.sub_general == 0;
        return origin != CardOrigin.Deck
            && (deck.Count >= EditedDeck.MostCards || (card.attribute == EditedDeck.Treasure && deck.Treasures >= EditedDeck.MostTreasures));
    }

    async Task Drop(DeckDrop drop, int cardid)
    {
        var ghost = carried.Release();
        var before = deck.SubLeader;
        Task? leaving = null;
        if (origin == CardOrigin.SubLeader)
            deck.SubLeader = 0;
        else if (origin == CardOrigin.Deck)
            leaving = TakeOut(cardid);

        CardInformation? arrived = null;
        switch (drop)
        {
            case DeckDrop.OutOfDeck:
                SoundManager.PlaySE(SE.CardOutOfDeck);
                _ = Run(() => CardFlash.Leave(ghost!, GetCurretPageList().Find(tile => tile.GetCardID() == cardid)));
                ghost = null;
                break;
            case DeckDrop.IntoSubLeader:
                deck.SubLeader = cardid;
                break;
            case DeckDrop.IntoDeck when deck.Add(cardid) is { } entry:
                arrived = await PutIn(entry);
                break;
        }
        ghost?.Destroy();
        if (deck.SubLeader != before)
        {
            MakeSubLeader();
            UpdateCardList(before);
            arrived ??= drop == DeckDrop.IntoSubLeader ? subleaderinfo : null;
        }
        UpdateCardList(cardid);
        UpdateCounts();
        CheckAlmightyDeck();
        if (arrived is not null)
        {
            SoundManager.PlaySE(SE.CardIntoDeck);
            await NextFrame;
            _ = Run(() => CardFlash.Arrive(carried.Node, arrived));
        }
        if (leaving is not null)
            await leaving;
        // The next card may be on its way already, and its tile must not change under it.
        await Until(() => !carried.IsCarried);
        if (filtersettings.UpdateDeck(deck.Cards))
            await UpdateSceneAsync();
    }

    /// <summary>Closes the place of a last copy.</summary>
    async Task TakeOut(int cardid)
    {
        var tile = deckinfo.Find(tile => tile.GetCardID() == cardid);
        var rest = deck.Remove(cardid);
        if (tile is null)
            return;
        if (rest is not null)
        {
            tile.SetCardParamNumber(rest.number.Value);
            return;
        }
        deckinfo.Remove(tile);
        tile.GetFadeGroup().Opacity = 0;
        tile.ResetButtonEvent();
        await tile.UpdateLayoutElement(DECK_SPACING, 1);
        tile.Node.Destroy();
    }

    /// <summary>Shows one copy more, or opens a place for a new card. It ends when the card lies there.</summary>
    async Task<CardInformation> PutIn(CardParam entry)
    {
        var index = deck.IndexOf(entry.ID);
        strip.HorizontalShare = InsertPosition(index, isNew: entry.number.Value == 1);
        if (deckinfo.Find(tile => tile.GetCardID() == entry.ID) is { } known)
        {
            known.SetCardParamNumber(entry.number.Value);
            return known;
        }
        var tile = MakeDeckCard(entry);
        deckinfo.Insert(index, tile);
        tile.Node.Index = index;
        tile.GetFadeGroup().Opacity = 0;
        await tile.UpdateLayoutElement(1, DECK_SPACING);
        _ = tile.SetCardAsync();
        return tile;
    }

    /// <summary>Where the strip has to stand for a card to be seen, from 0 to 1.</summary>
    float InsertPosition(int index, bool isNew)
    {
        const int seen = 5;
        var count = deck.Cards.Count;
        return index < seen ? 0 : index > count - 2 ? 1 : (index - (isNew ? seen - 2 : seen - 1)) / (float)(count - seen);
    }

    void UpdateCardList(int cardid)
    {
        foreach (var tile in GetCacheList().Where(tile => tile.GetCardID() == cardid))
            tile.SetUseNumber(deck.UseCount(cardid));
    }
}
