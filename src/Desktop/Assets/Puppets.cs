using System.Numerics;
using Morvesk.Content.Art;
using Morvesk.Content.Art.Beasts;
using Morvesk.Content.Art.Puppets;

namespace Morvesk.Desktop;

/// <summary>Hands painted figures to the stage, where y runs up and angles anticlockwise.</summary>
static class Puppets
{
    /// <summary>Pixels per unit of the figure: enough for the home screen in a large window, for a close-up and for a board in one.</summary>
    const float Density = 2, CloseUpDensity = 1, BoardDensity = 0.5f;

    /// <summary>At its largest a beast fills the width of the screen.</summary>
    const float BeastDensity = 1.3f;

    /// <param name="asset">The asset's name. It says where the figure is seen, and so decides its size and proportions.</param>
    public static PuppetSheet Bake(PuppetLook look, string asset)
    {
        var proportions = Artwork.IsForBoard(asset) ? Proportions.Stocky : Artwork.IsSmallSoldier(asset) ? Proportions.LargeHead : Proportions.Adult;
        var isSmall = proportions != Proportions.Adult;
        var atlas = PuppetAtlas.Bake(look, isSmall ? BoardDensity : Artwork.IsForCloseUp(asset) ? CloseUpDensity : Density, proportions, hasDarkRim: isSmall);
        return new(new(atlas.Pixels), [.. atlas.Parts.Select(part => ToPart(part, atlas.Scale))], Enum.GetValues<Stance>().ToDictionary(
            stance => stance.ToString(),
            stance => ToPose(Poses.Of(look, stance), atlas.Parts, depth => PuppetBuilder.GetSinkDepth(look, stance, depth, proportions))))
        {
            Weapon = look.Role == Role.Engineer ? nameof(Bone.Engine) : look.Weapon.ToString(),
        };
    }

    /// <summary>A beast has no stances: the code that shows it turns its joints.</summary>
    public static PuppetSheet? BakeBeast(string name)
    {
        using var beast = Menagerie.Find(name);
        if (beast is null)
            return null;
        var atlas = PuppetAtlas.Bake(beast, BeastDensity);
        return new(new(atlas.Pixels), [.. atlas.Parts.Select(part => ToPart(part, atlas.Scale))], new Dictionary<string, PuppetPose>());
    }

    static Morvesk.PuppetPart ToPart(PuppetSprite part, float density)
    {
        var (source, size) = (part.Source, new Vector2(part.Source.Width, part.Source.Height) / density);
        return new(part.Bone.ToString(), part.Parent, new(part.Pivot.X, -part.Pivot.Y), part.KeepsAngle, part.Layer,
            new(source.Left, source.Top, source.Width, source.Height), new(part.Offset.X, -part.Offset.Y - size.Y, size.X, size.Y));
    }

    static PuppetPose ToPose(Pose pose, IReadOnlyList<PuppetSprite> parts, Func<float, float> getSinkDepth) =>
        new([.. parts.Select(part => -pose[part.Bone])], new(pose.Shift.X, -getSinkDepth(pose.Shift.Y)));
}
