namespace Morvesk.Platform;

/// <summary>The steps of a frame, in their order. A system plugs into one with <see cref="Stage.During"/>.</summary>
public enum Phase
{
    /// <summary>What ended on other threads since the last frame.</summary>
    Deliveries,
    Input,
    Start,
    Update,
    /// <summary>Routines whose wait is over.</summary>
    Routines,
    /// <summary>Start hooks once more, for what has been activated since.</summary>
    LateStart,
    Tweens,
    Animators,
    Layout,
    Scroll,
    /// <summary>For things that follow other things.</summary>
    LateUpdate,
    Draw,
    EndOfFrame,
}
