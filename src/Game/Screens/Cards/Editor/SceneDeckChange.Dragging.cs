using QaGameLib.BattleCore;

namespace Morvesk;

// Cards move between collection, deck and the sub-leader's place only by dragging.
partial class SceneDeckChange
{
    const float HintTime = 0.34f, SecondsToRead = 1.6f;

    int hints;

    CardOrigin origin;

    bool IsOverDeck => Stage.Pointer.Point.Y > THRESHOLD_LINE;

    bool IsOverSubLeader => subLeaderBox.Contains(Stage.Pointer.Point);

    protected override bool IsFixed(Node element) => element.Name == BUTTON_LEADER;

    protected override bool StandsAlone(Node element) => element.Name == BUTTON_SUBLEADER;

    protected override bool Take(CardInformation tile)
    {
        origin = tile == subLeaderInfo ? CardOrigin.SubLeader : IsFromStrip ? CardOrigin.Deck : CardOrigin.Grid;
        ResetSelected();
        return base.Take(tile);
    }

    /// <summary>Highlights the place where the card can be dropped, or says why there is none.</summary>
    protected override void ShowWhereItGoes()
    {
        var isRefused = IsRefused();
        Glow(DeckDrops.Decide(origin, IsOverDeck, IsOverSubLeader, isRefused));
        var isExplained = isRefused && IsOverDeck;
        if (isExplained)
            infoText.Value = WhyRefused();
        info.Opacity = isExplained ? 1 : 0;
        hints++;
    }

    string WhyRefused()
    {
        if (IsOverSubLeader)
            return "This card cannot lead.";
        return deck.Count >= EditedDeck.MostCards
            ? Home("DECK_INFORMATION_WARNING", EditedDeck.MostCards)
            : Home("WARNING_MAX_DECK_HOUMOTSU_CARD", EditedDeck.MostTreasures);
    }

    void Glow(DeckDrop drop) => (deckLight.Active, subLeaderLight.Active, collectionLight.Active) =
        (drop == DeckDrop.IntoDeck, drop == DeckDrop.IntoSubLeader, drop == DeckDrop.OutOfDeck);

    protected override void LetGo(bool isMeant)
    {
        Run(FadeHint);
        Glow(DeckDrop.FliesBack);
        var drop = isMeant ? DeckDrops.Decide(origin, IsOverDeck, IsOverSubLeader, IsRefused()) : DeckDrop.FliesBack;
        if (drop == DeckDrop.FliesBack)
            carried.FlyBack();
        else
            Launch(() => Drop(drop, carried.CardID));
    }

    /// <summary>Hides the reason with a delay: a player who dropped the card quickly still has to read it.</summary>
    async Task FadeHint()
    {
        var hint = ++hints;
        if (info.Opacity > 0)
            await Seconds(SecondsToRead);
        if (hint == hints)
            _ = info.Fade(0, HintTime);
    }

    bool IsRefused()
    {
        if (Data.Card.GetCardData(carried.CardID) is not { } card)
            return true;
        if (IsOverSubLeader)
            return card.sub_general == 0;
        return origin != CardOrigin.Deck
            && (deck.Count >= EditedDeck.MostCards || (card.attribute == Soldier.Treasure && deck.Treasures >= EditedDeck.MostTreasures));
    }

    async Task Drop(DeckDrop drop, int cardid)
    {
        var ghost = carried.Release();
        var before = deck.SubLeader;
        var leaving = Task.CompletedTask;
        if (origin == CardOrigin.SubLeader)
            deck.SubLeader = 0;
        else if (origin == CardOrigin.Deck)
            leaving = TakeFromStrip(cardid, deck.Remove(cardid));

        CardInformation? arrived = null;
        if (drop == DeckDrop.OutOfDeck)
            SendHome(ghost, cardid);
        else
            ghost?.Destroy();
        if (drop == DeckDrop.IntoSubLeader)
            deck.SubLeader = cardid;
        var isNewSubLeader = deck.SubLeader != before;
        if (isNewSubLeader)
        {
            MakeSubLeader();
            UpdateCardList(before);
            arrived = drop == DeckDrop.IntoSubLeader ? subLeaderInfo : null;
        }
        var entry = drop == DeckDrop.IntoDeck ? deck.Add(cardid) : null;
        UpdateCardList(cardid);
        UpdateCounts();
        if (entry is not null)
            arrived = await PutIntoStrip(entry, deck.IndexOf(cardid), deck.Cards.Count);
        CheckAlmightyDeck();
        if (arrived is not null)
        {
            SoundManager.PlaySE(SE.CardIntoDeck);
            await NextFrame;
            _ = Run(() => CardFlash.Arrive(carried.Node, arrived));
        }
        await leaving;
        // Wait while the next card is carried: its tile must not change meanwhile.
        await Until(() => !carried.IsCarried);
        if (filtersettings.UpdateDeck(deck.Cards))
            await UpdateSceneAsync();
    }

    void UpdateCardList(int cardid)
    {
        foreach (var tile in GetCacheList().Where(tile => tile.GetCardID() == cardid))
            tile.SetUseNumber(deck.UseCount(cardid));
    }
}
