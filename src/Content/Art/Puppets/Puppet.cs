using Morvesk.Content.Art.Basics;
using SkiaSharp;

namespace Morvesk.Content.Art.Puppets;

/// <summary>
/// A jointed figure. Every part is recorded once as a picture around its own pivot; a pose only turns the parts.
/// Feet stand at the origin, the head ends about 400 above; the figure faces right. The game's window animates a <see cref="PuppetAtlas"/>.
/// </summary>
public sealed class Puppet : IDisposable
{
    readonly List<PuppetPart> parts = [];
    PuppetPart[]? partsByLayer;

    /// <summary>Parents come before their children.</summary>
    public IReadOnlyList<PuppetPart> Parts => parts;

    /// <summary>Adds a part that hangs on its parent, but may keep its own angle whatever the parent does.</summary>
    public PuppetPart Add(Bone bone, PuppetPart? parent, float x, float y, int layer, Action<SKCanvas> paint, bool keepsAngle = false)
    {
        using var recorder = new SKPictureRecorder();
        paint(recorder.BeginRecording(new SKRect(-700, -700, 700, 700), useRTree: true)); // the tree trims the bounds to what is drawn
        var part = new PuppetPart(bone, parent, new SKPoint(x, y), layer, keepsAngle, recorder.EndRecording());
        parts.Add(part);
        partsByLayer = null;
        return part;
    }

    public PuppetPart GetPart(Bone bone) => parts.Find(part => part.Bone == bone) ?? throw new ArgumentException($"No part on {bone}");

    public void Draw(SKCanvas canvas, Pose pose)
    {
        foreach (var part in parts) part.UpdateWorldMatrix(pose); // parents always come before their children
        partsByLayer ??= [.. parts.OrderBy(part => part.Layer)];
        foreach (var part in partsByLayer)
        {
            canvas.Save();
            canvas.Concat(part.World);
            part.DrawAtOrigin(canvas);
            canvas.Restore();
        }
    }

    /// <summary>Draws the figure with its soft shadow on the screen behind it.</summary>
    public void DrawWithShadow(SKCanvas canvas, Pose pose)
    {
        using var shadow = SKImageFilter.CreateDropShadow(-7, 9, 7, 7, Palette.Lacquer.Fade(0.6f));
        using var paint = new SKPaint { ImageFilter = shadow };
        canvas.SaveLayer(GetBoundsWithShadow(pose), paint); // without bounds the blur runs over the whole canvas
        Draw(canvas, pose);
        canvas.Restore();
    }

    /// <summary>The box around the figure in this pose, with room for a shadow.</summary>
    public SKRect GetBoundsWithShadow(Pose pose)
    {
        const float shadowMargin = 30;
        var box = SKRect.Empty;
        foreach (var part in parts)
        {
            part.UpdateWorldMatrix(pose);
            box.Union(part.World.MapRect(part.Bounds));
        }
        box.Inflate(shadowMargin, shadowMargin);
        return box;
    }

    public void Dispose()
    {
        foreach (var part in parts) part.Dispose();
    }
}
