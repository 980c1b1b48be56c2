using System.Numerics;

namespace Morvesk;

/// <summary>A burst of particles. Lengths are in canvas units; on the board they apply to a cell of usual width.</summary>
/// <param name="Picture">A shared effect picture, such as "fx-dust".</param>
sealed record Burst(string Picture, Recipe Recipe)
{
    /// <summary>Rotation for bursts that lie flat on the board.</summary>
    public static readonly Vector3 Flat = new(57, 0, 0);

    /// <summary>Seconds before it starts.</summary>
    public float Delay { get; init; }

    /// <summary>The centre of rotation, relative to the position of the effect.</summary>
    public Vector2 Center { get; init; }

    public Vector3 Rotation { get; init; }

    /// <summary>Position relative to the centre, rotated with it.</summary>
    public Vector2 At { get; init; }

    /// <summary>Seconds in which the picture turns from its edge to its face.</summary>
    public float Turning { get; init; }

    /// <summary>Plays the bursts, and removes their node after the given time.</summary>
    public static void Play(Node place, float seconds, IEnumerable<Burst> bursts)
    {
        foreach (var burst in bursts)
            place.Run(() => burst.Play(place));
        place.Run(async () =>
        {
            await Seconds(seconds);
            place.Destroy();
        });
    }

    async Task Play(Node place)
    {
        var sprite = await place.Stage.Assets.Load<Sprite>("", Picture);
        if (Delay > 0)
            await Seconds(Delay);
        var node = new Node(Picture, new Node("Turned", place) { Position = Center, Rotation = Rotation }) { Position = At };
        if (Turning > 0)
        {
            node.Rotation = new(0, 270, 0);
            _ = node.Spin(new(0, 360, 0), Turning, Ease.OutBack);
        }
        new Particles(node, Recipe with { Sprite = sprite }).Burst();
    }
}
