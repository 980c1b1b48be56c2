namespace Morvesk.Tests;

/// <summary>One direction of a line. Things arrive in order, after a while.</summary>
/// <param name="delay">Asked for each thing that is sent.</param>
sealed class Way(TimeProvider clock, Func<TimeSpan> delay)
{
    readonly Queue<(DateTimeOffset Due, Action Arrive)> travelling = [];
    DateTimeOffset last;

    public void Send(Action arrive)
    {
        var due = clock.GetUtcNow() + delay();
        last = due > last ? due : last;
        travelling.Enqueue((last, arrive));
    }

    public void Deliver()
    {
        while (travelling.TryPeek(out var next) && next.Due <= clock.GetUtcNow())
            travelling.Dequeue().Arrive();
    }
}
