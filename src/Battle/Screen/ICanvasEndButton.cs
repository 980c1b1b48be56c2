using QaGameLib.BattleCore;

namespace Morvesk;

/// <summary>The button that ends a turn, and the time that is left.</summary>
public interface ICanvasEndButton
{
    void ViewTurnEnd(bool on, Actor side);

    /// <summary>Nothing else is left to do.</summary>
    void ViewPushTurnEnd(bool on);

    void ActiveRayTurnEndButton(bool active);

    void ResetTurnEndLimit();

    /// <param name="left">Seconds.</param>
    void UpdateTurnLimitFill(float left);

    /// <inheritdoc cref="UpdateTurnLimitFill"/>
    void UpdateTurnLimitShake(float left);

    /// <summary>The last seconds begin.</summary>
    void Thunder();

    /// <summary>Shows that time is up. The turn is ended by whoever keeps the time.</summary>
    Task ForceTurnEnd();
}
