using SkiaSharp;

namespace Morvesk.Content.Art.Puppets;

/// <summary>One piece of a puppet, painted around its pivot and hung on its parent.</summary>
public sealed class PuppetPart(Bone bone, PuppetPart? parent, SKPoint pivot, int layer, bool keepsAngle, SKPicture picture) : IDisposable
{
    public Bone Bone => bone;

    public PuppetPart? Parent => parent;

    /// <summary>The joint on which it turns, relative to the parent's pivot.</summary>
    public SKPoint Pivot => pivot;

    /// <summary>Whether it keeps its own angle whatever the parent does.</summary>
    public bool KeepsAngle => keepsAngle;

    public int Layer => layer;

    /// <summary>The painted area, relative to the pivot.</summary>
    public SKRect Bounds => picture.CullRect;

    public SKMatrix World { get; private set; }

    /// <summary>Poses only this part. Its parent must have been posed before.</summary>
    internal void UpdateWorldMatrix(Pose pose)
    {
        var start = parent?.World ?? SKMatrix.CreateTranslation(pose.Shift.X, pose.Shift.Y);
        var hinge = start.MapPoint(pivot);
        var turn = SKMatrix.CreateRotationDegrees(pose[bone]);
        World = keepsAngle
            ? SKMatrix.CreateTranslation(hinge.X, hinge.Y).PreConcat(turn)
            : start.PreConcat(SKMatrix.CreateTranslation(pivot.X, pivot.Y)).PreConcat(turn);
    }

    internal void DrawAtOrigin(SKCanvas canvas) => canvas.DrawPicture(picture);

    public void Dispose() => picture.Dispose();
}
