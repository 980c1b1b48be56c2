using System.Numerics;
using Morvesk.Platform;

namespace Morvesk.Desktop;

/// <summary>The theatre painted around the canvas, in windows that are wider or taller than the canvas can grow.</summary>
sealed class Letterbox : Component
{
    /// <summary>While a window is resized it must not be repainted for every pixel, so it is painted a little too large.</summary>
    const float Step = 80;

    readonly Image left, right, top, bottom;
    Vector2 painted;

    public Letterbox(Stage stage) : base(stage.Surround)
    {
        (left, right) = (CreateSide("window-left"), CreateSide("window-right"));
        (top, bottom) = (CreateSide("window-top"), CreateSide("window-bottom"));
    }

    protected override void OnLateUpdate()
    {
        var (window, canvas) = (Node.Size, Stage.Window.Canvas.Size);
        var free = Vector2.Max(window - canvas, Vector2.Zero) / 2;
        var needed = new Vector2(MathF.Ceiling(free.X / Step), MathF.Ceiling(free.Y / Step)) * Step;
        Place(left, needed.X, window.Y, new(-(canvas.X + needed.X) / 2, 0));
        Place(right, needed.X, window.Y, new((canvas.X + needed.X) / 2, 0));
        Place(top, window.X, needed.Y, new(0, (canvas.Y + needed.Y) / 2));
        Place(bottom, window.X, needed.Y, new(0, -(canvas.Y + needed.Y) / 2));
        if (needed == painted)
            return;
        painted = needed;
        foreach (var side in (Image[])[left, right, top, bottom])
        {
            if (side.Node.Active)
                side.Load("", $"{side.Node.Name}@{side.Node.Size.X:0}x{side.Node.Size.Y:0}");
        }
    }

    Image CreateSide(string name) => new(new Node(name, Node)) { TakesInput = false };

    static void Place(Image side, float width, float height, Vector2 middle)
    {
        (side.Node.Size, side.Node.Position) = (new(width, height), middle);
        side.Node.Active = width >= 1 && height >= 1;
    }
}
