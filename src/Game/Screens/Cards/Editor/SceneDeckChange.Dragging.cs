using QaGameLib.BattleCore;

namespace Morvesk;

// Cards move between collection, deck and the sub-leader's place only by dragging.
partial class SceneDeckChange
{
    const float HintFadeTime = 0.34f, SecondsToRead = 1.6f;

    int hintVersion;

    DragOrigin origin;

    bool IsOverDeck => Stage.Pointer.Point.Y > THRESHOLD_LINE;

    bool IsOverSubLeader => subLeaderDropArea.Contains(Stage.Pointer.Point);

    protected override bool IsFixed(Node element) => element.Name == BUTTON_LEADER;

    protected override bool IsStandalone(Node element) => element.Name == BUTTON_SUBLEADER;

    protected override bool TryPickUp(CardInformation tile)
    {
        origin = tile == subLeaderInfo ? DragOrigin.SubLeader : IsFromStrip ? DragOrigin.Deck : DragOrigin.Grid;
        ResetSelected();
        return base.TryPickUp(tile);
    }

    /// <summary>Highlights the place where the card can be dropped, or says why there is none.</summary>
    protected override void ShowDestination()
    {
        var isRefused = IsRefused();
        HighlightTarget(DeckDrops.Decide(origin, IsOverDeck, IsOverSubLeader, isRefused));
        var showsReason = isRefused && IsOverDeck;
        if (showsReason)
            refusalText.Value = GetRefusalReason();
        refusalGroup.Opacity = showsReason ? 1 : 0;
        hintVersion++;
    }

    string GetRefusalReason()
    {
        if (IsOverSubLeader)
            return "This card cannot lead.";
        return deck.Count >= EditedDeck.MaxCards
            ? GetHomeText("DECK_INFORMATION_WARNING", EditedDeck.MaxCards)
            : GetHomeText("WARNING_MAX_DECK_HOUMOTSU_CARD", EditedDeck.MaxTreasures);
    }

    void HighlightTarget(DeckDrop drop) => (deckHighlight.Active, subLeaderHighlight.Active, collectionHighlight.Active) =
        (drop == DeckDrop.IntoDeck, drop == DeckDrop.IntoSubLeader, drop == DeckDrop.OutOfDeck);

    protected override void DropCard(bool isDeliberate)
    {
        Run(FadeHint);
        HighlightTarget(DeckDrop.FliesBack);
        var drop = isDeliberate ? DeckDrops.Decide(origin, IsOverDeck, IsOverSubLeader, IsRefused()) : DeckDrop.FliesBack;
        if (drop == DeckDrop.FliesBack)
            carried.FlyBack();
        else
            RunGuarded(() => ApplyDrop(drop, carried.CardID));
    }

    /// <summary>Hides the reason with a delay: a player who dropped the card quickly still has to read it.</summary>
    async Task FadeHint()
    {
        var version = ++hintVersion;
        if (refusalGroup.Opacity > 0)
            await Seconds(SecondsToRead);
        if (version == hintVersion)
            _ = refusalGroup.Fade(0, HintFadeTime);
    }

    bool IsRefused()
    {
        if (Data.Card.GetCardData(carried.CardID) is not { } card)
            return true;
        if (IsOverSubLeader)
            return card.sub_general == 0;
        return origin != DragOrigin.Deck
            && (deck.Count >= EditedDeck.MaxCards || (card.attribute == SoldierKind.Treasure && deck.TreasureCount >= EditedDeck.MaxTreasures));
    }

    async Task ApplyDrop(DeckDrop drop, int cardid)
    {
        var ghost = carried.Release();
        var before = deck.SubLeader;
        var removal = Task.CompletedTask;
        if (origin == DragOrigin.SubLeader)
            deck.SubLeader = 0;
        else if (origin == DragOrigin.Deck)
            removal = RemoveFromStrip(cardid, deck.RemoveCopy(cardid));

        CardInformation? addedTile = null;
        if (drop == DeckDrop.OutOfDeck)
            PlayReturnToCollection(ghost, cardid);
        else
            ghost?.Destroy();
        if (drop == DeckDrop.IntoSubLeader)
            deck.SubLeader = cardid;
        var isNewSubLeader = deck.SubLeader != before;
        if (isNewSubLeader)
        {
            UpdateSubLeader();
            UpdateCardList(before);
            addedTile = drop == DeckDrop.IntoSubLeader ? subLeaderInfo : null;
        }
        var entry = drop == DeckDrop.IntoDeck ? deck.Add(cardid) : null;
        UpdateCardList(cardid);
        UpdateCounts();
        if (entry is not null)
            addedTile = await AddToStrip(entry, deck.IndexOf(cardid), deck.DistinctCards.Count);
        CheckAlmightyDeck();
        if (addedTile is not null)
        {
            SoundManager.PlaySE(SE.CardIntoDeck);
            await NextFrame;
            _ = Run(() => CardAnimations.PlayArrival(carried.Node, addedTile));
        }
        await removal;
        // Wait while the next card is carried: its tile must not change meanwhile.
        await Until(() => !carried.HasCard);
        if (filtersettings.UpdateDeck(deck.DistinctCards))
            await UpdateSceneAsync();
    }

    void UpdateCardList(int cardid)
    {
        foreach (var tile in GetCacheList().Where(tile => tile.GetCardID() == cardid))
            tile.SetUseNumber(deck.UseCount(cardid));
    }
}
