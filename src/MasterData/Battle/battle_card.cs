namespace Morvesk;

/// <summary>A card in the deck of a battle.</summary>
public struct battle_card(int id, short buid)
{
    public int id = id; // Card id
    public short buid = buid; // number of this copy, unique across both decks
}
