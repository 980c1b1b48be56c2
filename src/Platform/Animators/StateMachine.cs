namespace Morvesk.Platform;

/// <summary>
/// What an <see cref="Animator"/> can do, written down once and shared by all that do it:
/// <code>
/// static readonly StateMachine Door = new StateMachine()
///     .State("Closed").To("Opening", Fired("open"))
///     .State("Opening", opening).To("Open", Ended)
///     .State("Open", tag: "rest");
/// </code>
/// The first state of a layer is the one in which it begins. Exits are tried in their order, one in a frame.
/// </summary>
public sealed class StateMachine
{
    readonly List<StateLayer> layers = [new()];
    List<Exit> exits;

    public StateMachine() => exits = layers[0].FromAnywhere;

    internal List<StateLayer> Layers => layers;

    public StateMachine State(string name, Motion? motion = null, string? tag = null)
    {
        var state = new MachineState(name, motion, tag);
        layers[^1].States.Add(state);
        exits = state.Exits;
        return this;
    }

    /// <summary>Leads from the state before to another one as soon as all conditions hold.</summary>
    public StateMachine To(string state, params When[] conditions)
    {
        exits.Add(new(state, conditions));
        return this;
    }

    /// <summary>
    /// What follows leads there from every state of the layer, and goes before their own exits. Only a trigger leads to the state
    /// in which it already is, and starts it anew.
    /// </summary>
    public StateMachine Anywhere()
    {
        exits = layers[^1].FromAnywhere;
        return this;
    }

    /// <summary>The states that follow run beside those before. Where both move the same thing, the later layer wins.</summary>
    public StateMachine Layer()
    {
        layers.Add(new());
        return Anywhere();
    }

    internal void Check()
    {
        foreach (var layer in layers)
        {
            if (layer.States.Count == 0)
                throw new InvalidOperationException("A layer has no state.");
            var lost = layer.States.SelectMany(state => state.Exits).Concat(layer.FromAnywhere).FirstOrDefault(exit => layer.Find(exit.To) is null);
            if (lost is not null)
                throw new InvalidOperationException($"An exit leads to {lost.To}, which is no state of its layer.");
        }
    }
}
