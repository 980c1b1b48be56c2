using System.Numerics;

namespace Morvesk;

/// <summary>
/// A jointed figure as an asset: all its parts in one picture. Its feet stand at the origin, it is about 400 units high and faces right.
/// </summary>
/// <param name="Parts">Each part comes after the one on which it hangs.</param>
/// <param name="Stances">
/// Its poses by name: "Idle", "Charge", "Combat", "Skill", "Damage", "Death", and between them "Stride", "WindUp" and "Follow".
/// </param>
public sealed record PuppetSheet(Picture Picture, PuppetPart[] Parts, IReadOnlyDictionary<string, PuppetPose> Stances) : IHasPicture
{
    /// <summary>Its kind of weapon, such as "Spear" or "Bow"; "Engine" for the crew of one.</summary>
    public string Weapon { get; init; } = "";

    /// <summary>How it stands on its card; null without a card.</summary>
    public PuppetPlacement? CardPlacement { get; init; }

    public bool HasHorse { get; } = Parts.Any(static part => part.Joint == "Horse");

    /// <summary>The parts from back to front.</summary>
    public int[] DrawOrder { get; } = [.. Enumerable.Range(0, Parts.Length).OrderBy(part => Parts[part].Layer)];

    /// <summary>The corners of what is visible of each part, relative to its joint, with their points in the picture.</summary>
    public (Vector3 Position, Vector2 Texture)[][] Shapes { get; } = [.. Parts.Select(part => GetShape(part, Picture))];

    static (Vector3, Vector2)[] GetShape(PuppetPart part, Picture picture)
    {
        var (area, source) = (part.Area, part.Source);
        var (unit, pictureSize) = (area.Size / source.Size, new Vector2(picture.Width, picture.Height));
        return [.. Silhouette.Of(picture, source).Select(corner =>
            (new Vector3(area.Left + corner.X * unit.X, area.Top - corner.Y * unit.Y, 0), (source.Min + corner) / pictureSize))];
    }
}

/// <param name="Joint">Such as "Torso" or "NearArm".</param>
/// <param name="Parent">The part that it hangs on, or −1.</param>
/// <param name="Pivot">Its joint, relative to the parent's joint.</param>
/// <param name="KeepsAngle">Whether it keeps its own angle whatever the parent does, as a weapon does.</param>
/// <param name="Layer">Higher ones lie in front.</param>
/// <param name="Source">In pixels of the picture; empty for a bare joint.</param>
/// <param name="Area">The area that it covers, relative to its joint.</param>
public sealed record PuppetPart(string Joint, int Parent, Vector2 Pivot, bool KeepsAngle, int Layer, Rect Source, Rect Area);

/// <param name="Feet">Place of the feet on a card of 300 × 400, from its middle.</param>
public sealed record PuppetPlacement(string Stance, Vector2 Feet, float Scale);

/// <param name="Angles">For every part, in degrees anticlockwise.</param>
/// <param name="Shift">Moves the whole figure.</param>
public sealed record PuppetPose(float[] Angles, Vector2 Shift);
