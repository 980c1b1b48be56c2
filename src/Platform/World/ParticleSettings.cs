using System.Numerics;

namespace Morvesk.Platform;

/// <summary>
/// How <see cref="Particles"/> look and fly. Pairs are ranges from which each particle takes a random value; lengths and speeds are in
/// units of their node.
/// </summary>
public sealed record ParticleSettings
{
    /// <summary>Null for plain squares.</summary>
    public Sprite? Sprite { get; init; }

    /// <summary>Whether they add light to what is behind them.</summary>
    public bool IsAdditive { get; init; }

    public int Count { get; init; } = 12;

    /// <summary>Seconds over which they appear, one after another. 0 = all at once.</summary>
    public float Duration { get; init; }

    /// <summary>Size of the area around the point of the burst in which they appear.</summary>
    public Vector2 Area { get; init; }

    /// <summary>Lifetime in seconds.</summary>
    public (float From, float To) Life { get; init; } = (0.4f, 0.8f);

    /// <summary>In degrees anticlockwise; 0 flies right, 90 up.</summary>
    public (float From, float To) Direction { get; init; } = (0, 360);

    public (float From, float To) Speed { get; init; }

    /// <summary>How quickly the air slows them, as an exponential rate per second: 3 stops them soon.</summary>
    public float Drag { get; init; }

    /// <summary>What is added to their speed per second, such as gravity or wind.</summary>
    public Vector2 Acceleration { get; init; }

    /// <summary>The angle at which they appear, in degrees anticlockwise.</summary>
    public (float From, float To) Angle { get; init; }

    /// <summary>Degrees per second.</summary>
    public (float From, float To) Spin { get; init; }

    /// <summary>Whether they point in the direction in which they fly.</summary>
    public bool AlignsToVelocity { get; init; }

    /// <summary>Widths at equal intervals of their life.</summary>
    public float[] Sizes { get; init; } = [12, 0];

    /// <summary>The range of a random factor for the size of each.</summary>
    public (float From, float To) Scale { get; init; } = (1, 1);

    /// <summary>Colours at equal intervals of their life.</summary>
    public Color[] Colors { get; init; } = [Color.White];

    /// <summary>Whether they stay behind when their node moves on.</summary>
    public bool IsTrail { get; init; }
}
