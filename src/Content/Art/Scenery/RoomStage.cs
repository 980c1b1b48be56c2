using Morvesk.Content.Art.Basics;
using Morvesk.Content.Art.Puppets;
using SkiaSharp;

namespace Morvesk.Content.Art.Scenery;

/// <summary>The room for two friends: a small stage for each of them, the curtain in front of an empty one, and the plates of the room number.</summary>
public static class RoomStage
{
    const float Width = 616, Height = 264, Notch = 14;

    public static IEnumerable<Painting> Pictures =>
    [
        new("ground-room", 852, 1386, PaintWall),
        new("room-own", Width, Height, (canvas, box) => PaintSide(canvas, box, new(112, 110), new(0xFF, 0xDC, 0x94), new(0xEC, 0x78, 0x38),
            Palette.Vermilion.Darker(0.28f), Palette.LacquerRed, Palette.LacquerRed.Darker(0.2f))),
        new("room-other", Width, Height, (canvas, box) => PaintSide(canvas, box, new(512, 110), new(0xE6, 0xEE, 0xF0), new(0x7E, 0xA0, 0xC6),
            Palette.Indigo, Palette.Indigo.Darker(0.45f), Palette.Indigo.Darker(0.55f))),
        new("room-frame-own", Width, Height, (canvas, box) => PaintFrame(canvas, box, Palette.GoldLight)),
        new("room-frame-other", Width, Height, (canvas, box) => PaintFrame(canvas, box, Palette.Silver)),
        new("room-curtain", Width, Height, PaintCurtain),
        new("room-number", 52, 70, PaintPlate),
    ];

    static void PaintWall(SKCanvas canvas, SKRect box)
    {
        using var wall = Shapes.Box(box);
        canvas.FillRadialGradient(wall, new(box.MidX, 545), 860, Palette.LacquerRed.Lighter(0.1f), Palette.LacquerRed, Palette.LacquerWarm);
        canvas.DrawClipped(wall, () => canvas.DrawPattern(CutPattern.Coins, box, 64, Palette.Gold.Fade(0.1f)));
        canvas.Mottle(wall, 0.3f);
    }

    static SKPath CreateOutline(SKRect box) => Shapes.Plaque(new(box.Left + 4, box.Top + 4, box.Right - 4, box.Bottom - 8), Notch);

    static void PaintSide(SKCanvas canvas, SKRect box, SKPoint light, params SKColor[] colours)
    {
        using var stage = CreateOutline(box);
        using (var shade = stage.Moved(0, 4)) canvas.FillBlurred(shade, Palette.Shade.Fade(0.8f), 3);
        canvas.FillRadialGradient(stage, light, 470, colours);
        canvas.Mottle(stage, 0.24f);
    }

    static void PaintFrame(SKCanvas canvas, SKRect box, SKColor metal)
    {
        using var stage = CreateOutline(box);
        canvas.Stroke(stage, Palette.Ink, 7);
        canvas.Stroke(stage, metal, 2.6f);
    }

    /// <summary>A half-drawn curtain, gathered by a cord over the left part of the stage. The right part is open.</summary>
    static void PaintCurtain(SKCanvas canvas, SKRect box)
    {
        using var stage = CreateOutline(box);
        var cloth = Shapes.ParseCached("M0,0 L430,0 C424,60 396,116 352,152 C372,190 380,230 382,264 L0,264 Z");
        canvas.DrawClipped(stage, () =>
        {
            using (var shade = cloth.Moved(7, 3)) canvas.FillBlurred(shade, Palette.Lacquer.Fade(0.8f), 12);
            canvas.DrawClipped(cloth, () =>
            {
                Stage.PaintDrape(canvas, new(-20, 0, 460, 264), 6);
                using var dark = Shapes.Box(box);
                canvas.FillRadialGradient(dark, new(380, 20), 460, Palette.Lacquer.Fade(0), Palette.Lacquer.Fade(0.3f), Palette.Lacquer.Fade(0.5f));
            });
            canvas.Stroke(cloth, Palette.Ink, 5);
            canvas.Stroke(cloth, Palette.Gold.Fade(0.85f), 2.2f);
            canvas.Stroke("M350,152 C380,146 420,150 452,138", Palette.Ink, 9);
            canvas.Stroke("M350,152 C380,146 420,150 452,138", Palette.Gold, 5);
        });
    }

    static void PaintPlate(SKCanvas canvas, SKRect box)
    {
        using var wood = Shapes.Plaque(new(box.Left + 2, box.Top + 2, box.Right - 2, box.Bottom - 6), 7);
        using (var shade = wood.Moved(0, 3)) canvas.FillBlurred(shade, Palette.Shade.Fade(0.8f), 2);
        canvas.FillGradient(wood, Palette.LampCore, Palette.Parchment, Palette.ParchmentDeep);
        canvas.Mottle(wood, 0.2f);
        canvas.Stroke(wood, Palette.Ink, 4);
        canvas.Stroke(wood, Palette.Gold, 1.6f);
    }
}
