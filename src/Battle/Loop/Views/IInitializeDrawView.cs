namespace Morvesk;

/// <summary>Displays the opening hands. <see cref="InitializeDraw"/> controls it.</summary>
public interface IInitializeDrawView
{
    /// <summary>Slides the screen in, with a place for each card.</summary>
    void Open(int slots, bool canExchange, bool isTimed);

    /// <summary>Tells the player what to do.</summary>
    void SetExplanation(string text);

    /// <summary>Shows what the opponent is doing.</summary>
    void SetStatus(string text);

    /// <summary>Moves the card from the deck to its place and turns it over.</summary>
    void DrawCard(UnitParams unit, int slot);

    void DrawEnemyCard(UnitParams unit, int slot);

    void ReturnToDeck(UnitParams unit);

    /// <summary>Shows the whole seconds that are left.</summary>
    void SetMariganCount(int seconds);

    void EndMariganCount();

    void HideAcceptButton();

    /// <summary>Called before the cards leave. The texts about who begins and what the opponent is doing stay.</summary>
    void HidePanels();

    void Close();
}
