using Morvesk.Content.Art.Basics;
using Morvesk.Content.Art.Puppets;
using SkiaSharp;

namespace Morvesk.Content.Art.Scenery;

/// <summary>
/// The four beasts of the sky as cut-out figures, about 120 wide around the origin, facing right. What moves is painted by itself, in the
/// same place.
/// </summary>
static class Beasts
{
    static readonly SKColor Azure = new(0x2E, 0x72, 0x8E), Black = new(0x3A, 0x36, 0x3C), White = new(0xFF, 0xF8, 0xEC);

    public static void Dragon(SKCanvas canvas)
    {
        foreach (var (x, y, turn) in new[] { (-26f, 18f, 20f), (20f, 14f, -14f) })
            canvas.At(x, y, 1, () => canvas.Piece("M-6,-8 C4,-4 8,6 6,14 L16,18 L8,21 L12,27 L3,23 L-2,28 L-3,18 C-8,10 -10,0 -6,-8 Z", Azure), turn: turn);
        using (var body = Serpent(t => new(-58 + 104 * t, 4 + 24 * MathF.Sin(t * 8.2f - 0.6f) - 22 * t), t => 2 + 11 * MathF.Sin(MathF.Min(1, t * 1.5f + 0.1f) * MathF.PI / 2)))
            canvas.Piece(body, Azure, CutPattern.Scales, 9);
        canvas.Line("M-60,-6 C-66,-14 -62,-22 -54,-24 M-60,-6 C-72,-8 -74,-16 -70,-22", Palette.Ink, 4);
    }

    public static void DragonHead(SKCanvas canvas) => canvas.At(46, -24, 1.15f, () =>
    {
        canvas.Line("M-4,-10 C-10,-18 -16,-22 -26,-22 M-12,-17 L-14,-26", Palette.Ink, 5);
        canvas.Line("M-4,-10 C-10,-18 -16,-22 -26,-22 M-12,-17 L-14,-26", Palette.GoldLight, 2.4f);
        canvas.Piece("M-14,-8 C-8,-16 4,-15 9,-9 L23,-9 C28,-5 26,0 20,1 L9,2 L20,7 C16,12 6,12 0,10 C-9,11 -17,4 -14,-8 Z", Azure);
        canvas.Line("M22,-4 C30,-8 32,-16 28,-22", Palette.Ink, 2);
        canvas.Dot(2, -5, 3, Palette.LampCore);
        canvas.Dot(3, -5, 1.5f, Palette.Ink);
    });

    public static void Bird(SKCanvas canvas)
    {
        foreach (var plume in new[] { "M-10,16 C-30,20 -42,40 -66,38", "M-8,18 C-22,32 -30,50 -50,58", "M-4,20 C-10,36 -14,50 -26,64" })
        {
            canvas.Line(plume, Palette.Ink, 10);
            canvas.Line(plume, Palette.Vermilion.Lighter(0.1f), 5.4f);
        }
        foreach (var (x, y) in new[] { (-66f, 38f), (-50f, 58f), (-26f, 64f) })
        {
            canvas.Dot(x, y, 8.5f, Palette.Ink);
            canvas.Dot(x, y, 6, Palette.GoldLight);
            canvas.Dot(x, y, 2.6f, Palette.Vermilion);
        }
        canvas.Piece("M-8,22 C-24,10 -18,-10 -4,-18 C-4,-32 8,-40 16,-32 L28,-28 L17,-23 C22,-6 16,16 -8,22 Z", Palette.Vermilion, CutPattern.Petals, 9);
        canvas.Line("M6,-36 C2,-46 -4,-48 -8,-50 M9,-37 C8,-46 6,-52 2,-56", Palette.Ink, 3);
        canvas.Dot(10, -29, 2.6f, Palette.LampCore);
    }

    public static void BirdFarWing(SKCanvas canvas) =>
        canvas.Piece("M6,-4 C12,-34 34,-46 56,-44 C48,-36 52,-30 44,-26 C48,-18 38,-14 38,-6 C34,4 16,8 6,-4 Z", Palette.Vermilion.Darker(0.15f), CutPattern.Scales, 9);

    public static void BirdWing(SKCanvas canvas) =>
        canvas.Piece("M-2,-4 C-14,-34 -36,-48 -60,-44 C-52,-36 -54,-30 -46,-26 C-48,-18 -38,-14 -36,-8 C-30,4 -12,8 -2,-4 Z", Palette.Vermilion.Lighter(0.08f), CutPattern.Scales, 9);

    public static void Tiger(SKCanvas canvas)
    {
        canvas.Piece("M-52,-4 C-46,-22 -14,-20 8,-20 C10,-26 12,-34 18,-34 L24,-30 L36,-31 L42,-36 C48,-32 47,-26 46,-22 C56,-16 58,-6 50,0 C44,6 34,8 28,6 " +
            "L34,30 L44,34 L44,40 L22,40 L12,14 C2,18 -14,18 -22,14 L-22,30 L-12,34 L-12,40 L-36,40 L-38,20 C-50,18 -56,8 -52,-4 Z", White.Darker(0.1f), CutPattern.Clouds, 13);
        // Wedges, as a brush leaves them.
        foreach (var (x, y, turn, length) in new[]
            { (-43f, -16f, -8f, 20f), (-32f, -19f, -5f, 25f), (-20f, -20f, -4f, 24f), (-8f, -20f, -3f, 22f), (4f, -20f, 2f, 17f), (-45f, 14f, -70f, 14f), (-37.5f, 24f, -82f, 11f), (30f, 14f, 100f, 12f), (32f, 24f, 104f, 11f) })
            canvas.At(x, y, 1, () => canvas.Fill(Shapes.Of($"M-2.6,0 C-1.6,{length * 0.6f:0} -0.6,{length * 0.8f:0} 0,{length:0} C1,{length * 0.8f:0} 2,{length * 0.5f:0} 2.6,0 Z"), Palette.Ink), turn: turn);
        // 王, the king's sign on its brow.
        canvas.Line("M24,-27 L34,-27 M25,-22.5 L33,-22.5 M24,-18 L34,-18 M29,-27 L29,-18", Palette.Vermilion, 2);
        canvas.Dot(40, -15, 4, Palette.Ink);
        canvas.Dot(40, -15, 2.9f, Palette.GoldLight);
        canvas.Dot(41, -15, 1.4f, Palette.Ink);
        canvas.Piece("M50,-13 L56,-10 L51,-7 Z", Palette.Vermilion);
        canvas.Line("M52,-5 C48,-1 42,-1 38,-4", Palette.Ink, 2);
        canvas.Line("M44,-6 L34,-9 M44,-4 L34,-4 M-32,36 L-32,40 M-24,36 L-24,40 M26,36 L26,40 M33,36 L33,40", Palette.Ink, 1.2f);
    }

    public static void TigerTail(SKCanvas canvas)
    {
        canvas.Line("M-48,-4 C-68,-6 -70,-30 -52,-40", Palette.Ink, 12);
        canvas.Line("M-48,-4 C-68,-6 -70,-30 -52,-40", White, 6.5f);
    }

    public static void Tortoise(SKCanvas canvas)
    {
        foreach (var x in new[] { -30f, 22f }) canvas.At(x, 20, 1, () => canvas.Piece("M-10,-6 L12,-6 L15,16 L-9,16 Z", Black.Lighter(0.12f)));
        canvas.Piece("M-50,20 C-50,-30 38,-34 46,20 C20,26 -26,26 -50,20 Z", Black.Lighter(0.06f), CutPattern.Coins, 17);
    }

    public static void TortoiseHead(SKCanvas canvas)
    {
        canvas.Piece("M36,12 C40,-8 52,-18 62,-12 C70,-6 66,4 58,4 C54,12 48,20 36,20 Z", Black.Lighter(0.12f));
        canvas.Dot(59, -6, 2.4f, Palette.LampCore);
    }

    public static void Snake(SKCanvas canvas)
    {
        using (var snake = Serpent(t => new(-60 + 92 * t, -8 - 34 * MathF.Sin(t * 2.7f) + 9 * MathF.Sin(t * 15)), t => 1.6f + 4.4f * MathF.Min(1, t * 2)))
            canvas.Piece(snake, Palette.Jade);
        canvas.Piece("M22,-34 C30,-44 44,-40 48,-32 C42,-26 30,-24 22,-28 Z", Palette.Jade);
        canvas.Dot(36, -35, 2, Palette.LampCore);
    }

    static SKPath Serpent(Func<float, SKPoint> at, Func<float, float> halfWidth)
    {
        const int steps = 60;
        var (upper, lower) = (new List<SKPoint>(), new List<SKPoint>());
        for (var i = 0; i <= steps; i++)
        {
            var t = i / (float)steps;
            var (here, next) = (at(t), at(t + 0.01f));
            var along = SKPoint.Normalize(next - here);
            var width = halfWidth(t);
            upper.Add(new(here.X + along.Y * width, here.Y - along.X * width));
            lower.Add(new(here.X - along.Y * width, here.Y + along.X * width));
        }
        lower.Reverse();
        return Shapes.Polygon([.. upper, .. lower]);
    }
}
