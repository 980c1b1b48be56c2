using System.Runtime.ExceptionServices;
using R3;

namespace Morvesk.Platform;

/// <summary>
/// The running world: its clock, its objects, and everything that exists only once. Nothing is static, so several stages can run
/// side by side in one process. One thread runs it; only <see cref="Deliver"/> may be called from others.
/// </summary>
public sealed class Stage : Owner, IDisposable
{
    static readonly Phase[] Order = Enum.GetValues<Phase>();

    readonly List<Action>[] phases = [.. Order.Select(_ => new List<Action>())];
    readonly Dictionary<Type, object> parts = [];
    bool stepping;

    /// <summary>Otherwise errors of subscribers would only go to the console, where neither the log nor tests see them.</summary>
    static Stage() => ObservableSystem.RegisterUnhandledExceptionHandler(static error =>
    {
        if (SynchronizationContext.Current is not Flow flow)
            ExceptionDispatchInfo.Throw(error);
        else
            flow.Stage.Log.Error("a subscription", error);
    });

    public Stage(TimeProvider? time = null, int? seed = null) : base(null)
    {
        Clock = new(time ?? TimeProvider.System);
        Random = seed is { } value ? new(value) : new();
        Routines = new(this);
        Hooks = new(this);
        Painting = new(this);
        Surround = new("Surround", this);
        Root = new("Stage", this);
        Scenes = new(this);
        Window = new(Root, Surround);
        During(Phase.Input, Inputs.Turn);
        During(Phase.Input, () => Window.Follow(Inputs.Now));
        Pointer = new(Window);
        During(Phase.Input, new Gestures(this, Pointer).Step);
        Keyboard = new(this);
        During(Phase.Input, Keyboard.Step);
        During(Phase.Routines, Routines.RunDue);
        During(Phase.Draw, () => Drawing.Fill(Painting, View.Flat(Surround.Size)));
        During(Phase.EndOfFrame, Routines.RunEndOfFrame);
    }

    public Clock Clock { get; }

    /// <summary>For presentation only; rules need their own. Replace it to choose the seed.</summary>
    public Random Random { get; set; }

    /// <summary>Frames per second that the window shows; 0 for as many as possible.</summary>
    public int FrameRate { get; set; } = 60;

    public Log Log { get; } = new();

    /// <summary>The canvas. Nodes placed here outside a scene survive every change of scene.</summary>
    public Node Root { get; }

    /// <summary>As large as the window, and behind the canvas: the painted frame that fills very wide or tall windows.</summary>
    public Node Surround { get; }

    public Scenes Scenes { get; }

    public WindowArea Window { get; }

    /// <summary>Raw mouse, key and window events.</summary>
    public Inputs Inputs { get; } = new();

    public Pointer Pointer { get; }

    public Keyboard Keyboard { get; }

    /// <summary>The order in which everything is drawn, and which decides what the pointer hits.</summary>
    public PaintOrder Painting { get; }

    /// <summary>Everything to draw in this frame, ready for the window.</summary>
    public DrawList Drawing { get; } = new();

    internal RoutineRunner Routines { get; }

    internal HookRunner Hooks { get; }

    /// <summary>Runs an action in this phase of every frame, after those already there.</summary>
    public void During(Phase phase, Action action) => phases[(int)phase].Add(action);

    /// <summary>Runs an action on the stage's own thread, soon. Callable from any thread.</summary>
    public void Deliver(Action action) => Routines.Deliver(action);

    /// <summary>The stage's single T, created when first needed.</summary>
    public T One<T>(Func<Stage, T> make) where T : class
    {
        if (parts.TryGetValue(typeof(T), out var part))
            return (T)part;
        var made = make(this);
        parts[typeof(T)] = made;
        return made;
    }

    /// <summary>The stage's single T, which must have been added with <see cref="Put"/>.</summary>
    public T One<T>() where T : class => One<T>(_ => throw new InvalidOperationException($"The stage has no {typeof(T).Name} yet."));

    public void Put<T>(T part) where T : class => parts[typeof(T)] = part;

    /// <summary>Runs one frame.</summary>
    public void Step()
    {
        ObjectDisposedException.ThrowIf(IsGone, this);
        if (stepping)
            throw new InvalidOperationException("A frame cannot run inside a frame.");
        stepping = true;
        var before = SynchronizationContext.Current;
        SynchronizationContext.SetSynchronizationContext(Routines.Outside);
        try
        {
            Clock.Step();
            foreach (var phase in Order)
            {
                if (phase != Phase.Draw || !Window.IsMinimised)
                    Run(phase);
            }
        }
        finally
        {
            SynchronizationContext.SetSynchronizationContext(before);
            stepping = false;
        }
    }

    /// <summary>Ends everything on the stage; the <c>finally</c> blocks of its routines run.</summary>
    public void Dispose()
    {
        if (IsGone)
            return;
        Root.Destroy();
        Surround.Destroy();
        End();
        var caller = SynchronizationContext.Current;
        Routines.Settle();
        SynchronizationContext.SetSynchronizationContext(caller);
        foreach (var part in parts.Values.OfType<IDisposable>())
            part.Dispose();
    }

    internal void Guard(string doing, Action action)
    {
        try
        {
            action();
        }
        catch (Exception error)
        {
            Log.Error(doing, error);
        }
    }

    void Run(Phase phase)
    {
        var actions = phases[(int)phase];
        for (var i = 0; i < actions.Count; i++)
        {
            try
            {
                actions[i]();
            }
            catch (Exception error)
            {
                Log.Error($"in {phase}", error);
            }
        }
        Routines.Settle();
    }
}
