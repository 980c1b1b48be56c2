using QaGameLib.BattleCore;

namespace Morvesk;

/// <summary>Points, and what the opponent has in his fingers.</summary>
public interface ICanvasUI
{
    /// <param name="cells">The twelve <see cref="PointSlot"/>s.</param>
    /// <param name="use">They have been spent.</param>
    void UpdatePP(byte[] cells, int maxPP, Actor side, bool use);

    void SetSelectCard(UnitParams unit);

    void SetSelectField(UnitParams unit);

    void ViewSelectReset();

    void TurnEndRotation(bool on);
}
