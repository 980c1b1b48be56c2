using System.Runtime.CompilerServices;

namespace Morvesk.Platform;

/// <summary>
/// The waits of a routine, made for <c>using static Morvesk.Platform.Wait</c>: <c>await Seconds(0.3f);</c>.
/// When the owner of the routine is gone, it ends at its current wait: <c>finally</c> blocks run, no other line does.
/// A <c>finally</c> block must not wait.
/// </summary>
public readonly struct Wait
{
    const double FixedStep = 0.02;

    internal enum Kind { Game, Real, EndOfFrame, Task }

    readonly Kind kind;
    readonly double seconds;
    readonly Task? task;

    Wait(Kind kind, double seconds, Task? task = null) => (this.kind, this.seconds, this.task) = (kind, seconds, task);

    public static Wait NextFrame => new(Kind.Game, 0);

    /// <summary>Waits until this frame has been drawn.</summary>
    public static Wait EndOfFrame => new(Kind.EndOfFrame, 0);

    /// <summary>Waits until the first frame at or after this much game time.</summary>
    public static Wait Seconds(float seconds) => new(Kind.Game, seconds);

    /// <summary>Like <see cref="Seconds"/>, but unaffected by game speed and long frames.</summary>
    public static Wait RealSeconds(float seconds) => new(Kind.Real, seconds);

    /// <summary>Waits for steps of a fiftieth of a game second, counted from the start of the stage.</summary>
    public static Wait FixedSteps(int steps)
    {
        var now = RoutineContext.Active.Stage.Clock.Now;
        return new(Kind.Game, (Math.Floor(now / FixedStep) + steps) * FixedStep - now);
    }

    /// <summary>Checks the condition once a frame. If it already holds, there is no wait.</summary>
    public static async Task Until(Func<bool> condition)
    {
        while (!condition())
            await NextFrame;
    }

    /// <summary>
    /// Waits for any task from outside: a server call, a file, work on another thread. A bare <c>await</c> would not end with
    /// the owner. Routines, tweens and what managers return need no wrapping.
    /// </summary>
    public static async Task For(Task task)
    {
        try
        {
            await new Wait(Kind.Task, 0, task);
        }
        catch (RoutineEndedException)
        {
            IgnoreErrors(task);
            throw;
        }
        try
        {
            await task;
        }
        catch (RoutineEndedException)
        {
            // Only the awaited routine has ended. If this were passed on, it would silently end a routine whose owner still exists.
            throw new AwaitedRoutineEndedException();
        }
    }

    /// <inheritdoc cref="For(Task)"/>
    public static async Task<T> For<T>(Task<T> task)
    {
        await For((Task)task);
        return task.Result;
    }

    /// <summary>Runs work on another thread. Give it a snapshot: nothing of the stage may be touched there.</summary>
    public static Task<T> InBackground<T>(Func<T> work) => For(Task.Run(work));

    /// <inheritdoc cref="InBackground{T}"/>
    public static Task InBackground(Action work) => For(Task.Run(work));

    /// <summary>Waits until all have ended; returns at once if there are none.</summary>
    public static Task All(params IEnumerable<Task> parts) => For(Task.WhenAll(parts));

    /// <summary>Returns the results in the order of the parts.</summary>
    public static Task<T[]> All<T>(params IEnumerable<Task<T>> parts) => For(Task.WhenAll(parts));

    /// <summary>Waits until the first has ended. Returns its index; the others go on.</summary>
    public static async Task<int> Any(params Task[] parts)
    {
        var stage = RoutineContext.Active.Stage;
        // In case the owner is gone first. Otherwise each task is handled below.
        Array.ForEach(parts, IgnoreErrors);
        var first = await For(Task.WhenAny(parts));
        foreach (var other in parts)
        {
            if (other != first)
                _ = stage.Run(() => Forget(other));
        }
        await For(first);
        return Array.IndexOf(parts, first);
    }

    /// <summary>Whether the task ended within this many real seconds. If not, it goes on.</summary>
    public static async Task<bool> Within(float seconds, Task task) => await Any(task, RealSeconds(seconds)) == 0;

    public static implicit operator Task(Wait wait) => wait.AsTask();

    public Awaiter GetAwaiter() => new(this, RoutineContext.Active);

    /// <summary>Ignores the error of a task: a server call may well fail after its screen has closed.</summary>
    public static void IgnoreErrors(Task task) => task.ContinueWith(static ended => ended.Exception, TaskScheduler.Default);

    /// <summary>Nobody awaits it any more, but its error must still reach the log.</summary>
    static async Task Forget(Task task)
    {
        try
        {
            await For(task);
        }
        catch (AwaitedRoutineEndedException)
        {
        }
    }

    async Task AsTask() => await this;

    public readonly struct Awaiter : ICriticalNotifyCompletion
    {
        readonly Wait wait;
        readonly RoutineContext context;

        internal Awaiter(Wait wait, RoutineContext context) => (this.wait, this.context) = (wait, context);

        public bool IsCompleted => context.IsOver || wait.task is { IsCompleted: true };

        public void GetResult() => context.ThrowIfOver();

        public void OnCompleted(Action next) => context.Stage.Routines.Add(context, next, wait.kind, wait.seconds, wait.task);

        public void UnsafeOnCompleted(Action next) => OnCompleted(next);
    }
}
