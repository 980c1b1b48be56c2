using System.Runtime.CompilerServices;
using static Morvesk.Platform.Wait;

namespace Morvesk.Platform.Tests;

public sealed class RoutineTests : IDisposable
{
    readonly TestStage test = new() { AllowsErrors = true };
    readonly List<string> steps = [];
    readonly Node screen;
    readonly Node manager;

    public RoutineTests() => (screen, manager) = (new("Screen", test.Root), new("Manager", test.Root));

    public void Dispose() => test.Dispose();

    [Fact]
    public void It_runs_at_once_up_to_its_first_wait_and_inner_routines_add_no_frame()
    {
        screen.Run(Outer);
        Assert.Equal(["outer", "inner"], steps);

        test.RunFrames();
        Assert.Equal(["outer", "inner", "inner done", "manager", "outer done"], steps);

        async Task Outer()
        {
            steps.Add("outer");
            await Inner();
            await manager.Run(async () => steps.Add("manager"));
            steps.Add("outer done");
        }

        async Task Inner()
        {
            steps.Add("inner");
            await NextFrame;
            steps.Add("inner done");
        }
    }

    [Fact]
    public void A_wait_for_another_owners_routine_ends_in_the_same_frame()
    {
        long ended = 0, resumed = 0;
        var work = manager.Run(async () =>
        {
            await Seconds(0.1f);
            ended = test.Stage.Clock.Frame;
            return "result";
        });
        screen.Run(async () =>
        {
            steps.Add(await work);
            resumed = test.Stage.Clock.Frame;
        });

        test.RunSeconds(0.2);

        Assert.Equal(["result"], steps);
        Assert.Equal(ended, resumed);
    }

    [Theory]
    [InlineData(60, 0.1f, 6)]
    [InlineData(30, 0.1f, 3)]
    [InlineData(30, 0.11f, 4)]
    [InlineData(30, 0f, 1)]
    public void A_timed_wait_ends_in_the_first_frame_at_or_after_its_time(int rate, float seconds, int frames)
    {
        test.FrameRate = rate;
        var wait = screen.Run(async () => await Seconds(seconds));

        test.RunFrames(frames - 1);
        Assert.False(wait.IsDone);
        test.RunFrames();
        Assert.True(wait.IsDone);
    }

    [Fact]
    public void Real_seconds_pass_while_the_game_stands_still()
    {
        test.Stage.Clock.Scale = 0;
        var real = screen.Run(async () => await RealSeconds(1));
        var game = screen.Run(async () => await Seconds(1));

        test.RunSeconds(1.1);

        Assert.Equal((true, false), (real.IsDone, game.IsDone));
    }

    // Whatever a closed screen was waiting for, it must unwind and do nothing more.
    public static TheoryData<string, Func<Node, Task>> Waits => new()
    {
        { "frame", async _ => await NextFrame },
        { "end of frame", async _ => await EndOfFrame },
        { "seconds", async _ => await Seconds(0.01f) },
        { "condition", _ => Until(() => false) },
        { "server call", _ => For(new TaskCompletionSource().Task) },
        { "somebody else's dialog", async other => await other.Run(async () => await Seconds(100)) },
        { "all", other => All(Seconds(0.01f), other.Run(async () => await Seconds(100))) },
        { "any", async other => await Any(Seconds(100), other.Run(async () => await Seconds(100))) },
        { "limit", async _ => await Within(100, new TaskCompletionSource().Task) },
        { "inner routine", async _ => await Inner() },
    };

    [Theory]
    [MemberData(nameof(Waits))]
    public void It_ends_with_its_owner_wherever_it_is_waiting(string name, Func<Node, Task> wait)
    {
        screen.Run(async () =>
        {
            try
            {
                await wait(manager);
                steps.Add("went on");
            }
            catch (Failure)
            {
                steps.Add("took its closing for a failure");
            }
            finally
            {
                steps.Add($"cleaned up after {name}");
            }
            steps.Add("went on");
        });

        screen.Destroy();
        test.RunFrames(10);

        Assert.Equal([$"cleaned up after {name}"], steps);
        Assert.Empty(test.Journal);
    }

    [Fact]
    public void A_routine_that_destroys_its_owner_ends_at_its_next_wait()
    {
        screen.Run(async () =>
        {
            screen.Destroy();
            steps.Add("told the others");
            await NextFrame;
            steps.Add("went on");
        });
        screen.Run(async () => steps.Add("started late"));
        test.RunFrames(3);

        Assert.Equal(["told the others"], steps);
        Assert.Empty(test.Journal);
    }

    [Fact]
    public void An_inactive_object_keeps_its_routines()
    {
        screen.Hide();
        var load = screen.Run(async () => await Seconds(0.1f));
        test.RunSeconds(0.1);
        Assert.True(load.IsDone);
    }

    [Fact]
    public void Stopping_ends_one_routine_or_all_of_an_owner()
    {
        Routine Start(string name) => screen.Run(async () =>
        {
            await Seconds(0.1f);
            steps.Add(name);
        });

        Start("first").Stop();
        Start("second");
        test.RunSeconds(0.2);
        Assert.Equal(["second"], steps);

        Start("third");
        screen.StopRoutines();
        Start("fourth");
        test.RunSeconds(0.2);
        Assert.Equal(["second", "fourth"], steps);
    }

    [Fact]
    public void Work_whose_owner_is_gone_fails_for_those_still_waiting()
    {
        var dialog = manager.Run(async () => await Seconds(100));
        screen.Run(async () =>
        {
            try
            {
                await dialog;
            }
            catch (Failure failure)
            {
                steps.Add(failure.GetType().Name);
            }
        });
        manager.Destroy();
        test.RunFrames();

        Assert.Equal([nameof(AwaitedRoutineEndedException)], steps);
    }

    [Fact]
    public void Errors_reach_the_awaiting_caller_or_else_the_log()
    {
        async Task Fail()
        {
            await NextFrame;
            throw new Failure("no answer");
        }

        screen.Run(async () =>
        {
            try
            {
                await manager.Run(Fail);
            }
            catch (Failure failure)
            {
                steps.Add(failure.Message);
            }
        });
        test.RunFrames(2);
        Assert.Equal(["no answer"], steps);
        Assert.Empty(test.Journal);

        manager.Run(Fail);
        test.RunFrames(2);
        Assert.Contains("no answer", Assert.Single(test.Journal).Text);
    }

    [Fact]
    public void Parts_run_together_and_give_their_results_in_order()
    {
        async Task<int> ReturnAfter(float seconds, int result)
        {
            await Seconds(seconds);
            return result;
        }

        test.Run(async () =>
        {
            var start = test.Stage.Clock.Now;
            var results = await All(ReturnAfter(0.3f, 1), ReturnAfter(0.1f, 2));
            Assert.Equal([1, 2], results);
            Assert.Equal(0.3, test.Stage.Clock.Now - start, 0.02);

            var frame = test.Stage.Clock.Frame;
            await All();
            Assert.Equal(frame, test.Stage.Clock.Frame);

            Assert.Equal(1, await Any(ReturnAfter(0.3f, 1), ReturnAfter(0.1f, 2)));
            Assert.False(await Within(0.1f, ReturnAfter(0.3f, 1)));
            Assert.True(await Within(0.3f, ReturnAfter(0.1f, 1)));
        });
    }

    [Fact]
    public void An_error_that_comes_after_the_limit_is_logged()
    {
        async Task FailLate()
        {
            await Seconds(0.3f);
            throw new Failure("too late");
        }

        var hasEnded = test.Run(() => Within(0.1f, FailLate()));
        Assert.False(hasEnded);
        test.RunSeconds(0.5);
        Assert.Contains("too late", Assert.Single(test.Journal).Text);
    }

    [Fact]
    public void Background_work_returns_to_the_stages_thread()
    {
        var stageThread = Environment.CurrentManagedThreadId;
        var threads = test.Run(async () =>
        {
            var backgroundThread = await InBackground(() => Environment.CurrentManagedThreadId);
            return (Background: backgroundThread, Resumed: Environment.CurrentManagedThreadId);
        });

        Assert.NotEqual(stageThread, threads.Background);
        Assert.Equal(stageThread, threads.Resumed);
    }

    [Fact]
    public void A_foreign_task_that_outlives_the_owner_resumes_nothing_and_is_reported()
    {
        var call = new TaskCompletionSource();
        screen.Run(async () =>
        {
            await call.Task;
            steps.Add("went on");
        });
        screen.Destroy();
        call.SetResult();
        test.RunFrames(2);

        Assert.Empty(steps);
        Assert.Contains("For(...)", Assert.Single(test.Journal).Text);
    }

    [Fact]
    public void Work_of_the_stage_that_ends_with_it_is_no_error()
    {
        var work = new TaskCompletionSource();
        test.Stage.Run(async () => await work.Task);
        work.SetResult();
        test.Stage.Dispose();

        Assert.Empty(test.Journal);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_call_that_fails_after_the_owner_has_gone_leaves_no_unobserved_error(bool hasLimit)
    {
        var unobserved = 0;
        TaskScheduler.UnobservedTaskException += Count;
        FailLate();
        GC.Collect();
        GC.WaitForPendingFinalizers();
        TaskScheduler.UnobservedTaskException -= Count;
        Assert.Equal(0, unobserved);

        // A method of its own, or the task would still be in use.
        [MethodImpl(MethodImplOptions.NoInlining)]
        void FailLate()
        {
            var call = new TaskCompletionSource();
            screen.Run(() => hasLimit ? Within(5, call.Task) : For(call.Task));
            screen.Destroy();
            test.RunFrames();
            call.SetException(new TimeoutException("too late"));
        }

        void Count(object? sender, UnobservedTaskExceptionEventArgs error) =>
            unobserved += error.Exception.InnerException is TimeoutException { Message: "too late" } ? 1 : 0;
    }

    [Fact]
    public void A_hook_that_forgets_to_start_its_routine_is_reported()
    {
        _ = new Forgetful(screen);
        test.RunFrames();
        Assert.Contains("Run(...)", Assert.Single(test.Journal).Text);
    }

    [Fact]
    public void Subscriptions_end_with_their_owner()
    {
        var value = new R3.ReactiveProperty<int>(1);
        var values = new List<int>();
        R3.ObservableSubscribeExtensions.Subscribe(value, values.Add).DisposeWith(screen);
        value.Value = 2;
        screen.Destroy();
        value.Value = 3;

        Assert.Equal([1, 2], values);
    }

    [Fact]
    public void An_error_in_a_subscription_is_logged()
    {
        var value = new R3.ReactiveProperty<int>(1);
        screen.Run(async () =>
        {
            await NextFrame;
            R3.ObservableSubscribeExtensions.Subscribe(value, _ => throw new Failure("bad row")).DisposeWith(screen);
            steps.Add("went on");
        });
        test.RunFrames();

        Assert.Equal(["went on"], steps);
        Assert.Contains("bad row", Assert.Single(test.Journal).Text);
    }

    static async Task Inner() => await Seconds(100);

    sealed class Forgetful(Node node) : Component(node)
    {
        protected override void OnStart() => _ = Inner();
    }
}
