namespace Morvesk;

/// <summary>How the opening hands look. <see cref="InitializeDraw"/> decides.</summary>
public interface IInitializeDrawView
{
    /// <summary>Slides the screen in, with a place for each card.</summary>
    void Open(int slots, bool canAccept, bool isTimed);

    /// <summary>What the player is to do.</summary>
    void SetExplanation(string text);

    /// <summary>How far the opponent is.</summary>
    void SetStatus(string text);

    /// <summary>The card flies from the deck to its place and turns over.</summary>
    void DrawCard(UnitParams unit, int slot);

    void DrawEnemyCard(UnitParams unit, int slot);

    /// <summary>The card flies back into the deck.</summary>
    void ReturnCard(UnitParams unit);

    /// <summary>Whole seconds that are left.</summary>
    void SetMariganCount(int seconds);

    void EndMariganCount();

    void HideAccept();

    /// <summary>Called before the cards leave. Who begins and how far the opponent is can still be read.</summary>
    void HidePanels();

    void Close();
}
