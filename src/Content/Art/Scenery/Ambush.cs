using Morvesk.Content.Art.Basics;
using SkiaSharp;

namespace Morvesk.Content.Art.Scenery;

/// <summary>A wall of reeds at night that grows from the lower edge, and the eyes behind it.</summary>
static class Ambush
{
    static readonly SKColor FarColour = new(0x1C, 0x34, 0x38), NearColour = new(0x2E, 0x58, 0x4C), Moonlight = new(0xB8, 0xD8, 0xD0);

    public static IEnumerable<Painting> Pictures =>
    [
        new("ambush-reeds", 640, 1200, PaintReeds),
        new("ambush-eyes", 460, 230, PaintEyes),
    ];

    static void PaintReeds(SKCanvas canvas, SKRect box)
    {
        var dice = new Dice(17);
        const int count = 74;
        for (var i = 0; i < count; i++)
        {
            var nearness = i / (float)count;
            var (x, height, lean) = (box.MidX + dice.Between(-290, 290), box.Height * dice.Between(0.66f, 0.98f) * (1 - nearness * 0.22f), dice.Between(-70, 70));
            var (foot, tip, width) = (box.Bottom, box.Bottom - height, dice.Between(9, 19));
            using var blade = Shapes.Build(b =>
            {
                b.MoveTo(new(x - width, foot));
                b.QuadTo(new(x - width * 0.6f, foot - height * 0.6f), new(x + lean, tip));
                b.QuadTo(new(x + width, foot - height * 0.55f), new(x + width, foot));
                b.Close();
            });
            canvas.FillGradient(blade, NearColour.Mix(Moonlight, 0.35f * nearness), FarColour.Mix(NearColour, nearness), Palette.Lacquer);
            canvas.Stroke(blade, Palette.Lacquer, 3);
            if (i % 5 == 0)
                PaintPlume(canvas, x + lean, tip, lean);
        }
    }

    static void PaintPlume(SKCanvas canvas, float x, float y, float lean) => canvas.DrawAt(x, y, 1, () =>
    {
        const string plume = "M0,60 C-20,30 -18,-10 0,-52 C18,-10 20,30 0,60 Z";
        canvas.FillGradient(Shapes.ParseCached(plume), Moonlight, new(0x7A, 0x8E, 0x80));
        canvas.Stroke(plume, Palette.Lacquer, 3);
    }, lean * 0.4f);

    static void PaintEyes(SKCanvas canvas, SKRect box)
    {
        foreach (var isRight in new[] { false, true })
            canvas.DrawAt(box.MidX + (isRight ? 104 : -104), box.MidY + 20, 1, () =>
            {
                const string eye = "M-84,-22 C-40,-46 30,-30 74,34 C30,44 -48,40 -84,-22 Z", brow = "M-104,-66 C-46,-84 34,-52 84,2 C34,-26 -40,-44 -104,-66 Z";
                canvas.FillBlurred(Shapes.ParseCached(eye), new SKColor(0xFF, 0xC8, 0x58).Fade(0.8f), 16);
                canvas.FillGradient(Shapes.ParseCached(eye), Palette.LampCore, Palette.GoldLight);
                canvas.Dot(6, 4, 23, Palette.Vermilion);
                canvas.Dot(6, 4, 11, Palette.Lacquer);
                canvas.Stroke(eye, Palette.Lacquer, 6);
                canvas.Fill(Shapes.ParseCached(brow), Palette.Lacquer);
                canvas.Stroke(brow, Moonlight.Fade(0.5f), 2);
            }, isMirrored: isRight);
    }
}
