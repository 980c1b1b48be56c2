using SkiaSharp;

namespace Morvesk.Content.Art.Basics;

/// <summary>The mottled grain of hide and paper. Noise is slow to compute, so one tile is made and repeated.</summary>
public static class Grain
{
    const int TileSize = 512;

    static readonly Lazy<SKImage> Tile = new(MakeTile);

    /// <summary>Darkens and lightens the path a little, as worked hide does before a lamp.</summary>
    public static void Mottle(this SKCanvas canvas, SKPath path, float strength, float scale = 1)
    {
        using var shader = SKShader.CreateImage(
            Tile.Value, SKShaderTileMode.Repeat, SKShaderTileMode.Repeat, SKMatrix.CreateScale(scale, scale));
        using var paint = new SKPaint
        {
            IsAntialias = true, Shader = shader, BlendMode = SKBlendMode.SoftLight, Color = SKColors.Black.Fade(strength),
        };
        canvas.DrawPath(path, paint);
    }

    static SKImage MakeTile()
    {
        using var surface = SKSurface.Create(new SKImageInfo(TileSize, TileSize));
        using var noise = SKShader.CreatePerlinNoiseFractalNoise(0.022f, 0.03f, 4, 7, new SKSizeI(TileSize, TileSize));
        using var grey = SKColorFilter.CreateColorMatrix(
        [
            1.9f, 0, 0, 0, -0.45f,
            1.9f, 0, 0, 0, -0.45f,
            1.9f, 0, 0, 0, -0.45f,
            0, 0, 0, 0, 1,
        ]);
        using var paint = new SKPaint { Shader = noise, ColorFilter = grey };
        surface.Canvas.DrawPaint(paint);
        return surface.Snapshot();
    }
}
