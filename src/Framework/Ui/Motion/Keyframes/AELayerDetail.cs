using System.Numerics;

namespace Morvesk;

/// <summary>A layer of a keyframe animation. Values without a track stay at their base value; <see cref="AETrack"/> makes tracks.</summary>
public sealed record AELayerDetail(string layername, int width, int height)
{
    /// <summary>Until this time the layer is hidden, and an animation on it does not begin.</summary>
    public float starttime { get; init; }

    /// <summary>Where the layer's own <see cref="baseanchorposition"/> lies.</summary>
    public Vector2 baseposition { get; init; }

    public Vector2[] position { get; init; } = [];

    /// <summary>The point around which the layer turns and grows; by default its middle.</summary>
    public Vector2 baseanchorposition { get; init; } = new(width / 2f, height / 2f);

    public Vector2[] anchorposition { get; init; } = [];

    /// <summary>In percent.</summary>
    public Vector2 basescale { get; init; } = new(100);

    public Vector2[] scale { get; init; } = [];

    /// <summary>In degrees clockwise.</summary>
    public float baserotation { get; init; }

    public float[] rotation { get; init; } = [];

    /// <summary>Opacity in percent.</summary>
    public float basealpha { get; init; } = 100;

    public float[] alpha { get; init; } = [];
}
