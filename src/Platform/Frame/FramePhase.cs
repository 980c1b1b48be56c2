namespace Morvesk.Platform;

/// <summary>The steps of a frame, in order. A system plugs into one with <see cref="Stage.RunEachFrame"/>.</summary>
public enum FramePhase
{
    /// <summary>Results from other threads since the last frame.</summary>
    Deliveries,
    Input,
    StartHooks,
    Update,
    /// <summary>Routines whose wait is over.</summary>
    Routines,
    /// <summary>Calls the start hooks again, for components activated since.</summary>
    LateStartHooks,
    Tweens,
    Animators,
    Layout,
    Scroll,
    /// <summary>For objects that follow other objects.</summary>
    LateUpdate,
    Draw,
    EndOfFrame,
}
