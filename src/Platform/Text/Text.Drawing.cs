using System.Numerics;

namespace Morvesk.Platform;

public sealed partial class Text
{
    const float UnderlineDrop = 0.16f;
    const float UnderlineHeight = 0.07f;

    TextPixels pixels;

    protected internal override void Draw(DrawList list)
    {
        if (Value.Length == 0 || Tint.A <= 0)
            return;
        Laid();
        pixels.Follow(list, Stage.Window);

        // Each layer is drawn for the whole text before the next one: the rim of a letter must not cover its neighbour.
        var edge = (Outline?.Width ?? 0) * pixels.Scale;
        if (Shadow is { } shadow)
            Draw(list, new(edge, shadow.Blur * pixels.Scale), shadow.Color, shadow.Offset);
        if (Outline is { } outline)
            Draw(list, new(edge, 0), outline.Color, default);
        Draw(list, default, null, default);
    }

    /// <param name="only">One colour for all letters; without it, each has its own.</param>
    void Draw(DrawList list, Brush brush, Color? only, Vector2 offset)
    {
        var painter = Stage.One(static stage => new GlyphPainter(stage));
        var letters = layout.Letters;
        foreach (ref readonly var line in layout.Lines)
        {
            if (line.First >= Shown)
                return;
            var corner = CornerOf(line);
            var baseline = corner.Y + line.Height / 2 + line.Middle - line.Baseline;
            var start = pixels.Snap(new Vector2(corner.X + offset.X, baseline + offset.Y) * pixels.Scale);
            var end = Math.Min(line.End, Shown);
            for (var i = line.First; i < end; i++)
            {
                ref readonly var letter = ref letters[i];
                if (letter.IsSeen)
                    Draw(list, painter, letter, start, brush, ColourOf(only ?? letter.Colour));
            }
            if (IsUnderlined && only is null && end > line.First)
                Underline(list, start, letters[end - 1], line.Size);
        }
    }

    void Draw(DrawList list, GlyphPainter painter, in Letter letter, Vector2 start, Brush brush, Color colour)
    {
        var size = letter.Size * pixels.Scale;
        var stretch = Math.Max(size / GlyphPainter.LargestSize, 1);
        var (distance, step) = pixels.Split(letter.X * pixels.Scale);
        var glyph = painter.Get(letter.Glyph, size / stretch, step, new(brush.Edge / stretch, brush.Blur / stretch));
        if (glyph.Picture is not { } picture)
            return;

        var margin = pixels.IsSharp && stretch == 1 ? 0 : 1;
        var place = glyph.Place.Grow(margin);
        var corner = start + new Vector2(distance, 0) + place.Min * stretch;
        var unit = 1 / pixels.Scale;
        list.Quad(
            picture,
            new(corner.X * unit, corner.Y * unit, place.Width * stretch * unit, place.Height * stretch * unit),
            new(1 - margin, 1 - margin, place.Width, place.Height),
            colour);
    }

    void Underline(DrawList list, Vector2 start, in Letter last, float size)
    {
        var height = MathF.Max(1, MathF.Round(size * UnderlineHeight * pixels.Scale));
        var drop = MathF.Round(size * UnderlineDrop * pixels.Scale);
        var unit = 1 / pixels.Scale;
        list.Quad(null, new(start.X * unit, (start.Y - drop - height) * unit, last.X + last.Width, height * unit), default, Tint);
    }

    /// <summary>Letters with a colour of their own fade with the text, too.</summary>
    Color ColourOf(Color? own) => own is { } colour ? colour with { A = colour.A * Tint.A } : Tint;
}
