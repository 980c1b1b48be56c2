namespace Morvesk.Platform;

/// <summary>
/// A clip: animates a node and the nodes below it over time. Nodes are looked up by name when the clip begins; missing ones are
/// skipped, so that one clip serves many figures. The name "" means the animator's own node.
/// </summary>
/// <param name="length">Minimum length in seconds; later keys and calls extend it.</param>
public sealed class Motion(string name, float length = 0)
{
    readonly List<Track> tracks = [];
    readonly List<HandlerCall> calls = [];

    public string Name => name;

    public float Length { get; private set; } = length;

    /// <summary>Whether it starts over at its end.</summary>
    public bool Loops { get; init; }

    internal List<Track> Tracks => tracks;

    /// <summary>Sorted by time.</summary>
    internal List<HandlerCall> Calls => calls;

    public Motion MoveX(string node, params Keyframe[] keys) =>
        Set<Node>(node, static (node, x) => node.Position = node.Position with { X = x }, keys);

    public Motion MoveY(string node, params Keyframe[] keys) =>
        Set<Node>(node, static (node, y) => node.Position = node.Position with { Y = y }, keys);

    /// <summary>Rotates in the plane of the screen, in degrees anticlockwise.</summary>
    public Motion Rotate(string node, params Keyframe[] keys) => Set<Node>(node, static (node, angle) => node.Angle = angle, keys);

    public Motion Scale(string node, params Keyframe[] keys) => Set<Node>(node, static (node, scale) => node.Scale = new(scale), keys);

    /// <summary>Changes the opacity of the node's <see cref="Group"/>.</summary>
    public Motion Fade(string node, params Keyframe[] keys) => Set<Group>(node, static (group, opacity) => group.Opacity = opacity, keys);

    /// <summary>Shows a node only between two times.</summary>
    public Motion Show(string node, float from, float to = float.PositiveInfinity)
    {
        Keyframe end = float.IsFinite(to) ? (to, 0, Ease.Step) : (from, 1);
        return Set<Node>(node, static (node, isShown) => node.Active = isShown > 0, (0, from > 0 ? 0 : 1), (from, 1, Ease.Step), end);
    }

    /// <summary>Animates any value of a node or of a component on it.</summary>
    public Motion Set<T>(string node, Action<T, float> set, params Keyframe[] keys) where T : Owner
    {
        tracks.Add(new Track<T>(node, set, [.. keys.OrderBy(key => key.Time)]));
        Length = Math.Max(Length, keys.Max(key => key.Time));
        return this;
    }

    /// <summary>
    /// Calls a public method by name on the components of the animator's node. The method may take an int and may be a routine.
    /// </summary>
    public Motion Call(float time, string handler, int? number = null)
    {
        calls.Insert(calls.FindLastIndex(call => call.Time <= time) + 1, new(time, handler, number));
        Length = Math.Max(Length, time);
        return this;
    }
}
