using Morvesk.Content.Art.Basics;
using Morvesk.Content.Art.Interface;
using SkiaSharp;

namespace Morvesk.Content.Art.Battle;

/// <summary>The lights on the cells, seen from straight above. Their colour and shape show what can be done there, or whose cell it is.</summary>
static class CellLights
{
    static readonly SKColor MoveColour = new(0x36, 0xB0, 0x8C), Wine = Palette.Plum.Lighter(0.2f);

    public static IEnumerable<Painting> Pictures =>
    [
        new("cell-normal", 200, 200, (canvas, box) => PaintCell(canvas, box, Palette.LampCore, 0.1f)),
        Create("cell-front", Palette.GoldLight, PaintRays),
        Create("cell-attack", Palette.Vermilion, PaintWedges),
        Create("cell-player", Palette.Vermilion.Lighter(0.08f), canvas => PaintChevrons(canvas, Palette.GoldLight, turn: 0)),
        Create("cell-enemy", Palette.Indigo.Lighter(0.16f), canvas => PaintChevrons(canvas, Palette.Silver, turn: 180)),
        Create("cell-formation", Wine),
        Create("cell-move", MoveColour),
        Create("cell-formation-leader", Wine, canvas => PaintStar(canvas, 46)),
        Create("cell-formation-sub", Wine, canvas => PaintStar(canvas, 26)),
        Create("cell-target", new(0xFF, 0xB8, 0x50), PaintWedges),
        Create("cell-chosen", Palette.Gold),
    ];

    static Painting Create(string name, SKColor colour, Action<SKCanvas>? paintSign = null) => new(name, 200, 200, (canvas, box) =>
    {
        PaintCell(canvas, box, colour, 0.42f);
        if (paintSign is not null)
            canvas.DrawAt(box.MidX, box.MidY, box.Width / 200, () => paintSign(canvas));
    });

    static void PaintCell(SKCanvas canvas, SKRect box, SKColor colour, float opacity)
    {
        using var cell = Shapes.Box(new Borders(BattleBoard.CellMargin + 2).Shrink(box), 6);
        canvas.FillRadialGradient(cell, new(box.MidX, box.MidY), box.Width * 0.72f, colour.Fade(opacity * 0.8f), colour.Fade(opacity), colour.Fade(MathF.Min(1, opacity * 1.7f)));
        canvas.DrawClipped(cell, () => canvas.Stroke(cell, colour.Lighter(0.15f).Fade(MathF.Min(1, opacity * 2.4f)), 22));
        canvas.Stroke(cell, Palette.LampCore.Fade(0.9f), 4);
    }

    /// <summary>Four wedges that point at the unit on the cell.</summary>
    static void PaintWedges(SKCanvas canvas)
    {
        for (var side = 0; side < 4; side++)
            canvas.DrawAt(0, 0, 1, () => canvas.Fill(Shapes.ParseCached("M-20,-88 L20,-88 L0,-64 Z"), Palette.LampCore.Fade(0.92f)), turn: side * 90);
    }

    /// <summary>Shows the direction in which a side marches.</summary>
    static void PaintChevrons(SKCanvas canvas, SKColor metal, float turn)
    {
        canvas.DrawAt(0, 0, 1, () =>
        {
            canvas.Stroke("M-46,14 L0,-32 L46,14", metal.Fade(0.9f), 13);
            canvas.Stroke("M-46,52 L0,6 L46,52", metal.Fade(0.5f), 13);
        }, turn: turn);
    }

    static void PaintRays(SKCanvas canvas)
    {
        for (var ray = 0; ray < 12; ray++)
            canvas.DrawAt(0, 0, 1, () => canvas.Fill(Shapes.ParseCached("M-5,-34 L5,-34 L9,-74 L-9,-74 Z"), Palette.LampCore.Fade(0.42f)), turn: ray * 30);
    }

    static void PaintStar(SKCanvas canvas, float size)
    {
        using var star = Shapes.Star(0, 0, size, size * 0.55f, 8);
        canvas.Fill(star, Palette.GoldLight.Fade(0.85f));
        canvas.Stroke(star, Palette.LampCore, 3);
    }
}
