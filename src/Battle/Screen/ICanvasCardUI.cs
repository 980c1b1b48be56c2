using QaGameLib.BattleCore;

namespace Morvesk;

/// <summary>The hand, deck and discard pile of both sides, and the cards moving between them. Tasks end once the hand is laid out again.</summary>
public interface ICanvasCardUI
{
    /// <summary>Seconds between a played card and its figure.</summary>
    float UnitSetWaitTime { get; }

    /// <summary>Moves a card from the deck into the hand.</summary>
    Task AddUnit(UnitParams unit, Actor side, int rarity);

    /// <summary>Moves a card from the opening hand into the player's hand.</summary>
    Task Add1st(UnitParams unit);

    Task AddEnemy1st(UnitParams unit);

    /// <summary>Takes a card out of the hand to play it.</summary>
    Task RemoveUnit(UnitParams unit, Actor side);

    /// <summary>Takes an exchanged card out of the opponent's opening hand.</summary>
    Task RemoveUnit_First(UnitParams unit, Actor side);

    Task RemoveUnit_NoEffect(UnitParams unit, Actor side);

    /// <summary>Moves a card into the hand by an ability, from wherever it was.</summary>
    Task ReturnUnit(UnitParams unit, Actor side);

    /// <summary>Moves the card into the deck.</summary>
    Task ReturnDeckUnit(UnitParams unit, Actor side);

    /// <summary>Puts the card into the deck after this time, unseen.</summary>
    Task ReturnDeckUnit(UnitParams unit, Actor side, float seconds);

    Task DestroyCard(UnitParams unit, Actor side);

    /// <summary>Destroys a card in a duel or an ambush.</summary>
    Task DestroyCard_sp(UnitParams unit, Actor side);

    /// <summary>A side must draw and has no card left.</summary>
    Task DeathCard(Actor side);

    Task UpdatePosition(Actor side);

    /// <summary>Lifts one card out of the fan.</summary>
    Task SelectPosition(Actor side, UnitParams unit);

    /// <summary>Turns a card face up or face down while it rotates.</summary>
    Task CheckCardBackFace(UnitParams unit, bool back);

    /// <summary>Moves cards to the places of their zones.</summary>
    void ChangeParent(params UnitParams[] units);

    void SetField(UnitParams unit, Actor side);

    /// <summary>Updates a deck's pile, with the next card on top.</summary>
    void UpdateDeck(Actor side, IReadOnlyList<UnitParams> units);

    /// <param name="player">Whether it is the player's deck.</param>
    void DeckDrawScale(bool player);

    void TurnChange(Actor side);

    void ResetCardScale(Actor side);

    void ResetHandScale();
}
