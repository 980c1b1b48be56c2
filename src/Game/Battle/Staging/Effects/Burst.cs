using System.Numerics;

namespace Morvesk;

/// <summary>One load of particles. Lengths are units of the canvas; on the board they hold for a cell of usual width.</summary>
/// <param name="Picture">One of the kit's, such as "fx-dust".</param>
sealed record Burst(string Picture, Recipe Recipe)
{
    /// <summary>How much the ground of the board is foreshortened.</summary>
    const float Slope = 0.55f;

    /// <summary>In seconds.</summary>
    public float Delay { get; init; }

    /// <summary>From the place of the effect.</summary>
    public Vector2 At { get; init; }

    /// <summary>Whether it lies on the ground.</summary>
    public bool IsFlat { get; init; }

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
        new Particles(new Node(Picture, place) { Position = At, Scale = new(1, IsFlat ? Slope : 1, 1) }, Recipe with { Sprite = sprite }).Burst();
    }
}
