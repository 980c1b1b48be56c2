using Morvesk.Content.Art.Basics;
using SkiaSharp;

namespace Morvesk.Content.Art.Scenery;

/// <summary>The stage of a scene without its backdrop: the lamp behind the cloth, the boards, and the sign for the next line.</summary>
public static class SceneStage
{
    public static IEnumerable<Painting> Pictures =>
    [
        // Wider than any window, since it moves behind the speaker.
        new("scene-lamp", 1704, 1386, Lamp),
        new("scene-boards", 852, 620, (canvas, box) =>
        {
            Grounds.Boards(canvas, box);
            using var shade = Shapes.Box(box);
            canvas.FillDown(shade, Palette.Shade.Fade(0.1f), Palette.Shade.Fade(0.8f), Palette.Lacquer);
        }),
        new("scene-next", 44, 34, (canvas, _) => canvas.At(22, 15, 1, () =>
        {
            var drop = Shapes.Of("M-17,-10 L17,-10 L0,14 Z");
            canvas.Soft(drop, new SKColor(0xFF, 0xA0, 0x30).Fade(0.8f), 6);
            canvas.Fill(drop, Palette.GoldLight);
            canvas.Line(drop, Palette.Ink, 2);
        })),
    ];

    static void Lamp(SKCanvas canvas, SKRect box)
    {
        using var cloth = Shapes.Box(box);
        canvas.FillRound(cloth, new(box.MidX, 525), 600, Palette.LampCore.Fade(0.72f), Palette.LampCore.Fade(0.42f),
            Palette.GoldLight.Fade(0.14f), Palette.Shade.Fade(0.34f), Palette.Shade.Fade(0.68f));
    }
}
