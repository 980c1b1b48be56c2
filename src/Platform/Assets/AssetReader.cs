using System.Text;
using SkiaSharp;

namespace Morvesk.Platform;

/// <summary>Converts what a source returns to the requested type. Runs on worker threads.</summary>
static class AssetReader
{
    public static object? Read(IAssetSource source, in AssetKey key)
    {
        var found = Convert(source.Load(key.Bundle, key.Name, key.Type), key.Type);
        if (found is not Sprite sprite || key.Mask.Length == 0)
            return found;
        return Convert(source.Load(key.Bundle, key.Mask, key.Type), key.Type) is Sprite mask ? ApplyMask(sprite, mask) : sprite;
    }

    static object? Convert(object? raw, Type type)
    {
        if (type.IsInstanceOfType(raw))
            return raw;
        if (raw is not byte[] bytes)
            return null;
        if (type == typeof(string))
            return Encoding.UTF8.GetString(bytes);
        return type == typeof(Sprite) && Picture.Decode(bytes) is { } picture ? new Sprite(picture) : null;
    }

    /// <summary>
    /// Combines a picture and its mask into one texture. Opacity is the mask's brightness times its own opacity, so white shapes on
    /// a transparent background and opaque grey pictures both work.
    /// </summary>
    static Sprite ApplyMask(Sprite colour, Sprite mask)
    {
        using var toOpacity = SKColorFilter.CreateLumaColor();
        using var paint = new SKPaint { ColorFilter = toOpacity, BlendMode = SKBlendMode.DstIn };
        var picture = Picture.Paint(colour.Picture.Width, colour.Picture.Height, canvas =>
        {
            canvas.DrawBitmap(colour.Picture.Bitmap, 0, 0, SKSamplingOptions.Default);
            canvas.DrawBitmap(mask.Picture.Bitmap, SKRect.Create(colour.Picture.Width, colour.Picture.Height), new SKSamplingOptions(SKFilterMode.Linear), paint);
        });
        colour.Picture.Dispose();
        mask.Picture.Dispose();
        return colour with { Picture = picture };
    }
}
