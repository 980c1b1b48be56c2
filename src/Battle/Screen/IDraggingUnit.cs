using QaGameLib.BattleCore;

namespace Morvesk;

/// <summary>The card or unit in the player's fingers, and the cursor that shows him on the board what plays.</summary>
public interface IDraggingUnit
{
    /// <summary>Whether the cursor is seen.</summary>
    bool ActiveCursor { get; set; }

    /// <summary>Green, or red over an enemy.</summary>
    void CursorColor(bool green);

    void UpdateCursorPos(UnitParams unit);

    /// <param name="battle">It ends on an enemy.</param>
    Task MoveCursorPos(IReadOnlyList<Position> route, bool battle);

    Task MoveCursorPos(Position cell);

    void Release();

    void ReleaseTapCard();

    void TapMode(bool on);
}
