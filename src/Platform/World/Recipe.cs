using System.Numerics;

namespace Morvesk.Platform;

/// <summary>
/// How <see cref="Particles"/> look and fly. Pairs are the ends of a range from which each takes its own value; lengths and speeds count
/// in units of their node.
/// </summary>
public sealed record Recipe
{
    /// <summary>Plain squares without one.</summary>
    public Sprite? Sprite { get; init; }

    /// <summary>Whether they shine.</summary>
    public bool IsAdditive { get; init; }

    public int Count { get; init; } = 12;

    /// <summary>Seconds within which they appear, one after another. 0 is a bang.</summary>
    public float Duration { get; init; }

    /// <summary>Around the point of the burst, where they appear.</summary>
    public Vector2 Area { get; init; }

    /// <summary>In seconds.</summary>
    public (float From, float To) Life { get; init; } = (0.4f, 0.8f);

    /// <summary>In degrees to the left; 0 flies right, 90 up.</summary>
    public (float From, float To) Direction { get; init; } = (0, 360);

    public (float From, float To) Speed { get; init; }

    /// <summary>The share of the speed that the air takes in a second, or more: 3 stops them soon.</summary>
    public float Drag { get; init; }

    /// <summary>What it adds to the speed in a second: gravity, wind.</summary>
    public Vector2 Pull { get; init; }

    /// <summary>The angle at which they appear, in degrees to the left.</summary>
    public (float From, float To) Angle { get; init; }

    /// <summary>Degrees in a second.</summary>
    public (float From, float To) Spin { get; init; }

    /// <summary>Whether they point where they fly.</summary>
    public bool IsAimed { get; init; }

    /// <summary>Widths at even steps of their life.</summary>
    public float[] Sizes { get; init; } = [12, 0];

    /// <summary>By which each is larger or smaller than others.</summary>
    public (float From, float To) Scale { get; init; } = (1, 1);

    /// <summary>Colours at even steps of their life.</summary>
    public Color[] Colors { get; init; } = [Color.White];

    /// <summary>Whether they stay behind when their node moves on.</summary>
    public bool IsTrail { get; init; }
}
