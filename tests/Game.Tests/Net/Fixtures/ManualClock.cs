namespace Morvesk.Tests;

/// <summary>A clock whose latest timer fires when the test says so.</summary>
sealed class ManualClock : TimeProvider
{
    Action? fire;

    /// <summary>How long the latest timer was set to wait.</summary>
    public TimeSpan DueTime { get; private set; }

    public void FireTimer() => fire!();

    public override ITimer CreateTimer(TimerCallback callback, object? state, TimeSpan dueTime, TimeSpan period)
    {
        (DueTime, fire) = (dueTime, () => callback(state));
        return new Timer(this);
    }

    sealed class Timer(ManualClock clock) : ITimer
    {
        public bool Change(TimeSpan dueTime, TimeSpan period)
        {
            clock.DueTime = dueTime;
            return true;
        }

        public void Dispose() { }

        public ValueTask DisposeAsync() => ValueTask.CompletedTask;
    }
}
