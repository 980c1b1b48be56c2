using Morvesk.Content.Art.Basics;
using SkiaSharp;

namespace Morvesk.Content.Art.Interface;

/// <summary>Controls for input: switches, sliders, text fields, page dots.</summary>
public static class Inputs
{
    public static IEnumerable<Painting> Pictures =>
    [
        new("toggle-on", 92, 50, (canvas, box) => PaintToggle(canvas, box, isOn: true)) { ScalesUniformly = true },
        new("toggle-off", 92, 50, (canvas, box) => PaintToggle(canvas, box, isOn: false)) { ScalesUniformly = true },
        new("choice", 44, 44, (canvas, box) => PaintRadioButton(canvas, box, isChosen: false)) { ScalesUniformly = true },
        new("choice-chosen", 44, 44, (canvas, box) => PaintRadioButton(canvas, box, isChosen: true)) { ScalesUniformly = true },
        new("slider", 300, 18, (canvas, box) => PaintGroove(canvas, box, Palette.Umber.Darker(0.6f), Palette.Umber.Darker(0.4f))) { Slice = new(10, 0, 10, 0) },
        new("slider-filled", 300, 18, (canvas, box) => PaintGroove(canvas, box, Palette.Vermilion.Lighter(0.35f), Palette.Vermilion)) { Slice = new(10, 0, 10, 0) },
        new("slider-knob", 52, 54, (canvas, box) => PaintKnob(canvas, box.MidX, box.MidY - 2, 22)) { ScalesUniformly = true },
        new("input", 440, 68, (canvas, box) => PaintField(canvas, box, hasFocus: false)) { Slice = new(18) },
        new("input-focus", 440, 68, (canvas, box) => PaintField(canvas, box, hasFocus: true)) { Slice = new(18) },
        new("page-dot", 22, 22, (canvas, box) => PaintStud(canvas, box, 6, Palette.Umber.Darker(0.2f))) { ScalesUniformly = true },
        new("page-dot-current", 22, 22, (canvas, box) => PaintStud(canvas, box, 8, Palette.GoldLight)) { ScalesUniformly = true },
    ];

    static void PaintToggle(SKCanvas canvas, SKRect box, bool isOn)
    {
        var track = new Borders(3, 3, 3, 5).Shrink(box);
        using var groove = Shapes.Box(track, track.Height / 2);
        canvas.FillGradient(groove, (isOn ? Palette.Jade : Palette.Umber).Darker(0.5f), isOn ? Palette.Jade : Palette.Umber.Darker(0.2f));
        canvas.Stroke(groove, Palette.Lacquer, 2.4f);
        PaintKnob(canvas, isOn ? track.Right - track.Height / 2 : track.Left + track.Height / 2, track.MidY, track.Height * 0.46f);
    }

    static void PaintRadioButton(SKCanvas canvas, SKRect box, bool isChosen)
    {
        using var ring = Shapes.Circle(box.MidX, box.MidY, box.Width / 2 - 5);
        canvas.FillGradient(ring, Palette.Parchment.Darker(0.12f), Palette.LampCore);
        canvas.Stroke(ring, Palette.Lacquer, 4.4f);
        canvas.Stroke(ring, Palette.Gold, 1.8f);
        if (isChosen) canvas.Dot(box.MidX, box.MidY, box.Width * 0.2f, Palette.Vermilion);
    }

    static void PaintGroove(SKCanvas canvas, SKRect box, SKColor top, SKColor bottom)
    {
        using var groove = Shapes.Box(Lacquer.Shrink(box, 2), MathF.Min(box.Width, box.Height) / 2 - 2);
        canvas.FillGradient(groove, top, bottom);
        canvas.Stroke(groove, Palette.Lacquer, 2.2f);
    }

    static void PaintField(SKCanvas canvas, SKRect box, bool hasFocus)
    {
        using var outline = Shapes.Box(Lacquer.Shrink(box, 4), 6);
        canvas.FillGradient(outline, Palette.Parchment.Darker(0.1f), Palette.LampCore, Palette.LampCore);
        canvas.Stroke(outline, Palette.Umber.Darker(0.3f), hasFocus ? 6 : 2.4f);
        // Gold, since red means danger.
        if (hasFocus)
            canvas.Stroke(outline, Palette.GoldLight.Mix(Palette.Gold, 0.5f), 3);
    }

    /// <summary>An old coin, threaded on its rail.</summary>
    static void PaintKnob(SKCanvas canvas, float x, float y, float radius)
    {
        using var knob = Shapes.Circle(x, y, radius);
        using (var shade = knob.Moved(0, 2.4f)) canvas.FillBlurred(shade, Palette.Shade.Fade(0.6f), 1.6f);
        canvas.FillRadialGradient(knob, new SKPoint(x, y - radius * 0.4f), radius * 1.6f, Palette.GoldLight, Palette.Gold, Palette.Umber);
        canvas.Stroke(knob, Palette.Lacquer, 2.4f);
        using var hole = Shapes.Box(SKRect.Create(x - radius * 0.26f, y - radius * 0.26f, radius * 0.52f, radius * 0.52f));
        canvas.Fill(hole, Palette.Lacquer);
    }

    static void PaintStud(SKCanvas canvas, SKRect box, float size, SKColor colour)
    {
        using var stud = Shapes.Polygon(new(box.MidX - size, box.MidY), new(box.MidX, box.MidY - size), new(box.MidX + size, box.MidY),
            new(box.MidX, box.MidY + size));
        canvas.Stroke(stud, Palette.Lacquer, 5);
        canvas.Fill(stud, colour);
    }
}
