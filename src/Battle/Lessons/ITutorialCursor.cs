using QaGameLib.BattleCore;
using staticdata;

namespace Morvesk;

/// <summary>What leads the player's eye and finger through a lesson.</summary>
public interface ITutorialCursor
{
    /// <summary>Shows how a row is done: a tap on a button or a cell, or the way of a card or a unit.</summary>
    /// <param name="opeType">A <see cref="RowType"/>.</param>
    /// <param name="cell">Where; none for buttons.</param>
    /// <param name="unit">The unit or card that is meant.</param>
    void SetPoint(string opeType, Position? cell, UnitParams? unit);

    /// <summary>What is asked is done.</summary>
    void ResetPoint();

    /// <summary>Says in a few words what is to be done.</summary>
    void ViewTelop(string telop);

    /// <summary>Holds these cells and whoever stands there out of the dark.</summary>
    void Light(IReadOnlyCollection<Position> cells);

    /// <summary>The own leader speaks. A tap anywhere goes on.</summary>
    void ViewEmote(DialogTips dialog);

    void ReleaseEmote();
}
