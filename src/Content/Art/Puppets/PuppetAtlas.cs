using Morvesk.Content.Art.Basics;
using SkiaSharp;

namespace Morvesk.Content.Art.Puppets;

/// <summary>One part of a figure, as an area of the texture with its joint.</summary>
/// <param name="Parent">Index of the part it hangs on, -1 for the figure's own place on the ground.</param>
/// <param name="Pivot">Its joint, relative to the parent's joint.</param>
/// <param name="KeepsAngle">Whether it keeps its own angle whatever the parent does, like a weapon.</param>
/// <param name="Layer">Higher ones lie in front.</param>
/// <param name="Source">Its area in the texture; empty for a bare joint.</param>
/// <param name="Offset">Its upper left corner, relative to its joint.</param>
public sealed record PuppetSprite(Bone Bone, int Parent, SKPoint Pivot, bool KeepsAngle, int Layer, SKRectI Source, SKPoint Offset);

/// <summary>
/// A whole figure in one texture. Lengths are units of the figure, y down, feet at the origin, 400 units high; a part is
/// drawn as large as its source divided by the scale. An animation turns the joints by the angles of a <see cref="Pose"/>.
/// </summary>
public sealed record PuppetAtlas(SKBitmap Pixels, float Scale, IReadOnlyList<PuppetSprite> Parts)
{
    const int Gap = 2;

    /// <summary>How far a rim reaches around a part.</summary>
    const float RimWidth = 10;

    /// <param name="hasDarkRim">A dark rim, which makes small figures stand out from a bright ground.</param>
    public static PuppetAtlas Bake(PuppetLook look, float scale, Proportions? proportions = null, bool hasDarkRim = false)
    {
        using var puppet = PuppetBuilder.Build(look, proportions);
        return Bake(puppet, scale, hasDarkRim);
    }

    public static PuppetAtlas Bake(Puppet puppet, float scale, bool hasDarkRim = false)
    {
        using var shadow = hasDarkRim ? SKImageFilter.CreateDropShadow(0, 0, RimWidth / 3, RimWidth / 3, Palette.Lacquer) : null;
        using var paint = new SKPaint { ImageFilter = shadow };
        var boxes = puppet.Parts.Select(part => hasDarkRim && !part.Bounds.IsEmpty ? SKRect.Inflate(part.Bounds, RimWidth, RimWidth) : part.Bounds).ToList();
        var areas = Pack([.. boxes.Select(box => GetPixelSize(box, scale))], out var size);
        var pixels = new SKBitmap(new SKImageInfo(size.Width, size.Height, SKColorType.Rgba8888, SKAlphaType.Premul));
        using var canvas = new SKCanvas(pixels);
        canvas.Clear(SKColors.Transparent);
        var sprites = new List<PuppetSprite>();
        foreach (var (part, area, box) in puppet.Parts.Zip(areas, boxes))
        {
            canvas.Save();
            canvas.Translate(area.Left, area.Top);
            canvas.Scale(scale);
            canvas.Translate(-box.Left, -box.Top);
            canvas.SaveLayer(box, paint);
            part.DrawAtOrigin(canvas);
            canvas.Restore();
            canvas.Restore();
            var parent = part.Parent is null ? -1 : puppet.Parts.ToList().IndexOf(part.Parent);
            sprites.Add(new(part.Bone, parent, part.Pivot, part.KeepsAngle, part.Layer, area, box.Location));
        }
        return new(pixels, scale, sprites);
    }

    static SKSizeI GetPixelSize(SKRect box, float scale) =>
        box.IsEmpty ? default : new((int)MathF.Ceiling(box.Width * scale), (int)MathF.Ceiling(box.Height * scale));

    /// <summary>Lays boxes out in rows, the tallest first.</summary>
    static SKRectI[] Pack(SKSizeI[] sizes, out SKSizeI totalSize)
    {
        var width = Math.Max(sizes.Max(size => size.Width), (int)MathF.Sqrt(sizes.Sum(size => (size.Width + Gap) * (size.Height + Gap)) * 1.2f)) + Gap * 2;
        var areas = new SKRectI[sizes.Length];
        var (x, y, row) = (Gap, Gap, 0);
        foreach (var i in Enumerable.Range(0, sizes.Length).Where(i => sizes[i].Width > 0).OrderByDescending(i => sizes[i].Height))
        {
            if (x + sizes[i].Width + Gap > width)
                (x, y, row) = (Gap, y + row + Gap, 0);
            areas[i] = SKRectI.Create(x, y, sizes[i].Width, sizes[i].Height);
            (x, row) = (x + sizes[i].Width + Gap, Math.Max(row, sizes[i].Height));
        }
        totalSize = new(width, y + row + Gap);
        return areas;
    }
}
