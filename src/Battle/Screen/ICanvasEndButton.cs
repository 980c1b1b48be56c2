using QaGameLib.BattleCore;

namespace Morvesk;

/// <summary>The button that ends a turn, with the remaining time.</summary>
public interface ICanvasEndButton
{
    void ViewTurnEnd(bool on, Actor side);

    /// <summary>Shows that nothing else is left to do.</summary>
    void ViewPushTurnEnd(bool on);

    void ActiveRayTurnEndButton(bool active);

    void ResetTurnEndLimit();

    /// <param name="left">The seconds left.</param>
    void UpdateTurnLimitFill(float left);

    /// <inheritdoc cref="UpdateTurnLimitFill"/>
    void UpdateTurnLimitShake(float left);

    /// <summary>Shows that few seconds are left.</summary>
    void Thunder();

    /// <summary>Shows that time is up. The caller then ends the turn.</summary>
    Task ForceTurnEnd();
}
