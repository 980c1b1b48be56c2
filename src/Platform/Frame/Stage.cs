using System.Runtime.ExceptionServices;
using R3;

namespace Morvesk.Platform;

/// <summary>
/// The running world: its clock, its objects, and everything that exists only once. Nothing is static, so several stages can run
/// side by side in one process. One thread runs it; only <see cref="Dispatch"/> may be called from others.
/// </summary>
public sealed class Stage : Owner, IDisposable
{
    static readonly FramePhase[] Order = Enum.GetValues<FramePhase>();

    readonly List<Action>[] phases = [.. Order.Select(_ => new List<Action>())];
    readonly Dictionary<Type, object> parts = [];
    bool isStepping;

    /// <summary>Otherwise errors of subscribers would only go to the console, where neither the log nor tests see them.</summary>
    static Stage() => ObservableSystem.RegisterUnhandledExceptionHandler(static error =>
    {
        if (SynchronizationContext.Current is not RoutineContext context)
            ExceptionDispatchInfo.Throw(error);
        else
            context.Stage.Log.Error("a subscription", error);
    });

    public Stage(TimeProvider? time = null, int? seed = null) : base(null)
    {
        Clock = new(time ?? TimeProvider.System);
        Random = seed is { } value ? new(value) : new();
        Routines = new(this);
        Hooks = new(this);
        PaintOrder = new(this);
        Surround = new("Surround", this);
        Root = new("Stage", this);
        Scenes = new(this);
        Window = new(Root, Surround);
        RunEachFrame(FramePhase.Input, Inputs.BeginFrame);
        RunEachFrame(FramePhase.Input, () => Window.HandleResize(Inputs.ThisFrame));
        Pointer = new(Window);
        RunEachFrame(FramePhase.Input, new Gestures(this, Pointer).Step);
        Keyboard = new(this);
        RunEachFrame(FramePhase.Input, Keyboard.Step);
        RunEachFrame(FramePhase.Routines, Routines.RunDue);
        RunEachFrame(FramePhase.Draw, () => DrawList.Fill(PaintOrder, View.Orthographic(Surround.Size)));
        RunEachFrame(FramePhase.EndOfFrame, Routines.RunEndOfFrame);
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
    public InputQueue Inputs { get; } = new();

    public Pointer Pointer { get; }

    public Keyboard Keyboard { get; }

    /// <summary>The order in which everything is drawn, and which decides what the pointer hits.</summary>
    public PaintOrder PaintOrder { get; }

    /// <summary>Everything to draw in this frame, ready for the window.</summary>
    public DrawList DrawList { get; } = new();

    internal RoutineRunner Routines { get; }

    internal HookRunner Hooks { get; }

    /// <summary>Runs an action in this phase of every frame, after those already there.</summary>
    public void RunEachFrame(FramePhase phase, Action action) => phases[(int)phase].Add(action);

    /// <summary>Runs an action on the stage's own thread, soon. Callable from any thread.</summary>
    public void Dispatch(Action action) => Routines.Dispatch(action);

    /// <summary>The stage's single T, created when first needed.</summary>
    public T GetOrAdd<T>(Func<Stage, T> create) where T : class
    {
        if (parts.TryGetValue(typeof(T), out var part))
            return (T)part;
        var created = create(this);
        parts[typeof(T)] = created;
        return created;
    }

    /// <summary>The stage's single T, which must have been added with <see cref="Register"/>.</summary>
    public T Get<T>() where T : class => GetOrAdd<T>(_ => throw new InvalidOperationException($"The stage has no {typeof(T).Name} yet."));

    public void Register<T>(T part) where T : class => parts[typeof(T)] = part;

    /// <summary>Runs one frame.</summary>
    public void Step()
    {
        ObjectDisposedException.ThrowIf(IsGone, this);
        if (isStepping)
            throw new InvalidOperationException("A frame cannot run inside a frame.");
        isStepping = true;
        var before = SynchronizationContext.Current;
        SynchronizationContext.SetSynchronizationContext(Routines.HookContext);
        try
        {
            Clock.Step();
            foreach (var phase in Order)
            {
                if (phase != FramePhase.Draw || !Window.IsMinimised)
                    Run(phase);
            }
        }
        finally
        {
            SynchronizationContext.SetSynchronizationContext(before);
            isStepping = false;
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
        Routines.RunReady();
        SynchronizationContext.SetSynchronizationContext(caller);
        foreach (var part in parts.Values.OfType<IDisposable>())
            part.Dispose();
    }

    internal void Guard(string operation, Action action)
    {
        try
        {
            action();
        }
        catch (Exception error)
        {
            Log.Error(operation, error);
        }
    }

    void Run(FramePhase phase)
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
        Routines.RunReady();
    }
}
