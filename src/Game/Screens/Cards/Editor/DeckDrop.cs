namespace Morvesk;

/// <summary>The result of dropping a card in the deck editor.</summary>
enum DeckDrop { FliesBack, IntoDeck, IntoSubLeader, OutOfDeck }

enum DragOrigin { Grid, Deck, SubLeader }

static class DeckDrops
{
    /// <param name="isOverDeck">Whether it is above the border between deck and collection, as the sub-leader's place is too.</param>
    /// <param name="isRefused">Whether the deck has no room for the card or, over the sub-leader's place, whether it can't be the sub-leader.</param>
    public static DeckDrop Decide(DragOrigin from, bool isOverDeck, bool isOverSubLeader, bool isRefused) => (from, isOverDeck) switch
    {
        (DragOrigin.Grid, false) => DeckDrop.FliesBack,
        (_, false) => DeckDrop.OutOfDeck,
        (DragOrigin.Deck, _) => isOverSubLeader && !isRefused ? DeckDrop.IntoSubLeader : DeckDrop.FliesBack,
        _ when isRefused => DeckDrop.FliesBack,
        (DragOrigin.SubLeader, _) => isOverSubLeader ? DeckDrop.FliesBack : DeckDrop.IntoDeck,
        _ => isOverSubLeader ? DeckDrop.IntoSubLeader : DeckDrop.IntoDeck,
    };
}
