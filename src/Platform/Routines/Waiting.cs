namespace Morvesk.Platform;

/// <summary>One routine that stands at a wait.</summary>
readonly record struct Waiting(Flow Flow, Action Next, Wait.Kind Kind, long Frame, double Due, Task? Task)
{
    /// <summary>Sums of frame times miss round numbers by a hair; a wait must not take a frame more for that.</summary>
    const double Hair = 0.0001;

    public bool IsDue(Clock clock) => Kind switch
    {
        Wait.Kind.Game => clock.Frame > Frame && clock.Now >= Due - Hair,
        Wait.Kind.Real => clock.Frame > Frame && clock.RealNow >= Due - Hair,
        Wait.Kind.Task => Task!.IsCompleted,
        _ => true,
    };
}
