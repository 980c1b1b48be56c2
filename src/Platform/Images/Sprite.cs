using System.Numerics;

namespace Morvesk.Platform;

/// <summary>A part of a picture.</summary>
/// <param name="Source">In pixels from the upper left corner. A negative size mirrors.</param>
public sealed record Sprite(Picture Picture, Rect Source) : IHasPicture
{
    public Sprite(Picture picture) : this(picture, new(0, 0, picture.Width, picture.Height)) { }

    /// <summary>Pixels along each side that don't stretch. Sides are those seen on the screen, after mirroring.</summary>
    public Border Border { get; init; }

    /// <summary>Pixels per unit of the canvas.</summary>
    public float Density { get; init; } = 1;

    /// <summary>Unstretched size in units of the canvas.</summary>
    public Vector2 Size => Vector2.Abs(Source.Size) / Density;

    public Sprite Mirrored => this with
    {
        Source = new(Source.Max.X, Source.Y, -Source.Width, Source.Height),
        Border = Border with { Left = Border.Right, Right = Border.Left },
    };
}

public readonly record struct Border(float Left, float Top, float Right, float Bottom)
{
    public Border(float all) : this(all, all, all, all) { }

    public bool IsNone => this == default;
}
