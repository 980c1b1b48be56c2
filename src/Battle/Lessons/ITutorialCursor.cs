using QaGameLib.BattleCore;
using staticdata;

namespace Morvesk;

/// <summary>Guides the player's eye and finger through a lesson.</summary>
public interface ITutorialCursor
{
    /// <summary>Demonstrates what a row asks for: a tap on a button or a cell, or the path of a card or a unit.</summary>
    /// <param name="opeType">A <see cref="TutorialRowType"/>.</param>
    /// <param name="cell">The destination; none for buttons.</param>
    /// <param name="unit">The unit or card to use.</param>
    void SetPoint(string opeType, Position? cell, UnitParams? unit);

    /// <summary>Removes the hints of a finished row.</summary>
    void ResetPoint();

    /// <summary>Shows a short instruction.</summary>
    void ViewTelop(string telop);

    /// <summary>Lifts these cells and the units on them out of the dark, until <see cref="ResetPoint"/>.</summary>
    void Highlight(IReadOnlyCollection<Position> cells);

    /// <summary>The player's leader speaks. A tap anywhere continues.</summary>
    void ViewEmote(DialogTips dialog);

    void ReleaseEmote();
}
