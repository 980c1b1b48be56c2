namespace Morvesk;

/// <summary>What becomes of a card that is let go in the deck editor.</summary>
enum DeckDrop { FliesBack, IntoDeck, IntoSubLeader, OutOfDeck }

enum CardOrigin { Grid, Deck, SubLeader }

static class DeckDrops
{
    /// <param name="isOverDeck">Above the border between deck and collection. The sub-leader's place lies there as well.</param>
    /// <param name="isRefused">Whether the deck has no room for it; over the sub-leader's place, whether it cannot be the sub-leader.</param>
    public static DeckDrop Decide(CardOrigin from, bool isOverDeck, bool isOverSubLeader, bool isRefused) => (from, isOverDeck) switch
    {
        (CardOrigin.Grid, false) => DeckDrop.FliesBack,
        (_, false) => DeckDrop.OutOfDeck,
        (CardOrigin.Deck, _) => isOverSubLeader && !isRefused ? DeckDrop.IntoSubLeader : DeckDrop.FliesBack,
        _ when isRefused => DeckDrop.FliesBack,
        (CardOrigin.SubLeader, _) => isOverSubLeader ? DeckDrop.FliesBack : DeckDrop.IntoDeck,
        _ => isOverSubLeader ? DeckDrop.IntoSubLeader : DeckDrop.IntoDeck,
    };
}
