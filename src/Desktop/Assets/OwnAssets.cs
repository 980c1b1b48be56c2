using Morvesk.Content.Art;
using Morvesk.Content.Art.Effects;
using Morvesk.Content.Sound;
using Morvesk.Platform;

namespace Morvesk.Desktop;

/// <summary>The game's pictures, sounds and effects, made by code when they are first wanted. What was made stays on the disk.</summary>
sealed class OwnAssets(Artwork artwork, PictureCache pictures, SoundCache sounds) : IAssetSource
{
    public object? Load(string bundle, string name, Type type)
    {
        if (type == typeof(ICueSheet))
            return new CueSheet(name, sounds);
        if (type == typeof(PuppetSheet))
            return artwork.FindPuppet(name) is { } look ? Puppets.Bake(look, name) with { Portrait = PortraitOf(name) } : Puppets.BakeBeast(name);
        if (type == typeof(string))
            return bundle.StartsWith("particledirector-bundle") && EffectList.Find(name) is { } effect ? Json.Write(effect) : null;
        if (type == typeof(IMovieData))
            return FormationMovie.Find(name);
        if (type != typeof(Sprite))
            return null;
        var painting = bundle.Length == 0 ? Content.Art.Kit.Find(name) : artwork.Find(bundle, name);
        return painting is null ? null : new Sprite(new Picture(pictures.Get(bundle, name, painting)))
        {
            Border = new(painting.Slice.Left, painting.Slice.Top, painting.Slice.Right, painting.Slice.Bottom),
        };
    }

    PuppetPortrait? PortraitOf(string name) => artwork.FindPortrait(name) is var (stance, x, feet, scale)
        ? new(stance.ToString(), new(x - 150, 200 - feet), scale)
        : null;
}
