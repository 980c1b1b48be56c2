using Morvesk.Content.Art.Basics;
using Morvesk.Content.Art.Interface;
using SkiaSharp;

namespace Morvesk.Content.Art.Items;

/// <summary>A formation's sign shows its shape: where its units must stand.</summary>
public static class FormationSigns
{
    /// <param name="cells">Cells relative to the unit that calls the formation; Y is negative ahead of it.</param>
    public static Painting Create(string name, (int X, int Y)[] cells) => new(name, 128, 128, (canvas, box) =>
    {
        var shape = cells.Append((0, 0)).Distinct().ToArray();
        var (left, right) = (shape.Min(cell => cell.Item1), shape.Max(cell => cell.Item1));
        var (low, high) = (shape.Min(cell => cell.Item2), shape.Max(cell => cell.Item2));
        var step = 84f / (Math.Max(right - left, high - low) + 1);
        Lacquer.PaintBoard(canvas, new Borders(6, 4, 6, 12).Shrink(box), 12, Palette.Vermilion.Darker(0.4f));
        foreach (var (x, y) in shape)
        {
            var middle = new SKPoint(box.MidX + (x - (left + right) / 2f) * step, box.MidY - 4 + (y - (low + high) / 2f) * step);
            using var mark = Shapes.Polygon(new(middle.X, middle.Y - step * 0.42f), new(middle.X + step * 0.42f, middle.Y),
                new(middle.X, middle.Y + step * 0.42f), new(middle.X - step * 0.42f, middle.Y));
            canvas.Stroke(mark, Palette.Lacquer, 5);
            canvas.FillGradient(mark, (x, y) == (0, 0) ? Palette.LampCore : Palette.GoldLight,
                (x, y) == (0, 0) ? Palette.Vermilion.Lighter(0.2f) : Palette.Gold);
        }
    });
}
