using System.Numerics;
using SkiaSharp;

namespace Morvesk.Platform;

/// <summary>
/// Pixels that the window draws. It uploads them once, and again after <see cref="MarkChanged"/>. Red comes first, and the colours are
/// premultiplied.
/// </summary>
public sealed class Picture : IDisposable
{
    public static readonly SKColorType Format = SKColorType.Rgba8888;

    static readonly float[] GreyMatrix =
    [
        0.2126f, 0.7152f, 0.0722f, 0, 0,
        0.2126f, 0.7152f, 0.0722f, 0, 0,
        0.2126f, 0.7152f, 0.0722f, 0, 0,
        0, 0, 0, 1, 0,
    ];

    SKBitmap? bitmap;
    (Picture? Picture, int Version) grey, half;

    /// <summary>Takes ownership of the bitmap.</summary>
    public Picture(SKBitmap bitmap)
    {
        (Width, Height) = (bitmap.Width, bitmap.Height);
        if (bitmap.ColorType == Format && bitmap.AlphaType != SKAlphaType.Unpremul)
        {
            this.bitmap = bitmap;
            return;
        }
        this.bitmap = CreateBitmap();
        using (bitmap)
        using (var canvas = new SKCanvas(this.bitmap))
            canvas.DrawBitmap(bitmap, 0, 0, SKSamplingOptions.Default);
    }

    public int Width { get; }

    public int Height { get; }

    /// <summary>Don't keep a reference to it: the window may free the pixels.</summary>
    public SKBitmap Bitmap => bitmap ??= ReadBack();

    /// <summary>Increases with every change of the pixels.</summary>
    public int Version { get; private set; }

    public bool IsGone { get; private set; }

    /// <summary>Whether its pixels are in memory, not only on the graphics card.</summary>
    public bool HasPixels => bitmap is not null;

    /// <summary>The texture that the window has created from it. Disposed with the picture.</summary>
    public IUploadedPicture? Texture { get; set; }

    /// <summary>Reads a picture file; null if it is not a picture.</summary>
    public static Picture? Decode(byte[] file)
    {
        using var data = SKData.CreateCopy(file);
        using var codec = SKCodec.Create(data);
        if (codec is null)
            return null;
        var imageInfo = new SKImageInfo(codec.Info.Width, codec.Info.Height, Format, SKAlphaType.Premul);
        return SKBitmap.Decode(codec, imageInfo) is { } bitmap ? new(bitmap) : null;
    }

    /// <summary>Paints a new picture.</summary>
    public static Picture Paint(int width, int height, Action<SKCanvas> paint)
    {
        var bitmap = new SKBitmap(new SKImageInfo(width, height, Format, SKAlphaType.Premul));
        bitmap.Erase(SKColors.Transparent);
        using (var canvas = new SKCanvas(bitmap))
            paint(canvas);
        return new(bitmap);
    }

    /// <summary>The same picture without colour, created when first needed.</summary>
    public Picture Grey => GetOrCreate(ref grey, static picture =>
    {
        using var filter = SKColorFilter.CreateColorMatrix(GreyMatrix);
        using var paint = new SKPaint { ColorFilter = filter };
        return Paint(picture.Width, picture.Height, canvas => canvas.DrawBitmap(picture.Bitmap, 0, 0, SKSamplingOptions.Default, paint));
    });

    /// <summary>The same picture with half the pixels on each side, created when first needed. Fine lines in it stay whole at small sizes.</summary>
    public Picture Half => GetOrCreate(ref half, static picture =>
    {
        var size = new SKSizeI((picture.Width + 1) / 2, (picture.Height + 1) / 2);
        return Paint(size.Width, size.Height, canvas => canvas.DrawBitmap(picture.Bitmap, SKRect.Create(size), new SKSamplingOptions(SKFilterMode.Linear)));
    });

    /// <summary>Creates the half-size picture in advance. Full-screen pictures need none, because they are never shown small.</summary>
    public void PrepareHalf()
    {
        if (new Vector2(Width, Height) != WindowArea.MaxCanvasSize)
            _ = Half;
    }

    /// <summary>Call this after drawing into <see cref="Bitmap"/>.</summary>
    public void MarkChanged() => Version++;

    /// <summary>Frees the pixels of an uploaded picture. If they are needed again, they are read back from the window.</summary>
    public void ReleasePixels()
    {
        if (Texture is null || bitmap is null)
            return;
        bitmap.Dispose();
        bitmap = null;
    }

    public void Dispose()
    {
        if (IsGone)
            return;
        IsGone = true;
        Texture?.Dispose();
        Texture = null;
        grey.Picture?.Dispose();
        half.Picture?.Dispose();
        bitmap?.Dispose();
    }

    SKBitmap CreateBitmap() => new(new SKImageInfo(Width, Height, Format, SKAlphaType.Premul));

    SKBitmap ReadBack()
    {
        ObjectDisposedException.ThrowIf(IsGone, this);
        var pixels = CreateBitmap();
        Texture!.CopyTo(pixels);
        return pixels;
    }

    Picture GetOrCreate(ref (Picture? Picture, int Version) cached, Func<Picture, Picture> create)
    {
        if (cached.Picture is { } known && cached.Version == Version)
            return known;
        cached.Picture?.Dispose();
        var picture = create(this);
        cached = (picture, Version);
        return picture;
    }
}
