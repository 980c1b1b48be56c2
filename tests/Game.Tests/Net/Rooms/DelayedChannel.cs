namespace Morvesk.Tests;

/// <summary>One direction of a connection. Things arrive in order, after a while.</summary>
/// <param name="delay">Asked for each thing that is sent.</param>
sealed class DelayedChannel(TimeProvider clock, Func<TimeSpan> delay)
{
    readonly Queue<(DateTimeOffset Due, Action Arrive)> pending = [];
    DateTimeOffset last;

    public void Send(Action arrive)
    {
        var due = clock.GetUtcNow() + delay();
        last = due > last ? due : last;
        pending.Enqueue((last, arrive));
    }

    public void DeliverDue()
    {
        while (pending.TryPeek(out var next) && next.Due <= clock.GetUtcNow())
            pending.Dequeue().Arrive();
    }
}
