using System.Numerics;

namespace Morvesk;

/// <summary>A burst of particles. Lengths are in canvas units; on the board they apply to a cell of default width.</summary>
/// <param name="Picture">A shared effect picture, such as "fx-dust".</param>
sealed record Burst(string Picture, ParticleSettings Settings)
{
    /// <summary>Rotation for bursts that lie flat on the board.</summary>
    public static readonly Vector3 FlatRotation = new(57, 0, 0);

    /// <summary>Seconds before it starts.</summary>
    public float Delay { get; init; }

    /// <summary>The centre of rotation, relative to the position of the effect.</summary>
    public Vector2 RotationCenter { get; init; }

    public Vector3 Rotation { get; init; }

    /// <summary>Position relative to the centre, rotated with it.</summary>
    public Vector2 Offset { get; init; }

    /// <summary>Seconds in which the picture turns from its edge to its face.</summary>
    public float FlipSeconds { get; init; }

    /// <summary>Plays the bursts, and destroys <paramref name="parent"/> after the given time.</summary>
    public static void PlayAndDestroy(Node parent, float seconds, IEnumerable<Burst> bursts)
    {
        foreach (var burst in bursts)
            parent.Run(() => burst.Play(parent));
        parent.Run(async () =>
        {
            await Seconds(seconds);
            parent.Destroy();
        });
    }

    async Task Play(Node parent)
    {
        var sprite = await parent.Stage.Assets.Load<Sprite>("", Picture);
        if (Delay > 0)
            await Seconds(Delay);
        var node = new Node(Picture, new Node("Turned", parent) { Position = RotationCenter, Rotation = Rotation }) { Position = Offset };
        if (FlipSeconds > 0)
        {
            node.Rotation = new(0, 270, 0);
            _ = node.Spin(new(0, 360, 0), FlipSeconds, Ease.OutBack);
        }
        new Particles(node, Settings with { Sprite = sprite }).Emit();
    }
}
