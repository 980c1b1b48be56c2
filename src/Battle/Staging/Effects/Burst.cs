using System.Numerics;

namespace Morvesk;

/// <summary>One load of particles. Lengths are units of the canvas; on the board they hold for a cell of usual width.</summary>
/// <param name="Picture">One of the kit's, such as "fx-dust".</param>
sealed record Burst(string Picture, Recipe Recipe)
{
    /// <summary>Lies on the ground of the board.</summary>
    public static readonly Vector3 Flat = new(57, 0, 0);

    /// <summary>In seconds.</summary>
    public float Delay { get; init; }

    /// <summary>The point around which it is turned, from the place of the effect.</summary>
    public Vector2 Center { get; init; }

    public Vector3 Rotation { get; init; }

    /// <summary>From its center, turned with it.</summary>
    public Vector2 At { get; init; }

    /// <summary>Seconds in which it turns over, from its edge to its face.</summary>
    public float Turning { get; init; }

    /// <summary>Lets bursts off and clears the place away after some time.</summary>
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
