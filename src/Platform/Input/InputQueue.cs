namespace Morvesk.Platform;

/// <summary>The raw events of a frame, in the order in which they came.</summary>
public sealed class InputQueue
{
    List<Input> pending = [];
    List<Input> current = [];

    /// <summary>The events that came before this frame; readable until the next one.</summary>
    public IReadOnlyList<Input> ThisFrame => current;

    /// <summary>For the window, and for tests that stand in for one.</summary>
    public void Add(Input input) => pending.Add(input);

    internal void BeginFrame()
    {
        (current, pending) = (pending, current);
        pending.Clear();
    }
}
