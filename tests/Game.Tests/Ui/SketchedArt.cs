using Morvesk.Content.Art;
using Morvesk.Content.Art.Beasts;
using Morvesk.Content.Art.Effects;

namespace Morvesk.Tests;

/// <summary>All pictures of the game in their sizes, but without paint: quick, and a wrong name still fails the test.</summary>
sealed class SketchedArt(DATAPOOL data) : IAssetSource
{
    readonly Artwork artwork = new(data);

    /// <summary>So a test runs the same way every time.</summary>
    public bool IsInstant => true;

    public object? Load(string bundle, string name, Type type)
    {
        if (type == typeof(ICueSheet))
            return new SilentCueSheet();
        if (type == typeof(IMovieData))
            return FormationMovie.Find(name);
        if (type == typeof(string))
            return EffectList.Find(name) is { } effect ? Json.Write(effect) : null;
        if (type == typeof(PuppetSheet) && name.StartsWith("beast-") && Menagerie.Find(name) is null)
            throw new KeyNotFoundException($"There is no beast named {name}.");
        if (type != typeof(Sprite) || name.EndsWith("_mask"))
            return null;
        var painting = bundle.Length > 0 ? artwork.FindOrPlaceholder(bundle, name) : PictureKit.Find(name)
            ?? throw new KeyNotFoundException($"The kit has no picture named {name}.");
        return painting is null ? null : new Sprite(Picture.Paint(1, 1, static _ => { }), new(0, 0, painting.Width, painting.Height));
    }

    sealed class SilentCueSheet : ICueSheet
    {
        public AudioClip? Find(Cue cue) => null;
    }
}
