using Morvesk.Content.Art;
using Morvesk.Content.Art.Basics;
using SkiaSharp;

namespace Morvesk.Desktop;

/// <summary>
/// Keeps painted pictures as files, so that each is painted only once. A new build of the painters starts afresh and removes the older
/// files; so does a change of fonts, since the pictures lack the characters of a missing font. Without room on the disk everything still
/// appears, only later.
/// </summary>
sealed class PictureCache
{
    const string Prefix = "pictures-";
    static readonly string FolderName =
        $"{Prefix}{typeof(Painting).Module.ModuleVersionId.ToString("N")[..12]}-{Uri.EscapeDataString(Lettering.TitleFamily)}";
    static readonly SKPngEncoderOptions FastEncoding = new(SKPngEncoderFilterFlags.Sub, 1);

    readonly string folder;

    public PictureCache(string folder)
    {
        this.folder = Path.Combine(folder, FolderName);
        IgnoreErrors(() =>
        {
            if (Directory.Exists(this.folder))
                return;
            Directory.CreateDirectory(this.folder);
            foreach (var older in Directory.GetDirectories(folder, Prefix + "*").Where(path => path != this.folder))
                Directory.Delete(older, recursive: true);
        });
    }

    /// <summary>Thread-safe.</summary>
    public SKBitmap GetOrPaint(string bundle, string name, Painting painting)
    {
        // Names come from data, and must not lead out of the folder.
        var path = Path.Combine(folder, Uri.EscapeDataString($"{bundle} {name}") + ".png");
        if (Read(path) is { } cached)
            return cached;
        var painted = painting.Paint();
        IgnoreErrors(() => Write(path, painted));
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
        // Encoded in memory: a disk error must not come up inside the drawing library, where nothing can catch it.
        using var pixels = picture.PeekPixels();
        using var png = pixels.Encode(FastEncoding)!;
        // A game that ends while it writes must not leave half a file under the final name, and another window may paint the same picture.
        var tempPath = $"{path}.{Guid.NewGuid():N}";
        try
        {
            File.WriteAllBytes(tempPath, png.AsSpan());
            SafeFile.Move(tempPath, path);
        }
        finally
        {
            File.Delete(tempPath);
        }
    }

    static void IgnoreErrors(Action work)
    {
        try
        {
            work();
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException)
        {
            // Without the file, the picture is just painted again.
        }
    }
}
