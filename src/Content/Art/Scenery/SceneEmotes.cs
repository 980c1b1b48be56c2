using Morvesk.Content.Art.Basics;
using Morvesk.Content.Art.Interface;
using SkiaSharp;

namespace Morvesk.Content.Art.Scenery;

/// <summary>The mood of somebody in a scene, cut out of paper and held over their head on a wire.</summary>
static class SceneEmotes
{
    const float Middle = 56, LineWidth = 4.4f;

    public static IEnumerable<Painting> Pictures =>
    [
        Create("joy", Round, PaintLaugh),
        Create("love", Round, static canvas => PaintShape(canvas, "M0,24 C-35,-2 -26,-28 -10,-25 C-3,-24 0,-17 0,-14 C0,-17 3,-24 10,-25 C26,-28 35,-2 0,24 Z", Palette.Vermilion)),
        Create("anger", Burst, static canvas => canvas.DrawIcon(Icon.Burning, 0, 0, 54, new(0xE8, 0x5A, 0x22), Palette.Ink)),
        Create("surprise", Burst, static canvas =>
        {
            PaintShape(canvas, "M-8,-27 C-8,-34 8,-34 8,-27 L4.5,7 C4,10 -4,10 -4.5,7 Z", Palette.Vermilion);
            PaintShape(canvas, "M-7,21 A7,7 0 1 0 7,21 A7,7 0 1 0 -7,21 Z", Palette.Vermilion);
        }),
        Create("question", Round, static canvas => canvas.WriteOutlined("?", 0, 25, 70, Palette.Indigo, Palette.Ink, 1.6f)),
        Create("thought", Cloud, static canvas => canvas.Stroke("M0,3 C5,-6 15,0 11,9 C5,21 -16,15 -16,-1 C-16,-21 13,-26 23,-8", Palette.Indigo, 6.5f)),
        Create("silence", Round, static canvas =>
        {
            for (var x = -19; x <= 19; x += 19)
                canvas.Dot(x, 2, 6.4f, Palette.Ink);
        }),
    ];

    static SKPath Round => Shapes.ParseCached("M-42,-2 C-42,-54 42,-54 42,-2 C42,28 20,37 8,38 L0,52 L-8,38 C-20,37 -42,28 -42,-2 Z");

    static SKPath Burst => Shapes.ParseCached(
        "M-8,38 L-24,42 L-26,28 L-43,26 L-36,11 L-49,0 L-37,-11 L-42,-28 L-26,-29 L-20,-45 L-7,-37 L4,-50 L13,-38 L28,-43 L30,-27 L45,-23 L38,-8 L49,3 L37,13 L41,28 L26,29 L23,42 L8,38 L0,52 Z");

    static SKPath Cloud => Shapes.ParseCached(
        "M-22,31 C-40,36 -50,18 -39,7 C-52,-6 -42,-27 -26,-24 C-23,-43 2,-47 9,-33 C25,-44 45,-29 36,-13 C51,-5 46,19 32,18 C32,34 11,41 3,30 C-3,39 -17,40 -22,31 Z");

    static Painting Create(string mood, SKPath sheet, Action<SKCanvas> paint) => new($"emote-{mood}", 112, 112, (canvas, _) =>
        canvas.DrawAt(Middle, Middle, 1, () =>
        {
            canvas.FillBlurred(sheet, Palette.Shade.Fade(0.55f), 4);
            canvas.Stroke(sheet, Palette.Ink, LineWidth * 2);
            canvas.FillRadialGradient(sheet, new(0, -10), 60, Palette.LampCore, Palette.Bone, Palette.Parchment);
            paint(canvas);
        }));

    static void PaintLaugh(SKCanvas canvas)
    {
        foreach (var x in new[] { -17, 17 })
            canvas.Stroke($"M{x - 10},-9 Q{x},-24 {x + 10},-9", Palette.Ink, 5);
        PaintShape(canvas, "M-24,2 Q0,9 24,2 C21,34 -21,34 -24,2 Z", Palette.Vermilion);
    }

    static void PaintShape(SKCanvas canvas, string outline, SKColor colour)
    {
        var shape = Shapes.ParseCached(outline);
        canvas.Stroke(shape, Palette.Ink, LineWidth);
        canvas.Fill(shape, colour);
    }
}
