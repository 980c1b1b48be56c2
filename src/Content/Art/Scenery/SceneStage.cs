using Morvesk.Content.Art.Basics;
using SkiaSharp;

namespace Morvesk.Content.Art.Scenery;

/// <summary>The stage of a scene without its backdrop: the lamp behind the cloth, the boards, and the sign for the next line.</summary>
public static class SceneStage
{
    public static IEnumerable<Painting> Pictures =>
    [
        // Wider than any window, since it moves behind the speaker.
        new("scene-lamp", 1704, 1386, PaintLamp),
        new("scene-boards", 852, 620, (canvas, box) =>
        {
            Grounds.PaintBoards(canvas, box);
            using var shade = Shapes.Box(box);
            canvas.FillGradient(shade, Palette.Shade.Fade(0.1f), Palette.Shade.Fade(0.8f), Palette.Lacquer);
        }),
        new("scene-next", 44, 34, (canvas, _) => canvas.DrawAt(22, 15, 1, () =>
        {
            var arrow = Shapes.ParseCached("M-17,-10 L17,-10 L0,14 Z");
            canvas.FillBlurred(arrow, new SKColor(0xFF, 0xA0, 0x30).Fade(0.8f), 6);
            canvas.Fill(arrow, Palette.GoldLight);
            canvas.Stroke(arrow, Palette.Ink, 2);
        })),
    ];

    static void PaintLamp(SKCanvas canvas, SKRect box)
    {
        using var cloth = Shapes.Box(box);
        canvas.FillRadialGradient(cloth, new(box.MidX, 525), 600, Palette.LampCore.Fade(0.72f), Palette.LampCore.Fade(0.42f),
            Palette.GoldLight.Fade(0.14f), Palette.Shade.Fade(0.34f), Palette.Shade.Fade(0.68f));
    }
}
