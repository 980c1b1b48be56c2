using System.Numerics;

namespace Morvesk.Tests;

/// <summary>What the deck editor allows, and what a drag means in it.</summary>
public sealed class DeckEditorTests : IDisposable
{
    const int XiangYu = 100001, JiBu = 110113, SunCe = 110117, Lancers = 110011;

    readonly TestStage game = GameStage.Start();

    public void Dispose() => game.Dispose();

    [Fact]
    public void A_deck_holds_no_more_copies_than_the_player_has_and_a_card_allows()
    {
        GiveCards((JiBu, 2), (SunCe, 2), (Lancers, 3));
        var deck = new EditedDeck(game.Stage, new()
        {
            deck_id = 10001, general_card_id = XiangYu, adjutant_general_card_ids = [JiBu], deck_card_ids = [JiBu, JiBu, JiBu, SunCe, SunCe, Lancers, 0, 0],
        });

        // Both copies are in the deck, so none is left to lead; nothing of that is the player's doing.
        Assert.Equal((4, 0, false), (deck.Count, deck.SubLeader, deck.IsChanged));
        Assert.Null(deck.Add(JiBu));
        Assert.Null(deck.RemoveCopy(SunCe));

        Assert.Equal(1, deck.RemoveCopy(JiBu)!.number.Value);
        deck.SubLeader = JiBu;
        Assert.Null(deck.Add(JiBu));
        Assert.Null(deck.RemoveCopy(JiBu));
        var record = deck.ToRecord();
        Assert.Equal((Lancers, JiBu, true), (Assert.Single(record.deck_card_ids), Assert.Single(record.adjutant_general_card_ids), deck.IsChanged));
    }

    [Fact]
    public void An_empty_new_deck_does_not_count_as_changed()
    {
        GiveCards((JiBu, 1));
        var deck = new EditedDeck(game.Stage, new() { general_card_id = XiangYu, adjutant_general_card_ids = [0], deck_card_ids = [0] });
        Assert.False(deck.IsChanged);
        deck.Add(JiBu);
        Assert.True(deck.IsChanged);
        deck.RemoveCopy(JiBu);
        Assert.False(deck.IsChanged);
    }

    [Theory]
    [InlineData("Grid", false, false, false, "FliesBack")]
    [InlineData("Grid", true, false, false, "IntoDeck")]
    [InlineData("Grid", true, false, true, "FliesBack")]
    [InlineData("Grid", true, true, false, "IntoSubLeader")]
    [InlineData("Deck", true, false, false, "FliesBack")]
    [InlineData("Deck", true, true, false, "IntoSubLeader")]
    [InlineData("Deck", true, true, true, "FliesBack")]
    [InlineData("Deck", false, false, false, "OutOfDeck")]
    [InlineData("SubLeader", true, true, false, "FliesBack")]
    [InlineData("SubLeader", true, false, false, "IntoDeck")]
    [InlineData("SubLeader", true, false, true, "FliesBack")]
    [InlineData("SubLeader", false, false, true, "OutOfDeck")]
    public void Where_a_card_is_dropped_decides_what_happens(string from, bool isOverDeck, bool isOverSubLeader, bool isRefused, string drop) =>
        Assert.Equal(Enum.Parse<DeckDrop>(drop), DeckDrops.Decide(Enum.Parse<DragOrigin>(from), isOverDeck, isOverSubLeader, isRefused));

    [Theory]
    [InlineData(false, 100, 47, false)]
    [InlineData(false, 100, 48, true)]
    [InlineData(false, 214, 48, true)]
    [InlineData(true, 100, -94, false)]
    [InlineData(true, 100, -95, true)]
    public void A_card_is_picked_up_when_the_finger_leaves_its_row(bool fromStrip, float x, float y, bool isPickedUp)
    {
        var gesture = new CardGesture();
        Assert.False(gesture.Begin(fromStrip, new Vector2(20, 5)));
        Assert.Equal(isPickedUp, gesture.ShouldPickUp(new(x, y)));
    }

    [Fact]
    public void A_finger_that_has_scrolled_far_picks_nothing_up()
    {
        var gesture = new CardGesture();
        gesture.Begin(fromStrip: false, new Vector2(20, 5));
        Assert.False(gesture.ShouldPickUp(new(215, 10)));
        Assert.False(gesture.ShouldPickUp(new(100, 300)));
    }

    void GiveCards(params (int Id, int Copies)[] cards) =>
        game.Stage.DATA.user_cards = [.. cards.Select(card => new user_cards { card_id = card.Id, card_num = card.Copies })];
}
