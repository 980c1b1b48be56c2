namespace Morvesk;

public interface IDeckNumUI
{
    /// <summary>Counts the cards in decks, trashes and hands anew.</summary>
    void UpdateDeckData();
}
