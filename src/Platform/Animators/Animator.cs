using R3;

namespace Morvesk.Platform;

/// <summary>
/// Runs a <see cref="StateMachine"/> on its node. Switched off, it holds its pose; hidden with its node, it forgets everything
/// and begins anew when it is shown.
/// </summary>
public sealed class Animator : Component
{
    readonly StateMachine machine;
    readonly RunningLayer[] layers;
    readonly Dictionary<string, int> values = [];
    readonly HashSet<string> triggers = [];
    readonly List<string> usedTriggers = [];
    readonly Subject<AnimatorState> entered = new();
    readonly Subject<AnimatorState> left = new();

    public Animator(Node node, StateMachine machine) : base(node)
    {
        machine.Check();
        this.machine = machine;
        layers = [.. machine.Layers.Select((layer, index) => new RunningLayer(this, layer, index))];
        Stage.One(static stage => new AnimatorRunner(stage)).Add(this);
    }

    /// <summary>1 is normal, 0 holds the pose.</summary>
    public float Speed { get; set; } = 1;

    /// <summary>Tells every state as it begins, the first one too. A late subscriber has missed it.</summary>
    public Observable<AnimatorState> Entered => entered;

    /// <summary>Tells every state as it is left.</summary>
    public Observable<AnimatorState> Left => left;

    /// <summary>Stays set until an exit uses it.</summary>
    public void Trigger(string name)
    {
        triggers.Add(name);
        usedTriggers.Remove(name);
    }

    public void ResetTrigger(string name) => triggers.Remove(name);

    public void Set(string name, bool isOn) => values[name] = isOn ? 1 : 0;

    public void Set(string name, int number) => values[name] = number;

    /// <summary>What was set last; 0 for what nobody has set.</summary>
    public int Number(string name) => values.GetValueOrDefault(name);

    /// <summary>Goes to a state of any layer at the next animation step, whatever its exits say. Without such a state nothing happens.</summary>
    /// <param name="progress">Where to begin, in lengths of its clip.</param>
    public void Play(string state, float progress = 0) => Ask(state, progress);

    /// <summary>
    /// Plays a state and waits for the end of its clip. True when it was reached, and when there is no such state; false when
    /// another state came before, or when the animator was hidden, switched off or destroyed.
    /// </summary>
    public Task<bool> PlayThrough(string state) => Ask(state, 0) is { } layer ? Wait.For(layer.AskedEnd) : Task.FromResult(true);

    /// <summary>What a layer is doing, as of the last animation step.</summary>
    public AnimatorState State(int layer = 0) => layers[layer].Now;

    /// <summary>Seconds of a clip by its name; 0 when there is none.</summary>
    public float LengthOf(string motion) => machine.Layers
        .SelectMany(layer => layer.States)
        .FirstOrDefault(state => state.Motion.Name == motion)?.Motion.Length ?? 0;

    protected override void OnDisable()
    {
        if (Node.ActiveInTree && !IsGone)
            return;
        foreach (var layer in layers)
            layer.Forget();
        values.Clear();
        triggers.Clear();
    }

    internal void Step(float seconds)
    {
        foreach (var layer in layers)
        {
            if (IsActive)
                layer.Step(seconds * Speed);
            else
                layer.ReleaseWaiting();
        }
        // Only now, so that one trigger moves several layers.
        foreach (var trigger in usedTriggers)
            triggers.Remove(trigger);
        usedTriggers.Clear();
    }

    internal void TellEntered(in AnimatorState state) => entered.OnNext(state);

    internal void TellLeft(in AnimatorState state) => left.OnNext(state);

    /// <summary>Whether a state may be left this way. If so, its triggers are used up.</summary>
    internal bool Take(Exit exit, bool hasEnded)
    {
        foreach (var condition in exit.Conditions)
        {
            var holds = condition.Check switch
            {
                When.Kind.Trigger => triggers.Contains(condition.Name),
                When.Kind.Ended => hasEnded,
                _ => values.GetValueOrDefault(condition.Name) == condition.Value,
            };
            if (!holds)
                return false;
        }
        foreach (var condition in exit.Conditions)
        {
            if (condition.Check == When.Kind.Trigger)
                usedTriggers.Add(condition.Name);
        }
        return true;
    }

    RunningLayer? Ask(string state, float progress)
    {
        RunningLayer? first = null;
        foreach (var layer in layers)
        {
            if (layer.Ask(state, progress))
                first ??= layer;
        }
        if (first is null)
            Stage.Log.Write("animator", $"{Node} has no state {state}");
        return first;
    }
}
