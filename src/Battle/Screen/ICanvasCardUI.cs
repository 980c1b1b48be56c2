using QaGameLib.BattleCore;

namespace Morvesk;

/// <summary>Both hands, decks and trashes, and the ways of cards between them. A task ends when the hand lies anew.</summary>
public interface ICanvasCardUI
{
    /// <summary>Seconds between a played card and its figure.</summary>
    float UnitSetWaitTime { get; }

    /// <summary>From the deck into the hand.</summary>
    Task AddUnit(UnitParams unit, Actor side, int rarity);

    /// <summary>From the opening hand into the own hand.</summary>
    Task Add1st(UnitParams unit);

    Task AddEnemy1st(UnitParams unit);

    /// <summary>Out of the hand, to be played.</summary>
    Task RemoveUnit(UnitParams unit, Actor side);

    /// <summary>Takes an exchanged card out of the opponent's opening hand.</summary>
    Task RemoveUnit_First(UnitParams unit, Actor side);

    Task RemoveUnit_NoEffect(UnitParams unit, Actor side);

    /// <summary>Into the hand by an ability, from wherever it was.</summary>
    Task ReturnUnit(UnitParams unit, Actor side);

    /// <summary>The card flies into the deck.</summary>
    Task ReturnDeckUnit(UnitParams unit, Actor side);

    /// <summary>After this time the card lies in the deck, unseen.</summary>
    Task ReturnDeckUnit(UnitParams unit, Actor side, float seconds);

    Task DestroyCard(UnitParams unit, Actor side);

    /// <summary>The same in duels and ambushes.</summary>
    Task DestroyCard_sp(UnitParams unit, Actor side);

    /// <summary>A side must draw and has no card left.</summary>
    Task DeathCard(Actor side);

    Task UpdatePosition(Actor side);

    /// <summary>Lifts one card out of the fan.</summary>
    Task SelectPosition(Actor side, UnitParams unit);

    /// <summary>Changes the face of a card while it turns over.</summary>
    Task CheckCardBackFace(UnitParams unit, bool back);

    /// <summary>Moves cards to where those of their zone lie.</summary>
    void ChangeParent(params UnitParams[] units);

    void SetField(UnitParams unit, Actor side);

    /// <summary>Piles up a deck, the next card on top.</summary>
    void UpdateDeck(Actor side, IReadOnlyList<UnitParams> units);

    /// <param name="player">The own deck.</param>
    void DeckDrawScale(bool player);

    void TurnChange(Actor side);

    void ResetCardScale(Actor side);

    void ResetHandScale();
}
