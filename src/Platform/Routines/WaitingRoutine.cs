namespace Morvesk.Platform;

/// <summary>One routine that is waiting.</summary>
readonly record struct WaitingRoutine(RoutineContext Context, Action Next, Wait.Kind Kind, long Frame, double Due, Task? Task)
{
    /// <summary>Tolerance for rounding errors in sums of frame times, so that no wait takes a frame too long.</summary>
    const double Tolerance = 0.0001;

    public bool IsDue(Clock clock) => Kind switch
    {
        Wait.Kind.Game => clock.Frame > Frame && clock.Now >= Due - Tolerance,
        Wait.Kind.Real => clock.Frame > Frame && clock.RealNow >= Due - Tolerance,
        Wait.Kind.Task => Task!.IsCompleted,
        _ => true,
    };
}
