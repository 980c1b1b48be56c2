using System.Numerics;

namespace Morvesk.Platform;

public sealed partial class Text
{
    const float UnderlineDrop = 0.16f;
    const float UnderlineHeight = 0.07f;

    PixelGrid grid;

    protected internal override void Draw(DrawList list)
    {
        if (Value.Length == 0 || Tint.A <= 0)
            return;
        EnsureLayout();
        grid.Update(list, Stage.Window);

        // Each layer is drawn for the whole text before the next one: the rim of a letter must not cover its neighbour.
        var edge = (Outline?.Width ?? 0) * grid.PaintScale;
        if (Shadow is { } shadow)
            Draw(list, new(edge, shadow.Blur * grid.PaintScale), shadow.Color, shadow.Offset);
        if (Outline is { } outline)
            Draw(list, new(edge, 0), outline.Color, default);
        Draw(list, default, null, default);
    }

    /// <param name="overrideColour">One colour for all letters; without it, each has its own.</param>
    void Draw(DrawList list, Brush brush, Color? overrideColour, Vector2 offset)
    {
        var painter = Stage.GetOrAdd(static stage => new GlyphPainter(stage));
        var letters = layout.Letters;
        foreach (ref readonly var line in layout.Lines)
        {
            if (line.First >= MaxVisibleLength)
                return;
            var corner = GetBottomLeft(line);
            var baseline = corner.Y + line.Height / 2 + line.Middle - line.Baseline;
            var start = grid.Snap(new Vector2(corner.X + offset.X, baseline + offset.Y) * grid.PaintScale);
            var end = Math.Min(line.End, MaxVisibleLength);
            for (var i = line.First; i < end; i++)
            {
                ref readonly var letter = ref letters[i];
                if (letter.IsVisible)
                    Draw(list, painter, letter, start, brush, GetColour(overrideColour ?? letter.Colour));
            }
            if (IsUnderlined && overrideColour is null && end > line.First)
                DrawUnderline(list, start, letters[end - 1], line.Size);
        }
    }

    void Draw(DrawList list, GlyphPainter painter, in Letter letter, Vector2 start, Brush brush, Color colour)
    {
        var size = letter.Size * grid.PaintScale;
        var stretch = Math.Max(size / GlyphPainter.MaxSize, 1);
        var (distance, step) = grid.Split(letter.X * grid.PaintScale);
        var glyph = painter.GetOrPaint(letter.Glyph, size / stretch, step, new(brush.Edge / stretch, brush.Blur / stretch));
        if (glyph.Picture is not { } picture)
            return;

        var margin = grid.IsPixelPerfect && stretch == 1 ? 0 : 1;
        var bounds = glyph.Bounds.Grow(margin);
        var corner = start + new Vector2(distance, 0) + bounds.Min * stretch;
        var unit = 1 / grid.PaintScale;
        list.AddQuad(
            picture,
            new(corner.X * unit, corner.Y * unit, bounds.Width * stretch * unit, bounds.Height * stretch * unit),
            new(1 - margin, 1 - margin, bounds.Width, bounds.Height),
            colour);
    }

    void DrawUnderline(DrawList list, Vector2 start, in Letter last, float size)
    {
        var height = MathF.Max(1, MathF.Round(size * UnderlineHeight * grid.PaintScale));
        var drop = MathF.Round(size * UnderlineDrop * grid.PaintScale);
        var unit = 1 / grid.PaintScale;
        list.AddQuad(null, new(start.X * unit, (start.Y - drop - height) * unit, last.X + last.Width, height * unit), default, Tint);
    }

    /// <summary>Letters with a colour of their own fade with the text, too.</summary>
    Color GetColour(Color? own) => own is { } colour ? colour with { A = colour.A * Tint.A } : Tint;
}
