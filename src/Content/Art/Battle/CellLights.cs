using Morvesk.Content.Art.Basics;
using Morvesk.Content.Art.Interface;
using SkiaSharp;

namespace Morvesk.Content.Art.Battle;

/// <summary>The lights on the cells, seen from straight above. Their colour and shape show what can be done there, or whose cell it is.</summary>
static class CellLights
{
    static readonly SKColor Move = new(0x36, 0xB0, 0x8C), Wine = Palette.Plum.Lighter(0.2f);

    public static IEnumerable<Painting> Pictures =>
    [
        new("cell-normal", 200, 200, (canvas, box) => Edge(canvas, box, Palette.LampCore, 0.1f)),
        Light("cell-front", Palette.GoldLight, Rays),
        Light("cell-attack", Palette.Vermilion, Notches),
        Light("cell-player", Palette.Vermilion.Lighter(0.08f), canvas => March(canvas, Palette.GoldLight, turn: 0)),
        Light("cell-enemy", Palette.Indigo.Lighter(0.16f), canvas => March(canvas, Palette.Silver, turn: 180)),
        Light("cell-formation", Wine),
        Light("cell-move", Move),
        Light("cell-formation-leader", Wine, canvas => Star(canvas, 46)),
        Light("cell-formation-sub", Wine, canvas => Star(canvas, 26)),
        Light("cell-target", new(0xFF, 0xB8, 0x50), Notches),
        Light("cell-chosen", Palette.Gold),
    ];

    static Painting Light(string name, SKColor colour, Action<SKCanvas>? sign = null) => new(name, 200, 200, (canvas, box) =>
    {
        Edge(canvas, box, colour, 0.42f);
        if (sign is not null)
            canvas.At(box.MidX, box.MidY, box.Width / 200, () => sign(canvas));
    });

    static void Edge(SKCanvas canvas, SKRect box, SKColor colour, float opacity)
    {
        using var cell = Shapes.Box(new Borders(Boards.CellRim + 2).Inside(box), 6);
        canvas.FillRound(cell, new(box.MidX, box.MidY), box.Width * 0.72f, colour.Fade(opacity * 0.8f), colour.Fade(opacity), colour.Fade(MathF.Min(1, opacity * 1.7f)));
        canvas.Inside(cell, () => canvas.Line(cell, colour.Lighter(0.15f).Fade(MathF.Min(1, opacity * 2.4f)), 22));
        canvas.Line(cell, Palette.LampCore.Fade(0.9f), 4);
    }

    /// <summary>Four wedges that point at the unit on the cell.</summary>
    static void Notches(SKCanvas canvas)
    {
        for (var side = 0; side < 4; side++)
            canvas.At(0, 0, 1, () => canvas.Fill(Shapes.Of("M-20,-88 L20,-88 L0,-64 Z"), Palette.LampCore.Fade(0.92f)), turn: side * 90);
    }

    /// <summary>Shows the direction in which a side marches.</summary>
    static void March(SKCanvas canvas, SKColor metal, float turn)
    {
        canvas.At(0, 0, 1, () =>
        {
            canvas.Line("M-46,14 L0,-32 L46,14", metal.Fade(0.9f), 13);
            canvas.Line("M-46,52 L0,6 L46,52", metal.Fade(0.5f), 13);
        }, turn: turn);
    }

    static void Rays(SKCanvas canvas)
    {
        for (var ray = 0; ray < 12; ray++)
            canvas.At(0, 0, 1, () => canvas.Fill(Shapes.Of("M-5,-34 L5,-34 L9,-74 L-9,-74 Z"), Palette.LampCore.Fade(0.42f)), turn: ray * 30);
    }

    static void Star(SKCanvas canvas, float size)
    {
        using var star = Shapes.Star(0, 0, size, size * 0.55f, 8);
        canvas.Fill(star, Palette.GoldLight.Fade(0.85f));
        canvas.Line(star, Palette.LampCore, 3);
    }
}
