using SkiaSharp;

namespace Morvesk.Content.Art.Puppets;

/// <summary>
/// One attitude of a puppet: an angle for each joint (degrees clockwise on the screen, the figure faces right)
/// and a shift of the whole body. Animations interpolate between two poses.
/// </summary>
public sealed class Pose
{
    readonly float[] angles = new float[Enum.GetValues<Bone>().Length];

    public SKPoint Shift { get; init; }

    public float this[Bone bone]
    {
        get => angles[(int)bone];
        init => angles[(int)bone] = value;
    }

    /// <summary>The same pose with other angles for some joints; used to fit one action to several weapons.</summary>
    public Pose With(SKPoint? shift = null, params ReadOnlySpan<(Bone Bone, float Angle)> changes)
    {
        var changed = new Pose { Shift = shift ?? Shift };
        angles.CopyTo(changed.angles, 0);
        foreach (var (bone, angle) in changes) changed.angles[(int)bone] = angle;
        return changed;
    }
}
