using Morvesk.Content.Art.Basics;
using Morvesk.Content.Art.Interface;
using Morvesk.Content.Art.Puppets;
using SkiaSharp;

namespace Morvesk.Content.Art.Scenery;

/// <summary>Everything on and over the story map: towns, marks, clouds and light.</summary>
public static class StoryMapOverlays
{
    public static IEnumerable<Painting> Pictures =>
    [
        CreateTown("map-town-battle", new(0x9A, 0x4A, 0x30), Palette.Indigo),
        CreateTown("map-town-scene", new(0xA8, 0x6A, 0x3C), Palette.Vermilion.Darker(0.2f)),
        CreateTown("map-town", new(0x8A, 0x66, 0x48), Palette.Jade.Darker(0.2f)),
        CreateMark("map-mark-battle", Icon.Multiplayer, Palette.Vermilion),
        CreateMark("map-mark-scene", Icon.Chat, Palette.Gold.Darker(0.25f)),
        CreateMark("map-mark-clear", Icon.Check, Palette.Jade),
        new("map-glow", 230, 110, (canvas, box) =>
        {
            using var ring = Shapes.Oval(box.MidX, box.MidY, 92, 38);
            canvas.FillBlurred(ring, new SKColor(0xFF, 0xC8, 0x50), 14);
            canvas.Stroke(ring, Palette.LampCore, 5);
            using var inner = Shapes.Oval(box.MidX, box.MidY, 74, 30);
            canvas.Stroke(inner, Palette.Vermilion, 3.4f);
        }),
        new("map-step", 22, 16, (canvas, _) =>
        {
            using var rim = Shapes.Box(new(1, 1, 21, 15), 6);
            canvas.Fill(rim, Palette.LampCore);
            using var step = Shapes.Box(new(3, 3, 19, 13), 4);
            canvas.Fill(step, SKColors.White);
        }),
        new("map-cloud", 280, 110, (canvas, _) => Landscape.PaintCloudBank(canvas, 140, 66, 1.1f, Palette.Parchment, 0.85f)),
        new("map-arrow", 64, 52, (canvas, _) => canvas.DrawAt(32, 26, 1, () =>
        {
            var arrow = Shapes.ParseCached("M-24,16 L0,-16 L24,16 L0,6 Z");
            canvas.FillBlurred(arrow, new SKColor(0xFF, 0xA0, 0x30).Fade(0.7f), 6);
            canvas.Fill(arrow, Palette.GoldLight);
            canvas.Stroke(arrow, Palette.Ink, 3);
        })),
        new("map-dusk", 852, 505, (canvas, box) =>
        {
            using var dusk = Shapes.Box(box);
            canvas.FillGradient(dusk, Palette.Shade.Fade(0), Palette.Shade.Fade(0.6f), Palette.Shade.Fade(0.85f), Palette.Shade.Fade(0.9f));
        }),
        new("map-light", 852, 1386, (canvas, box) =>
        {
            using var sheet = Shapes.Box(box);
            canvas.FillRadialGradient(sheet, new(box.MidX, 555), 700, SKColors.Transparent, Palette.Shade.Fade(0.03f), Palette.Shade.Fade(0.36f), Palette.Shade.Fade(0.8f));
        }),
        new("map-head", 852, 122, (canvas, box) =>
        {
            using var strip = Shapes.Box(box);
            canvas.FillGradient(strip, Palette.LacquerRed, Palette.LacquerWarm);
            canvas.DrawClipped(strip, () => canvas.DrawPattern(CutPattern.Clouds, strip.Bounds, 60, Palette.Gold.Fade(0.1f)));
            canvas.Mottle(strip, 0.3f);
            canvas.Line(new(0, 119), new(852, 119), Palette.Ink, 6);
            canvas.Line(new(0, 117), new(852, 117), Palette.Gold, 2);
        }),
    ];

    /// <summary>The town's foot is 14 above the lower edge.</summary>
    static Painting CreateTown(string name, SKColor wall, SKColor roof) => new(name, 150, 112, (canvas, box) =>
    {
        using (var shade = Shapes.Oval(box.MidX + 5, 97, 62, 12)) canvas.FillBlurred(shade, Palette.Shade.Fade(0.6f), 6);
        Buildings.PaintGate(canvas, box.MidX, 98, 0.42f, wall, roof, Palette.GoldLight);
    });

    static Painting CreateMark(string name, Icon icon, SKColor disc) => new(name, 76, 88, (canvas, box) =>
    {
        using var plate = Shapes.Circle(box.MidX, 36, 30);
        canvas.FillBlurred(plate, Palette.Shade.Fade(0.6f), 4);
        var point = Shapes.ParseCached("M27,60 L49,60 L38,80 Z");
        canvas.Fill(point, Palette.Ink);
        canvas.FillRadialGradient(plate, new(box.MidX - 6, 28), 44, disc.Lighter(0.25f), disc.Darker(0.1f));
        canvas.Stroke(plate, Palette.Ink, 6);
        canvas.Stroke(plate, Palette.GoldLight, 2.8f);
        canvas.DrawIcon(icon, box.MidX, 36, 38, Palette.Bone, Palette.Ink);
    });
}
