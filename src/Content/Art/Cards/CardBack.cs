using Morvesk.Content.Art.Basics;
using Morvesk.Content.Art.Interface;
using Morvesk.Content.Art.Puppets;
using SkiaSharp;

namespace Morvesk.Content.Art.Cards;

/// <summary>In the order of their ids.</summary>
public enum Sleeve { Lacquer = 1, Clouds, Waves, PlumBlossom, Bronze, Crane, Tiger, Dragon, Phoenix, Bamboo, NightMarket, Lantern }

/// <summary>The back of a card: a lacquered board with a woven ground and one medallion.</summary>
public static class CardBack
{
    public static void Paint(SKCanvas canvas, SKRect box, Sleeve sleeve)
    {
        var unit = box.Width / 300;
        var (ground, metal, pattern, sign) = sleeve switch
        {
            Sleeve.Clouds => (Palette.Indigo, Palette.Silver, CutPattern.Clouds, "雲"),
            Sleeve.Waves => (new SKColor(0x1E, 0x4A, 0x5E), Palette.Parchment, CutPattern.Waves, "江"),
            Sleeve.PlumBlossom => (Palette.Plum, new SKColor(0xF2, 0xB8, 0xB4), CutPattern.Petals, "梅"),
            Sleeve.Bronze => (Palette.Jade.Darker(0.25f), Palette.GoldLight, CutPattern.Coins, "銅"),
            Sleeve.Crane => (new SKColor(0x8E, 0xA6, 0xB0), Palette.Vermilion, CutPattern.Clouds, "鶴"),
            Sleeve.Tiger => (new SKColor(0xB4, 0x6A, 0x1C), new SKColor(0x2A, 0x18, 0x10), CutPattern.Waves, "虎"),
            Sleeve.Dragon => (new SKColor(0x1C, 0x5A, 0x4A), Palette.Gold, CutPattern.Scales, "龍"),
            Sleeve.Phoenix => (new SKColor(0xB8, 0x4A, 0x1E), Palette.GoldLight, CutPattern.Petals, "鳳"),
            Sleeve.Bamboo => (new SKColor(0x4E, 0x6E, 0x2E), Palette.Parchment, CutPattern.Lattice, "竹"),
            Sleeve.NightMarket => (new SKColor(0x26, 0x20, 0x36), Palette.Silver, CutPattern.Coins, "夜"),
            Sleeve.Lantern => (new SKColor(0x7E, 0x16, 0x16), new SKColor(0xF2, 0x9A, 0x3E), CutPattern.Studs, "燈"),
            _ => (Palette.LacquerRed.Mix(Palette.Vermilion, 0.35f), Palette.Gold, CutPattern.Meander, "漆"),
        };
        using var outline = Shapes.Box(box, 11 * unit);
        canvas.Soft(outline, SKColors.Black.Fade(0.6f), 5 * unit);
        canvas.FillRound(outline, new SKPoint(box.MidX, box.MidY), box.Height * 0.62f, ground.Lighter(0.22f), ground, ground.Darker(0.55f));
        canvas.Inside(outline, () => canvas.Cut(pattern, box, 30 * unit, metal.Fade(0.28f)));
        canvas.Mottle(outline, 0.4f, 0.6f);
        foreach (var (inset, width) in new[] { (3f, 3f), (13f, 1.6f), (18f, 1.6f) })
        {
            using var line = Shapes.Box(Lacquer.Shrink(box, inset * unit), 9 * unit);
            canvas.Line(line, metal, width * unit);
        }
        Lacquer.Corners(canvas, box, 60 * unit, metal);
        PaintMedallion(canvas, box.MidX, box.MidY, unit, ground, metal, sign);
    }

    static void PaintMedallion(SKCanvas canvas, float x, float y, float unit, SKColor ground, SKColor metal, string sign)
    {
        canvas.At(x, y, unit, () =>
        {
            using var petals = Shapes.Build(b =>
            {
                for (var i = 0; i < 12; i++) b.AddCircle(78 * MathF.Cos(i * MathF.Tau / 12), 78 * MathF.Sin(i * MathF.Tau / 12), 22);
            });
            canvas.Line(petals, Palette.Ink, 6);
            canvas.Fill(petals, ground.Darker(0.35f));
            canvas.Line(petals, metal, 2);
            using var disc = Shapes.Circle(0, 0, 80);
            canvas.FillRound(disc, new SKPoint(0, -20), 100, Palette.LampCore, Palette.Parchment, Palette.ParchmentDeep);
            canvas.Mottle(disc, 0.4f, 0.5f);
            canvas.Line(disc, Palette.Ink, 6);
            canvas.Line(disc, metal, 3);
            canvas.Write(sign, 0, 36, 100, ground.Darker(ground.Red > 0x80 && ground.Green > 0x80 ? 0.75f : 0.25f), SKTextAlign.Center);
        });
    }
}
