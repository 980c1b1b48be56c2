using System.Numerics;

namespace Morvesk.Platform;

/// <summary>
/// How the canvas fits into the window. It is 640 × 1136 units or larger on one side, never cut and never stretched; the space left
/// over in a very wide or tall window belongs to <see cref="Stage.Surround"/>.
/// </summary>
public sealed class WindowArea
{
    public static readonly Vector2 MinCanvasSize = new(640, 1136);
    public static readonly Vector2 MaxCanvasSize = new(852, 1386);

    readonly Node canvas;
    readonly Node surround;

    internal WindowArea(Node canvas, Node surround)
    {
        (this.canvas, this.surround) = (canvas, surround);
        Resize(MinCanvasSize);
    }

    public Vector2 PixelSize { get; private set; }

    /// <summary>While this is true, nothing is drawn, but everything else goes on.</summary>
    public bool IsMinimised { get; set; }

    /// <summary>Window pixels per unit of the canvas.</summary>
    public float Scale { get; private set; }

    /// <summary>
    /// Height in pixels at which the picture is drawn before it is stretched over the window: fewer pixels help a slow machine. 0, or more
    /// than the window has, draws at the window's own size.
    /// </summary>
    public int MaxPictureHeight { get; set; }

    /// <summary>Size of the drawn picture in pixels.</summary>
    public Vector2 PictureSize => MaxPictureHeight <= 0 || MaxPictureHeight >= PixelSize.Y
        ? PixelSize
        : new(MathF.Round(PixelSize.X * MaxPictureHeight / PixelSize.Y), MaxPictureHeight);

    /// <summary>Pixels of the drawn picture per unit.</summary>
    public float PictureScale => Scale * PictureSize.Y / PixelSize.Y;

    /// <summary>The canvas in units, with the origin in its middle.</summary>
    public Rect Canvas => Rect.Centered(canvas.Size);

    public void Resize(Vector2 pixels)
    {
        // A minimised window has no size; the canvas keeps the one it had.
        if (pixels.X < 1 || pixels.Y < 1)
            return;
        PixelSize = pixels;
        Scale = Math.Min(pixels.X / MinCanvasSize.X, pixels.Y / MinCanvasSize.Y);
        surround.Size = pixels / Scale;
        canvas.Size = Vector2.Min(surround.Size, MaxCanvasSize);
    }

    /// <summary>Converts window pixels, counted from the lower left corner, to units of the canvas.</summary>
    public Vector2 ToCanvas(Vector2 pixel) => (pixel - PixelSize / 2) / Scale;

    public Vector2 ToPixels(Vector2 point) => point * Scale + PixelSize / 2;

    /// <summary>Converts units of the canvas to pixels of the drawn picture, counted from its lower left corner.</summary>
    public Vector2 ToPicture(Vector2 point) => ToPixels(point) * (PictureSize / PixelSize);

    internal void HandleResize(IReadOnlyList<Input> inputs)
    {
        // By index: an enumerator of the interface would allocate memory in every frame with a moving mouse.
        for (var i = 0; i < inputs.Count; i++)
        {
            if (inputs[i].Kind == InputKind.Resized)
                Resize(inputs[i].Position);
        }
    }
}
