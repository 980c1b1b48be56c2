using QaGameLib.BattleCore;

namespace Morvesk;

/// <summary>The card or unit that the player drags, and the cursor that shows where something happens on the board.</summary>
public interface IDraggingUnit
{
    /// <summary>Whether the cursor is visible.</summary>
    bool ActiveCursor { get; set; }

    /// <summary>Sets the colour: green, or red for an enemy.</summary>
    void CursorColor(bool green);

    void UpdateCursorPos(UnitParams unit);

    /// <param name="battle">Whether the route ends on an enemy.</param>
    Task MoveCursorPos(IReadOnlyList<Position> route, bool battle);

    Task MoveCursorPos(Position cell);

    void Release();

    void ReleaseTapCard();

    void TapMode(bool on);
}
