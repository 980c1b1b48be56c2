using Morvesk.Content.Art.Basics;
using Morvesk.Content.Art.Puppets;
using SkiaSharp;

namespace Morvesk.Content.Art.Scenery;

/// <summary>Man-made things in the backdrops: halls, gates, tents, ships and flags, all as cut paper.</summary>
public static class Buildings
{
    const string RoofOutline = "M-100,6 C-78,4 -62,-8 -48,-34 L48,-34 C62,-8 78,4 100,6 C96,12 92,14 84,14 L-84,14 C-92,14 -96,12 -100,6 Z";

    /// <summary>A hall of one or more storeys with upturned eaves. Origin at the middle of its foot; a storey is about 80 high.</summary>
    public static void PaintHall(SKCanvas canvas, float x, float y, float scale, int storeys, SKColor roof, SKColor wall, SKColor light)
    {
        canvas.DrawAt(x, y, scale, () =>
        {
            for (var i = 0; i < storeys; i++)
            {
                var shrink = 1 - i * 0.2f;
                canvas.DrawAt(0, -i * 74 * (1 - i * 0.08f), shrink, () => PaintStorey(canvas, roof, wall, light));
            }
            var top = storeys - 1;
            canvas.DrawAt(0, -top * 74 * (1 - top * 0.08f), 1 - top * 0.2f, () =>
                canvas.Stroke("M-48,-79 L48,-79 M-48,-79 L-55,-90 M48,-79 L55,-90", roof.Darker(0.3f), 7));
        });
    }

    static void PaintStorey(SKCanvas canvas, SKColor roof, SKColor wall, SKColor light)
    {
        using var body = Shapes.Box(new SKRect(-70, -44, 70, 0));
        canvas.FillGradient(body, wall.Darker(0.2f), wall);
        for (var i = -2; i <= 2; i++)
        {
            using var window = Shapes.Box(new SKRect(i * 26 - 9, -30, i * 26 + 9, -6));
            canvas.FillGradient(window, light, light.Darker(0.15f));
            canvas.DrawAt(i * 26, 0, 1, () => canvas.Stroke("M0,-30 L0,-6 M-9,-18 L9,-18", wall.Darker(0.4f), 1.8f));
        }
        canvas.DrawAt(0, -44, 1, () =>
        {
            var outline = Shapes.ParseCached(RoofOutline);
            Paper.PaintSheet(canvas, outline, roof, roof.Darker(0.25f));
            canvas.Stroke("M-40,-30 C-46,-12 -52,-2 -58,12 M-20,-32 C-22,-14 -26,0 -28,12 M0,-32 L0,12 M20,-32 C22,-14 26,0 28,12 " +
                "M40,-30 C46,-12 52,-2 58,12",
                roof.Lighter(0.45f).Fade(0.7f), 1.6f);
        });
    }

    /// <summary>A fortress gate with battlements and a hall on top.</summary>
    public static void PaintGate(SKCanvas canvas, float x, float y, float scale, SKColor wall, SKColor roof, SKColor light)
    {
        canvas.DrawAt(x, y, scale, () =>
        {
            canvas.Translate(0, -96);
            PaintHall(canvas, 0, 0, 0.86f, 1, roof, wall.Darker(0.2f), light);
            canvas.Translate(0, 96);
            using var body = Shapes.Build(b =>
            {
                b.MoveTo(-130, 0);
                for (var i = 0; i < 13; i++)
                {
                    var left = -120 + i * 18.5f;
                    b.LineTo(left, i % 2 == 0 ? -104 : -94);
                    b.LineTo(left + 18.5f, i % 2 == 0 ? -104 : -94);
                }
                b.LineTo(130, 0);
                b.Close();
            });
            Paper.PaintSheet(canvas, body, wall, wall.Darker(0.3f));
            canvas.DrawClipped(body, () => canvas.Stroke("M-130,-74 L130,-74 M-130,-50 L130,-50 M-130,-26 L130,-26 M-90,-74 L-90,-50 M-50,-50 " +
                "L-50,-26 M60,-74 L60,-50 M92,-50 L92,-26",
                wall.Lighter(0.4f).Fade(0.5f), 1.5f));
            canvas.Fill(Shapes.ParseCached("M-28,0 L-28,-40 C-28,-72 28,-72 28,-40 L28,0 Z"), Palette.Lacquer);
            canvas.FillGradient(Shapes.ParseCached("M-20,0 L-20,-38 C-20,-62 20,-62 20,-38 L20,0 Z"), light.Darker(0.25f), light);
        });
    }

    public static void PaintTent(SKCanvas canvas, float x, float y, float scale, SKColor cloth, SKColor trim)
    {
        canvas.DrawAt(x, y, scale, () =>
        {
            var outline = Shapes.ParseCached("M-76,0 L-64,-44 C-40,-56 -16,-78 0,-102 C16,-78 40,-56 64,-44 L76,0 Z");
            Paper.PaintSheet(canvas, outline, cloth, cloth.Darker(0.35f));
            canvas.DrawClipped(outline, () =>
            {
                canvas.DrawPattern(CutPattern.Clouds, new SKRect(-80, -84, 80, -48), 26, trim.Fade(0.6f));
                canvas.Stroke("M-66,-42 C-30,-36 30,-36 66,-42", trim, 4);
                canvas.Fill(Shapes.ParseCached("M-16,2 L0,-40 L16,2 Z"), Palette.GoldLight);
            });
            canvas.Stroke("M0,-100 L0,-120", trim.Darker(0.2f), 3);
            canvas.Fill(Shapes.ParseCached("M0,-120 L26,-114 L0,-106 Z"), Palette.Vermilion);
        });
    }

    public static void PaintBanner(SKCanvas canvas, float x, float y, float scale, SKColor cloth, string sign)
    {
        canvas.DrawAt(x, y, scale, () =>
        {
            canvas.Stroke("M0,0 L0,-150", Palette.Lacquer, 4.5f);
            var outline = Shapes.ParseCached("M2,-146 L34,-142 L32,-66 L22,-74 L14,-62 L2,-70 Z");
            Paper.PaintSheet(canvas, outline, cloth, cloth.Darker(0.25f));
            canvas.Write(sign, 18, -104, 24, Palette.Bone, SKTextAlign.Center);
        });
    }

    /// <summary>A war junk with ribbed sails.</summary>
    public static void PaintShip(SKCanvas canvas, float x, float y, float scale, SKColor hull, SKColor sail, bool isMirrored = false)
    {
        canvas.DrawAt(x, y, scale, () =>
        {
            canvas.Stroke("M-26,-8 L-26,-130 M34,-8 L34,-104", hull.Darker(0.4f), 5);
            foreach (var path in new[] { "M-24,-126 C6,-120 18,-84 12,-34 L-52,-30 C-48,-70 -44,-104 -24,-126 Z",
                "M36,-100 C58,-92 66,-66 62,-34 L18,-32 C20,-62 24,-86 36,-100 Z" })
            {
                var outline = Shapes.ParseCached(path);
                Paper.PaintSheet(canvas, outline, sail, sail.Darker(0.3f));
                canvas.DrawClipped(outline, () => canvas.Stroke("M-60,-104 L80,-96 M-60,-84 L80,-78 M-60,-64 L80,-60 M-60,-46 L80,-44",
                    hull.Darker(0.2f).Fade(0.8f), 2.4f));
            }
            var body = Shapes.ParseCached("M-96,-34 L-70,-26 L-70,-18 L60,-16 L92,-32 L84,8 C40,18 -50,18 -80,8 Z");
            Paper.PaintSheet(canvas, body, hull, hull.Darker(0.4f));
            canvas.Stroke("M-80,-8 C-30,-2 40,-2 84,-10", Palette.Gold.Fade(0.8f), 2.6f);
            for (var i = 0; i < 6; i++) canvas.Dot(-56 + i * 22, 3, 3.6f, Palette.GoldLight.Fade(0.9f));
        }, isMirrored: isMirrored);
    }
}
