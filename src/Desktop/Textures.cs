using System.Numerics;
using Microsoft.Xna.Framework.Graphics;
using Morvesk.Platform;

namespace Morvesk.Desktop;

/// <summary>Uploads pictures when they are first drawn and whenever their pixels have changed.</summary>
sealed class Textures(GraphicsDevice device) : IUploader, IDisposable
{
    /// <summary>The most pixels of a picture per pixel of the screen. With more, some would be skipped, and fine lines would break up.</summary>
    const float MostDense = 2;

    /// <summary>Pictures up to this size are never halved: letters are painted in the size in which they are seen, and only shrink while they move.</summary>
    const int LargestLetter = 40;

    /// <summary>Freeing the pixels of smaller pictures isn't worth the trouble.</summary>
    const int SmallestBurden = 100;

    readonly List<Page> pages = [new(device)];

    public void Upload(Picture picture)
    {
        Refresh(picture);
        LetPixelsGo(picture);
    }

    /// <param name="current">The texture in use. A plain colour can be drawn without changing it.</param>
    /// <param name="density">Pixels of the picture per pixel of the screen.</param>
    public Spot Of(Picture? picture, Texture2D? current, float density = 1)
    {
        if (picture is null or { IsGone: true })
            return PlainColour(current);
        for (; density > MostDense && Math.Min(picture.Width, picture.Height) > LargestLetter; density /= 2)
        {
            var half = picture.Half;
            LetPixelsGo(picture);
            picture = half;
        }
        var spot = Refresh(picture).Spot;
        LetPixelsGo(picture);
        return spot;
    }

    public void Dispose() => pages.ForEach(page => page.Dispose());

    /// <summary>Frees pixels that the texture holds too. Pictures that change keep theirs, or they would be read back every time.</summary>
    static void LetPixelsGo(Picture picture)
    {
        if (picture is not { HasPixels: true, Version: 0, Texture: not null } || Math.Min(picture.Width, picture.Height) < SmallestBurden)
            return;
        // Its half-size copy may still be asked for, and reading pixels back would cause a stutter.
        picture.PrepareHalf();
        picture.LetPixelsGo();
    }

    Upload Refresh(Picture picture)
    {
        var upload = picture.Texture as Upload;
        if (upload is null)
            picture.Texture = upload = Place(picture);
        upload.Refresh(picture);
        return upload;
    }

    /// <summary>A method of its own, since its closure would be garbage for every picture drawn.</summary>
    Spot PlainColour(Texture2D? current) =>
        Page.PlainColour(pages.Find(page => page.Texture == current)?.Texture ?? pages[0].Texture);

    Upload Place(Picture picture)
    {
        if (!Page.Takes(picture))
            return new(new(WindowTexture.Make(device, picture.Width, picture.Height), Vector2.Zero, Vector2.One), null, default);

        // Some waste costs less than another page.
        if ((Find(canWaste: false) ?? Find(canWaste: true)) is { } found)
        {
            DropEmptyPages();
            return found;
        }
        pages.Add(new(device));
        return Place(picture);

        Upload? Find(bool canWaste)
        {
            foreach (var page in pages)
            {
                if (page.Reserve(picture.Width, picture.Height, canWaste) is not { } place)
                    continue;
                var size = new Vector2(page.Texture.Width, page.Texture.Height);
                var spot = new Spot(page.Texture, new Vector2(place.X, place.Y) / size, new Vector2(place.Width, place.Height) / size);
                return new(spot, page, place);
            }
            return null;
        }
    }

    /// <summary>Frees the empty pages, except for the first one, which serves for plain colours.</summary>
    void DropEmptyPages()
    {
        for (var i = pages.Count - 1; i > 0; i--)
        {
            if (!pages[i].IsEmpty)
                continue;
            pages[i].Dispose();
            pages.RemoveAt(i);
        }
    }
}
