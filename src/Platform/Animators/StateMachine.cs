namespace Morvesk.Platform;

/// <summary>
/// The states of an <see cref="Animator"/> and the exits between them, defined once and shared by all animators that use them:
/// <code>
/// static readonly StateMachine Door = new StateMachine()
///     .State("Closed").To("Opening", Fired("open"))
///     .State("Opening", opening).To("Open", Ended)
///     .State("Open", tag: "rest");
/// </code>
/// The first state of a layer is the one in which it begins. Exits are tried in order, and at most one is taken in a frame.
/// </summary>
public sealed class StateMachine
{
    readonly List<StateLayer> layers = [new()];
    List<Exit> exits;

    public StateMachine() => exits = layers[0].AnyStateExits;

    internal List<StateLayer> Layers => layers;

    public StateMachine State(string name, Motion? motion = null, string? tag = null)
    {
        var state = new MachineState(name, motion, tag);
        layers[^1].States.Add(state);
        exits = state.Exits;
        return this;
    }

    /// <summary>Adds an exit from the last added state to another one, taken as soon as all conditions hold.</summary>
    public StateMachine To(string state, params ExitCondition[] conditions)
    {
        exits.Add(new(state, conditions));
        return this;
    }

    /// <summary>
    /// The exits that follow apply to every state of the layer and are tried before the state's own. Only a trigger can lead to the
    /// current state, which then restarts.
    /// </summary>
    public StateMachine FromAnyState()
    {
        exits = layers[^1].AnyStateExits;
        return this;
    }

    /// <summary>Starts a layer whose states run alongside those of the others. If two layers change the same value, the later one wins.</summary>
    public StateMachine Layer()
    {
        layers.Add(new());
        return FromAnyState();
    }

    internal void Validate()
    {
        foreach (var layer in layers)
        {
            if (layer.States.Count == 0)
                throw new InvalidOperationException("A layer has no state.");
            var dangling = layer.States.SelectMany(state => state.Exits).Concat(layer.AnyStateExits).FirstOrDefault(exit => layer.Find(exit.To) is null);
            if (dangling is not null)
                throw new InvalidOperationException($"An exit leads to {dangling.To}, which is not a state of its layer.");
        }
    }
}
