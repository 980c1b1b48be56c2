using System.Numerics;

namespace Morvesk.Platform;

/// <summary>
/// How the canvas fits into the window. It is 640 × 1136 units or larger on one side, never cut and never stretched; the space left
/// over in a very wide or tall window belongs to <see cref="Stage.Surround"/>.
/// </summary>
public sealed class WindowArea
{
    public static readonly Vector2 SmallestCanvas = new(640, 1136);
    public static readonly Vector2 LargestCanvas = new(852, 1386);

    readonly Node canvas;
    readonly Node surround;

    internal WindowArea(Node canvas, Node surround)
    {
        (this.canvas, this.surround) = (canvas, surround);
        Resize(SmallestCanvas);
    }

    public Vector2 Pixels { get; private set; }

    /// <summary>While this is true, nothing is drawn, but everything else goes on.</summary>
    public bool IsMinimised { get; set; }

    /// <summary>Window pixels per unit of the canvas.</summary>
    public float Scale { get; private set; }

    /// <summary>
    /// Height in pixels at which the picture is drawn before it is stretched over the window: fewer pixels help a slow machine. 0, or more
    /// than the window has, draws at the window's own size.
    /// </summary>
    public int PictureHeight { get; set; }

    /// <summary>Size of the drawn picture in pixels.</summary>
    public Vector2 Picture => PictureHeight <= 0 || PictureHeight >= Pixels.Y
        ? Pixels
        : new(MathF.Round(Pixels.X * PictureHeight / Pixels.Y), PictureHeight);

    /// <summary>Pixels of the drawn picture per unit.</summary>
    public float PictureScale => Scale * Picture.Y / Pixels.Y;

    /// <summary>The canvas in units, with the origin in its middle.</summary>
    public Rect Canvas => Rect.Around(canvas.Size);

    public void Resize(Vector2 pixels)
    {
        // A minimised window has no size; the canvas keeps the one it had.
        if (pixels.X < 1 || pixels.Y < 1)
            return;
        Pixels = pixels;
        Scale = Math.Min(pixels.X / SmallestCanvas.X, pixels.Y / SmallestCanvas.Y);
        surround.Size = pixels / Scale;
        canvas.Size = Vector2.Min(surround.Size, LargestCanvas);
    }

    /// <summary>Converts window pixels, counted from the lower left corner, to units of the canvas.</summary>
    public Vector2 ToCanvas(Vector2 pixel) => (pixel - Pixels / 2) / Scale;

    public Vector2 ToPixels(Vector2 point) => point * Scale + Pixels / 2;

    /// <summary>Converts units of the canvas to pixels of the drawn picture, counted from its lower left corner.</summary>
    public Vector2 ToPicture(Vector2 point) => ToPixels(point) * (Picture / Pixels);

    internal void Follow(IReadOnlyList<Input> inputs)
    {
        // By index: an enumerator of the interface would allocate memory in every frame with a moving mouse.
        for (var i = 0; i < inputs.Count; i++)
        {
            if (inputs[i].Kind == InputKind.Resized)
                Resize(inputs[i].Position);
        }
    }
}
