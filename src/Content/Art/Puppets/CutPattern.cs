using Morvesk.Content.Art.Basics;
using SkiaSharp;

namespace Morvesk.Content.Art.Puppets;

public enum CutPattern { None, Scales, Clouds, Meander, Coins, Petals, Waves, Lattice, Studs }

/// <summary>The fine openings cut into the hide: repeated motifs through which the lamp shines.</summary>
public static class CutPatterns
{
    const string Cloud = "M-13,3 C-12,-1 -9,-2 -7,-1 C-8,-7 0,-9 2,-4 C5,-8 12,-5 9,0 C8,3 4,2 4,0 C3,4 -1,4 -3,2 C-6,5 -10,5 -13,3 Z " +
        "M-3,7 C3,7 9,6 13,3 C12,8 4,10 -3,7 Z";
    const string Key = "M-8,6 L-8,-6 L6,-6 L6,3 L-3,3 L-3,-1 L2,-1 M6,6 L8,6";

    /// <summary>Covers the box with the motif; size is the distance between two motifs.</summary>
    public static void DrawPattern(this SKCanvas canvas, CutPattern pattern, SKRect box, float size, SKColor light)
    {
        if (pattern == CutPattern.None) return;
        var isFilled = pattern is CutPattern.Clouds or CutPattern.Petals or CutPattern.Lattice or CutPattern.Studs;
        using var path = Shapes.Build(builder =>
        {
            var row = 0;
            for (var y = box.Top; y < box.Bottom + size; y += size * GetRowHeightRatio(pattern), row++)
                for (var x = box.Left + (row % 2 == 0 || pattern == CutPattern.Meander ? 0 : size / 2); x < box.Right + size; x += size)
                    AddMotif(builder, pattern, x, y, size);
        });
        if (isFilled) canvas.Fill(path, light);
        else canvas.Stroke(path, light, MathF.Max(1.1f, size * 0.105f));
    }

    static float GetRowHeightRatio(CutPattern pattern) => pattern switch
    {
        CutPattern.Scales => 0.62f,
        CutPattern.Waves => 0.5f,
        CutPattern.Coins => 0.5f,
        CutPattern.Lattice => 0.6f,
        CutPattern.Studs => 0.6f,
        CutPattern.Meander => 1f,
        _ => 0.8f,
    };

    static void AddMotif(SKPathBuilder builder, CutPattern pattern, float x, float y, float size)
    {
        var half = size / 2;
        switch (pattern)
        {
            case CutPattern.Scales:
                builder.AddArc(new SKRect(x - half * 0.86f, y - half, x + half * 0.86f, y + half * 0.72f), 8, 164);
                break;
            case CutPattern.Waves:
                builder.AddArc(new SKRect(x - half * 0.92f, y - half * 0.92f, x + half * 0.92f, y + half * 0.92f), 190, 160);
                builder.AddArc(new SKRect(x - half * 0.45f, y - half * 0.45f, x + half * 0.45f, y + half * 0.45f), 190, 160);
                break;
            case CutPattern.Coins:
                builder.AddCircle(x, y, half * 0.98f);
                break;
            case CutPattern.Petals:
                builder.AddFlower(x, y, size * 0.3f);
                break;
            case CutPattern.Lattice:
                builder.AddPoly([new(x, y - size * 0.2f), new(x + size * 0.3f, y), new(x, y + size * 0.2f), new(x - size * 0.3f, y)], true);
                break;
            case CutPattern.Studs:
                builder.AddCircle(x, y, size * 0.15f);
                break;
            case CutPattern.Clouds:
                builder.AddPath(Shapes.ParseCached(Cloud), SKMatrix.CreateScaleTranslation(size / 32, size / 32, x, y));
                break;
            case CutPattern.Meander:
                builder.AddPath(Shapes.ParseCached(Key), SKMatrix.CreateScaleTranslation(size / 20, size / 20, x, y));
                break;
        }
    }
}
