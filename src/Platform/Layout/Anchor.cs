using System.Numerics;

namespace Morvesk.Platform;

/// <summary>The part of its parent that a node is tied to, in fractions from the lower left. Where the ends differ, the node stretches.</summary>
public readonly record struct Anchor(Vector2 Min, Vector2 Max)
{
    public static readonly Anchor Middle = At(0.5f, 0.5f);
    public static readonly Anchor Top = At(0.5f, 1);
    public static readonly Anchor Bottom = At(0.5f, 0);
    public static readonly Anchor Left = At(0, 0.5f);
    public static readonly Anchor Right = At(1, 0.5f);
    public static readonly Anchor TopLeft = At(0, 1);
    public static readonly Anchor TopRight = At(1, 1);
    public static readonly Anchor BottomLeft = At(0, 0);
    public static readonly Anchor BottomRight = At(1, 0);

    /// <summary>Grows with its parent in both directions.</summary>
    public static readonly Anchor StretchAll = new(Vector2.Zero, Vector2.One);

    /// <summary>As wide as its parent.</summary>
    public static readonly Anchor StretchTop = new(new(0, 1), Vector2.One);
    public static readonly Anchor StretchBottom = new(Vector2.Zero, new(1, 0));

    /// <summary>As tall as its parent.</summary>
    public static readonly Anchor StretchLeft = new(Vector2.Zero, new(0, 1));
    public static readonly Anchor StretchRight = new(new(1, 0), Vector2.One);

    public static Anchor At(float x, float y) => new(new(x, y), new(x, y));
}
