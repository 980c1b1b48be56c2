using System.Numerics;
using Microsoft.Xna.Framework.Graphics;
using Morvesk.Platform;

namespace Morvesk.Desktop;

/// <summary>Uploads pictures when they are first drawn and whenever their pixels have changed.</summary>
sealed class Textures(GraphicsDevice device) : IUploader, IDisposable
{
    /// <summary>The most pixels of a picture per pixel of the screen. With more, some would be skipped, and fine lines would break up.</summary>
    const float MaxTexelsPerPixel = 2;

    /// <summary>Pictures up to this size are never halved: letters are painted in the size in which they are seen, and only shrink while they move.</summary>
    const int MaxLetterSize = 40;

    /// <summary>Freeing the pixels of smaller pictures isn't worth the trouble.</summary>
    const int MinSizeToFree = 100;

    readonly List<TextureAtlas> atlases = [new(device)];

    public void Upload(Picture picture)
    {
        Refresh(picture);
        ReleasePixels(picture);
    }

    /// <param name="current">The texture in use. A plain colour can be drawn without changing it.</param>
    /// <param name="texelsPerPixel">Pixels of the picture per pixel of the screen.</param>
    public TextureRegion GetOrUpload(Picture? picture, Texture2D? current, float texelsPerPixel = 1)
    {
        if (picture is null or { IsGone: true })
            return GetWhitePixel(current);
        for (; texelsPerPixel > MaxTexelsPerPixel && Math.Min(picture.Width, picture.Height) > MaxLetterSize; texelsPerPixel /= 2)
        {
            var half = picture.Half;
            ReleasePixels(picture);
            picture = half;
        }
        var region = Refresh(picture).Region;
        ReleasePixels(picture);
        return region;
    }

    public void Dispose() => atlases.ForEach(atlas => atlas.Dispose());

    /// <summary>Frees pixels that the texture holds too. Pictures that change keep theirs, or they would be read back every time.</summary>
    static void ReleasePixels(Picture picture)
    {
        if (picture is not { HasPixels: true, Version: 0, Texture: not null } || Math.Min(picture.Width, picture.Height) < MinSizeToFree)
            return;
        // Its half-size copy may still be asked for, and reading pixels back would cause a stutter.
        picture.PrepareHalf();
        picture.ReleasePixels();
    }

    Upload Refresh(Picture picture)
    {
        var upload = picture.Texture as Upload;
        if (upload is null)
            picture.Texture = upload = Allocate(picture);
        upload.Refresh(picture);
        return upload;
    }

    /// <summary>A method of its own, since its closure would be garbage for every picture drawn.</summary>
    TextureRegion GetWhitePixel(Texture2D? current) =>
        TextureAtlas.GetWhitePixel(atlases.Find(atlas => atlas.Texture == current)?.Texture ?? atlases[0].Texture);

    Upload Allocate(Picture picture)
    {
        if (!TextureAtlas.CanHold(picture))
            return new(new(TextureFactory.Make(device, picture.Width, picture.Height), Vector2.Zero, Vector2.One), null, default);

        // Some waste costs less than another atlas.
        if ((TryReserve(allowWaste: false) ?? TryReserve(allowWaste: true)) is { } found)
        {
            DropEmptyAtlases();
            return found;
        }
        atlases.Add(new(device));
        return Allocate(picture);

        Upload? TryReserve(bool allowWaste)
        {
            foreach (var atlas in atlases)
            {
                if (atlas.Reserve(picture.Width, picture.Height, allowWaste) is not { } area)
                    continue;
                var size = new Vector2(atlas.Texture.Width, atlas.Texture.Height);
                var region = new TextureRegion(atlas.Texture, new Vector2(area.X, area.Y) / size, new Vector2(area.Width, area.Height) / size);
                return new(region, atlas, area);
            }
            return null;
        }
    }

    /// <summary>Frees the empty atlases, except for the first one, which serves for plain colours.</summary>
    void DropEmptyAtlases()
    {
        for (var i = atlases.Count - 1; i > 0; i--)
        {
            if (!atlases[i].IsEmpty)
                continue;
            atlases[i].Dispose();
            atlases.RemoveAt(i);
        }
    }
}
