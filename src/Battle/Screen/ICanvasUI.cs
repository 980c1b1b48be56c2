using QaGameLib.BattleCore;

namespace Morvesk;

/// <summary>Both sides' points, and what the opponent is touching.</summary>
public interface ICanvasUI
{
    /// <param name="cells">The twelve <see cref="PointSlot"/>s.</param>
    /// <param name="use">Whether points have been spent.</param>
    void UpdatePP(byte[] cells, int maxPP, Actor side, bool use);

    void SetSelectCard(UnitParams unit);

    void SetSelectField(UnitParams unit);

    void ViewSelectReset();

    void TurnEndRotation(bool on);
}
