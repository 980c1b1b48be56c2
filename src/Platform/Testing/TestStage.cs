namespace Morvesk.Platform;

/// <summary>
/// A stage without a window whose frames a test runs by hand. An error in its log fails the test, unless
/// <see cref="AllowsErrors"/> says that it is expected.
/// </summary>
public sealed partial class TestStage : IDisposable
{
    readonly List<LogEntry> journal = [];
    int checkedEntries;

    /// <summary>Tests block their threads while they wait for work on others, so the pool needs more than usual.</summary>
    static TestStage() => ThreadPool.SetMinThreads(8 * Environment.ProcessorCount, 8);

    public TestStage(int seed = 1)
    {
        Stage = new(Time, seed);
        Stage.Log.Written += journal.Add;
    }

    public TestClock Time { get; } = new();

    public Stage Stage { get; }

    public Node Root => Stage.Root;

    /// <summary>All that has been logged, in order.</summary>
    public IReadOnlyList<LogEntry> Journal => journal;

    public bool AllowsErrors { get; init; }

    /// <summary>Frames per second.</summary>
    public int FrameRate { get; set; } = 60;

    public void RunFrames(int count = 1)
    {
        for (var i = 0; i < count; i++)
            RunFrame(TimeSpan.FromSeconds(1.0 / FrameRate));
    }

    /// <summary>Runs frames for at least this long.</summary>
    public void RunSeconds(double seconds) => RunFrames((int)Math.Ceiling(seconds * FrameRate - 0.001));

    /// <summary>Runs frames until the condition holds. Fails if that takes too long.</summary>
    /// <param name="seconds">Not a strict limit: work on other threads may take up to a minute of real time, and frames go on meanwhile.</param>
    public void RunUntil(Func<bool> condition, double seconds = 10)
    {
        var startTime = Environment.TickCount64;
        for (var left = (int)(seconds * FrameRate); !condition(); left--)
        {
            if (left <= 0)
                YieldToThreads();
            RunFrames();
        }

        // Test frames take almost no time, but work on other threads does.
        void YieldToThreads()
        {
            if (Environment.TickCount64 - startTime > 60_000)
                throw new TimeoutException($"It did not happen within {seconds} s. The stage has:\n{ScreenDescription}");
            Thread.Sleep(1);
        }
    }

    /// <summary>Runs one frame of this length.</summary>
    public void RunFrame(TimeSpan length)
    {
        Time.Advance(length);
        Stage.Step();
        CheckErrors();
    }

    /// <summary>Runs a routine of the stage to its end and returns its result.</summary>
    public T Run<T>(Func<Task<T>> routine)
    {
        var result = default(T);
        Run(async () => { result = await routine(); });
        return result!;
    }

    /// <summary>Runs a routine of the stage to its end. An exception from it is rethrown.</summary>
    public void Run(Func<Task> routine)
    {
        Exception? error = null;
        var running = Stage.Run(async () =>
        {
            try
            {
                await routine();
            }
            catch (Exception caught)
            {
                error = caught;
            }
        });
        RunUntil(() => running.IsDone);
        if (error is not null)
            System.Runtime.ExceptionServices.ExceptionDispatchInfo.Throw(error);
    }

    /// <summary>The active node with this name, or a name as in tours, such as "Row#2/Button_Buy"; fails when there is none.</summary>
    public Node Find(string name) =>
        new TourTarget(name).FindIn(Stage).FirstOrDefault()
            ?? throw new InvalidOperationException($"No active element is named {name}. The stage has:\n{ScreenDescription}");

    public void Dispose()
    {
        Stage.Dispose();
        CheckErrors();
    }

    string ScreenDescription => new TourScreen(Stage).Describe();

    void CheckErrors()
    {
        var errors = journal.Skip(checkedEntries).Select(entry => entry.Error).OfType<Exception>().ToArray();
        checkedEntries = journal.Count;
        if (errors.Length > 0 && !AllowsErrors)
            throw new AggregateException("The stage has logged errors.", errors);
    }
}
