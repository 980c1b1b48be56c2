using R3;

namespace Morvesk.Platform;

/// <summary>
/// Runs a <see cref="StateMachine"/> on its node. When disabled, it keeps its pose; when hidden with its node, it resets and
/// starts over once it is shown.
/// </summary>
public sealed class Animator : Component
{
    readonly StateMachine machine;
    readonly RunningLayer[] layers;
    readonly Dictionary<string, int> values = [];
    readonly HashSet<string> triggers = [];
    readonly List<string> usedTriggers = [];
    readonly Subject<AnimatorState> entered = new();
    readonly Subject<AnimatorState> exited = new();

    public Animator(Node node, StateMachine machine) : base(node)
    {
        machine.Validate();
        this.machine = machine;
        layers = [.. machine.Layers.Select((layer, index) => new RunningLayer(this, layer, index))];
        Stage.GetOrAdd(static stage => new AnimatorRunner(stage)).Add(this);
    }

    /// <summary>1 is normal speed, 0 pauses.</summary>
    public float Speed { get; set; } = 1;

    /// <summary>Reports every state as it begins, even the first, which a late subscriber misses.</summary>
    public Observable<AnimatorState> Entered => entered;

    /// <summary>Reports nothing when the animator is hidden or destroyed.</summary>
    public Observable<AnimatorState> Exited => exited;

    /// <summary>The trigger stays set until an exit uses it.</summary>
    public void Trigger(string name)
    {
        triggers.Add(name);
        usedTriggers.Remove(name);
    }

    public void ResetTrigger(string name) => triggers.Remove(name);

    public void Set(string name, bool isOn) => values[name] = isOn ? 1 : 0;

    public void Set(string name, int number) => values[name] = number;

    /// <summary>The value set last, or 0.</summary>
    public int GetNumber(string name) => values.GetValueOrDefault(name);

    /// <summary>Switches to a state of any layer at the next animation step, whatever its exits say. Ignored if no layer has it.</summary>
    /// <param name="progress">Where to start in its clip, as a fraction of its length.</param>
    public void Play(string state, float progress = 0) => Request(state, progress);

    /// <summary>
    /// Plays a state and waits for the end of its clip. True when it was reached, and when there is no such state; false when
    /// another state came first, or when the animator was hidden, switched off or destroyed.
    /// </summary>
    public Task<bool> PlayThrough(string state) =>
        IsGone ? Task.FromResult(false) : Request(state, 0) is { } layer ? Wait.For(layer.RequestFinished) : Task.FromResult(true);

    /// <summary>The current state of a layer, as of the last animation step.</summary>
    public AnimatorState GetState(int layer = 0) => layers[layer].CurrentState;

    /// <summary>Length of a clip in seconds; 0 if there is no such clip.</summary>
    public float GetLength(string motion) => machine.Layers
        .SelectMany(layer => layer.States)
        .FirstOrDefault(state => state.Motion.Name == motion)?.Motion.Length ?? 0;

    protected override void OnDisable()
    {
        if (Node.ActiveInTree && !IsGone)
            return;
        foreach (var layer in layers)
            layer.Reset();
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
                layer.ReleaseWaiters();
        }
        // Removed only now, so that one trigger can affect several layers.
        foreach (var trigger in usedTriggers)
            triggers.Remove(trigger);
        usedTriggers.Clear();
    }

    internal void NotifyEntered(in AnimatorState state) => entered.OnNext(state);

    internal void NotifyExited(in AnimatorState state) => exited.OnNext(state);

    /// <summary>Whether an exit can be taken. If so, its triggers are used up.</summary>
    internal bool TryTake(Exit exit, bool hasEnded)
    {
        foreach (var condition in exit.Conditions)
        {
            var holds = condition.Check switch
            {
                ExitCondition.Kind.Trigger => triggers.Contains(condition.Name),
                ExitCondition.Kind.Ended => hasEnded,
                _ => values.GetValueOrDefault(condition.Name) == condition.Value,
            };
            if (!holds)
                return false;
        }
        foreach (var condition in exit.Conditions)
        {
            if (condition.Check == ExitCondition.Kind.Trigger)
                usedTriggers.Add(condition.Name);
        }
        return true;
    }

    RunningLayer? Request(string state, float progress)
    {
        RunningLayer? first = null;
        foreach (var layer in layers)
        {
            if (layer.Request(state, progress))
                first ??= layer;
        }
        if (first is null)
            Stage.Log.Write("animator", $"{Node} has no state {state}");
        return first;
    }
}
