using System.Numerics;

namespace Morvesk.Platform;

/// <summary>The projection of a part of the picture.</summary>
/// <param name="Matrix">From the stage to x and y in −1 to 1, which are the edges of <see cref="Stage.Surround"/>, and depth in 0 to 1.</param>
public readonly record struct View(Matrix4x4 Matrix)
{
    /// <summary>The canvas has no perspective: rotated pictures get narrower, and nothing is ever too near or too far to be drawn.</summary>
    public static View Orthographic(Vector2 size) => new(new Matrix4x4(
        2 / size.X, 0, 0, 0,
        0, 2 / size.Y, 0, 0,
        0, 0, 0, 0,
        0, 0, 0.5f, 1));
}
