using Morvesk.Content.Art;
using Morvesk.Content.Art.Basics;
using SkiaSharp;

namespace Morvesk.Desktop;

/// <summary>
/// Keeps painted pictures as files, so that each is painted once. Another build of the painters makes its own and removes the older
/// ones; so does another font, since the characters of a missing one are missing in the pictures too. Without room on the disk
/// everything is still seen, only later.
/// </summary>
sealed class PictureCache
{
    const string Prefix = "pictures-";
    static readonly string Build =
        $"{Prefix}{typeof(Painting).Module.ModuleVersionId.ToString("N")[..12]}-{Uri.EscapeDataString(Lettering.Family)}";
    static readonly SKPngEncoderOptions Quick = new(SKPngEncoderFilterFlags.Sub, 1);

    readonly string folder;

    public PictureCache(string folder)
    {
        this.folder = Path.Combine(folder, Build);
        Quietly(() =>
        {
            if (Directory.Exists(this.folder))
                return;
            Directory.CreateDirectory(this.folder);
            foreach (var older in Directory.GetDirectories(folder, Prefix + "*").Where(path => path != this.folder))
                Directory.Delete(older, recursive: true);
        });
    }

    /// <summary>Any thread may ask.</summary>
    public SKBitmap Get(string bundle, string name, Painting painting)
    {
        // Names come from data, and must not lead out of the folder.
        var path = Path.Combine(folder, Uri.EscapeDataString($"{bundle} {name}") + ".png");
        if (Read(path) is { } known)
            return known;
        var painted = painting.Paint();
        Quietly(() => Write(path, painted));
        return painted;
    }

    static SKBitmap? Read(string path)
    {
        if (!File.Exists(path))
            return null;
        using var codec = SKCodec.Create(path);
        if (codec is null)
            return null;
        var picture = new SKBitmap(codec.Info.Width, codec.Info.Height, Platform.Picture.Format, SKAlphaType.Premul);
        if (codec.GetPixels(picture.Info, picture.GetPixels()) == SKCodecResult.Success)
            return picture;
        picture.Dispose(); // a damaged file would show a part of the picture for ever
        return null;
    }

    static void Write(string path, SKBitmap picture)
    {
        // Encoded in memory: an error of the disk must not come up within the drawing library, where nothing can catch it.
        using var pixels = picture.PeekPixels();
        using var png = pixels.Encode(Quick)!;
        // A game that ends in the middle must not leave half a file under the final name, and another window may paint the same.
        var draft = $"{path}.{Guid.NewGuid():N}";
        try
        {
            File.WriteAllBytes(draft, png.AsSpan());
            File.Move(draft, path, overwrite: true);
        }
        finally
        {
            File.Delete(draft);
        }
    }

    static void Quietly(Action work)
    {
        try
        {
            work();
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException)
        {
            // The cache only saves time.
        }
    }
}
