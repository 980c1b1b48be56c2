namespace Morvesk.Platform;

/// <summary>The raw events of a frame, in the order in which they came.</summary>
public sealed class Inputs
{
    List<Input> coming = [];
    List<Input> now = [];

    /// <summary>The events that came before this frame; readable until the next one.</summary>
    public IReadOnlyList<Input> Now => now;

    /// <summary>For the window, and for tests that stand in for one.</summary>
    public void Add(Input input) => coming.Add(input);

    internal void Turn()
    {
        (now, coming) = (coming, now);
        coming.Clear();
    }
}
