using Morvesk.Content.Art.Basics;
using Morvesk.Content.Art.Puppets;
using SkiaSharp;

namespace Morvesk.Content.Art.Scenery;

/// <summary>The story map, painted flat on a hide. It is too large for one texture, so it comes in four quarters.</summary>
public static class StoryMapPainting
{
    /// <summary>Map units per degree, the same as for the places, and pixels per unit.</summary>
    const float LongitudeScale = 1.23f, LatitudeScale = 1.43f, PixelsPerUnit = 60;

    /// <summary>The middle of the map.</summary>
    const float CentreLongitude = 113, CentreLatitude = 35;

    const float Width = 40 * PixelsPerUnit, Height = 34 * PixelsPerUnit;

    static readonly SKColor Water = new(0x3A, 0x7A, 0x92), Wood = new(0x5C, 0x7C, 0x52);

    /// <summary>Rivers from their springs to the sea, by longitude and latitude, with their width at the mouth.</summary>
    static readonly StoryRiver[] Rivers =
    [
        // The Yellow River around its great bend, and the Wei
        CreateRiver(26, (99.6f, 35.2f), (101.6f, 36.1f), (103.8f, 36.1f), (105.4f, 37.5f), (106.3f, 38.6f), (106.9f, 40.3f),
            (109f, 40.7f), (111f, 40.2f), (110.6f, 37.6f), (110.3f, 34.7f), (112f, 34.95f), (113.8f, 35.05f),
            (115.3f, 35.55f), (116.2f, 36.4f), (117.5f, 37.3f), (118.9f, 37.8f)),
        CreateRiver(13, (104.2f, 35f), (105.7f, 34.65f), (107.2f, 34.25f), (108.9f, 34.55f), (110.3f, 34.7f)),
        // The Long River and the Han
        CreateRiver(30, (98.6f, 29.4f), (99.9f, 27.1f), (101.8f, 26.2f), (103.6f, 27.6f), (104.7f, 28.8f), (106.6f, 29.6f),
            (108.5f, 30.8f), (110.6f, 31.05f), (111.9f, 30.3f), (113.1f, 29.5f), (114.3f, 30.6f), (115.8f, 29.8f),
            (117.1f, 30.6f), (118.2f, 31.6f), (119.6f, 32.25f), (122.4f, 31.5f)),
        CreateRiver(14, (106.4f, 33.2f), (108.6f, 32.8f), (110.8f, 32.8f), (112.1f, 32.1f), (112.6f, 31.1f), (114.3f, 30.6f)),
        // The Huai, the Zhang before Julu, the Lu in the far south-west, and the Pearl River
        CreateRiver(14, (113.4f, 32.4f), (115.4f, 32.5f), (117.2f, 32.8f), (118.5f, 33.1f), (119.9f, 34f), (120.4f, 34.2f)),
        CreateRiver(11, (113.3f, 36.5f), (114.4f, 36.35f), (115.2f, 36.9f), (116.3f, 37.9f), (117.9f, 39f)),
        CreateRiver(12, (100.1f, 30.6f), (101.2f, 28.6f), (102.4f, 27.5f), (103.6f, 27.6f)),
        CreateRiver(12, (102.9f, 24.8f), (106f, 24.1f), (109.4f, 23.6f), (112.6f, 23f)),
    ];

    /// <summary>Lakes along the Long River: centre and size.</summary>
    static readonly (float Longitude, float Latitude, float Size)[] Lakes = [(112.9f, 29.1f, 1.2f), (116.3f, 29.6f, 0.9f), (120.1f, 31.1f, 0.6f)];

    /// <summary>Ships: position, and whether they sail west.</summary>
    static readonly (float Longitude, float Latitude, bool IsWestward)[] Ships =
    [
        (115.1f, 30.2f, false), (112.4f, 29.95f, true), (118.9f, 32f, false), (107.6f, 30.25f, true),
        (117f, 36.95f, false), (111.3f, 34.83f, true), (107.9f, 40.55f, false), (119.3f, 38.3f, false), (121.2f, 35f, true),
        (123.2f, 36.1f, false), (123f, 32.6f, true), (122.9f, 29.3f, false), (121.1f, 26.2f, true),
    ];

    static readonly (float Longitude, float Latitude)[] Coast =
    [
        (124.6f, 47.5f), (123.6f, 41.4f), (121.9f, 40.8f), (121.3f, 39f), (120.6f, 40.1f), (119.2f, 39.5f), (117.7f, 38.9f),
        (118.2f, 38.1f), (119f, 37.3f), (120.4f, 37.75f), (122.5f, 37.4f), (122f, 36.8f), (120.4f, 36f), (119.4f, 35.2f), (120.2f, 34.3f),
        (120.9f, 33f), (121.9f, 31.9f), (121.9f, 30.9f), (120.9f, 30.4f), (121.9f, 29.8f), (121.5f, 28.4f),
        (120.4f, 27.2f), (119.6f, 25.6f), (118f, 24.4f), (116.4f, 23f), (114f, 22.4f), (112f, 21.6f), (112f, 20f),
    ];

    /// <summary>Each is one or more rows of peaks.</summary>
    static readonly (float Longitude, float Latitude, float ToLongitude, float ToLatitude, int Rows)[] MountainRanges =
    [
        (113.4f, 35.9f, 114.3f, 39.8f, 2), // Taihang
        (104.6f, 33.75f, 110.9f, 33.85f, 2), // Qinling
        (116.8f, 36.1f, 118.2f, 36.3f, 2), // Tai
        (114.4f, 31.5f, 116.3f, 31.1f, 2), // Dabie
        (109.2f, 31.6f, 110.5f, 30.1f, 2), // the gorges
        (101f, 33.2f, 102.2f, 29.6f, 4), // the west
        (99f, 36.9f, 102.8f, 38.2f, 2), (104.5f, 26.4f, 109f, 26f, 2), (110f, 25f, 116.6f, 25.8f, 2), (117.2f, 27f, 119f, 28.6f, 2),
        (114.2f, 28.3f, 115.2f, 28.9f, 2), (109f, 28f, 111f, 28.9f, 2), (103.9f, 30.7f, 105.4f, 31.6f, 1), (115f, 40.9f, 119f, 41.5f, 2),
        (108f, 41.9f, 112.6f, 42f, 2), (106.4f, 35.2f, 106.7f, 36.7f, 1), (98.4f, 33f, 100f, 34.4f, 3), (111.3f, 36.2f, 111.6f, 38.4f, 1),
        (115.95f, 34f, 116.75f, 34.05f, 1), // Mang and Dang
    ];

    public static IEnumerable<Painting> Quarters => Enumerable.Range(0, 4).Select(quarter => new Painting(
        $"img_mapmat_0{quarter + 1}", Width / 2, Height / 2, (canvas, _) =>
            canvas.DrawAt(-(quarter % 2) * Width / 2, -(quarter / 2) * Height / 2, 1, () => Paint(canvas))));

    static void Paint(SKCanvas canvas)
    {
        var all = SKRect.Create(Width, Height);
        using (var hide = Shapes.Box(all))
        {
            canvas.FillRadialGradient(hide, new(all.MidX, all.MidY), 1500, Palette.LampCore.Mix(Palette.Parchment, 0.7f),
                Palette.Parchment.Mix(Palette.ParchmentDeep, 0.4f), new(0xC0, 0x86, 0x48), new(0x8A, 0x50, 0x2C));
            canvas.Mottle(hide, 0.3f, 2.2f);
        }
        PaintRiversAndLakes(canvas);
        using var sea = CreateSea();
        canvas.FillBlurred(sea, Palette.Umber.Fade(0.5f), 12);
        canvas.FillGradient(sea, new(0x2E, 0x5E, 0x78), new(0x62, 0x9C, 0xA2));
        canvas.DrawClipped(sea, () => canvas.DrawPattern(CutPattern.Waves, all, 34, Palette.LampCore.Fade(0.3f)));
        canvas.Stroke(sea, Palette.Ink, 5);

        var dice = new Dice(5);
        var peaks = new List<(float X, float Y, float Size)>();
        foreach (var range in MountainRanges)
        {
            var (from, to) = (ToMapPoint(range.Longitude, range.Latitude), ToMapPoint(range.ToLongitude, range.ToLatitude));
            var count = Math.Max(2, (int)(SKPoint.Distance(from, to) / 52));
            for (var row = 0; row < range.Rows; row++)
                for (var i = 0; i < count; i++)
                {
                    var fraction = (i + dice.Between(-0.25f, 0.25f)) / (count - 1);
                    var (direction, normal) = (to - from, new SKPoint(from.Y - to.Y, to.X - from.X));
                    var offset = (row - (range.Rows - 1) / 2f) * 50 / Math.Max(1, normal.Length);
                    peaks.Add((from.X + direction.X * fraction + normal.X * offset,
                        from.Y + direction.Y * fraction + normal.Y * offset, dice.Between(0.6f, 1.05f)));
                }
        }
        foreach (var (x, y, size) in peaks.OrderBy(peak => peak.Y))
            PaintPeak(canvas, x, y, size, dice.Between(0, 1) > 0.5f);
        for (var grove = 0; grove < 190; grove++)
        {
            var position = ToMapPoint(dice.Between(100, 121), dice.Between(24, 41));
            var isFree = !sea.Contains(position.X + 36, position.Y) && !Array.Exists(Rivers, river => river.IsNear(position, 26))
                && !peaks.Exists(peak => SKPoint.Distance(new(peak.X, peak.Y), position) < 46)
                && !Array.Exists(Lakes, lake => SKPoint.Distance(ToMapPoint(lake.Longitude, lake.Latitude), position) < 90);
            if (isFree)
                PaintGrove(canvas, position, dice);
        }
        foreach (var (longitude, latitude, isWestward) in Ships)
            Buildings.PaintShip(canvas, ToMapPoint(longitude, latitude).X, ToMapPoint(longitude, latitude).Y, 0.28f,
                new(0x5A, 0x2A, 0x1E), Palette.Parchment, isWestward);
        using var rim = Shapes.Box(SKRect.Inflate(all, -7, -7), 18);
        canvas.Stroke(rim, Palette.Umber.Fade(0.8f), 14);
        canvas.Stroke(rim, Palette.Gold.Fade(0.7f), 3);
    }

    static SKPoint ToMapPoint(float longitude, float latitude) => new(
        Width / 2 + (longitude - CentreLongitude) * LongitudeScale * PixelsPerUnit,
        Height / 2 - (latitude - CentreLatitude) * LatitudeScale * PixelsPerUnit);

    static StoryRiver CreateRiver(float width, params (float Longitude, float Latitude)[] coordinates)
    {
        using var course = CreateCurve(coordinates);
        return new(course, width);
    }

    static SKPath CreateSea()
    {
        using var shore = CreateCurve(Coast);
        return Shapes.Build(b =>
        {
            b.AddPath(shore);
            b.LineTo(Width + 40, Height + 40);
            b.LineTo(Width + 40, -40);
            b.Close();
        });
    }

    /// <summary>Draws all banks before any water, so that rivers join.</summary>
    static void PaintRiversAndLakes(SKCanvas canvas)
    {
        var lakes = Lakes.Select(lake => (ToMapPoint(lake.Longitude, lake.Latitude), lake.Size)).ToArray();
        var form = Shapes.ParseCached(
            "M-58,4 C-50,-12 -30,-8 -18,-20 C-2,-36 20,-30 26,-18 C34,-4 56,-6 54,8 C50,24 22,18 8,26 C-10,36 -26,22 -40,22 C-54,22 -62,14 -58,4 Z");
        foreach (var river in Rivers)
            river.Fill(canvas, Palette.Ink, rim: 3);
        foreach (var (at, size) in lakes)
            canvas.DrawAt(at.X, at.Y, size, () => canvas.Stroke(form, Palette.Ink, 6));
        foreach (var river in Rivers)
            river.Fill(canvas, Water);
        foreach (var (at, size) in lakes)
            canvas.DrawAt(at.X, at.Y, size, () =>
            {
                canvas.Fill(form, Water);
                canvas.DrawClipped(form, () => canvas.DrawPattern(CutPattern.Waves, form.Bounds, 26, Palette.LampCore.Fade(0.3f)));
            });
        foreach (var river in Rivers)
            river.Fill(canvas, new SKColor(0x9C, 0xC8, 0xC0).Fade(0.8f), widthFraction: 0.28f);
    }

    /// <summary>A smooth line through all points.</summary>
    static SKPath CreateCurve((float Longitude, float Latitude)[] coordinates) => Shapes.Build(b =>
    {
        var points = Array.ConvertAll(coordinates, point => ToMapPoint(point.Longitude, point.Latitude));
        b.MoveTo(points[0]);
        for (var i = 0; i < points.Length - 1; i++)
        {
            var (before, from, to, after) = (points[Math.Max(0, i - 1)], points[i], points[i + 1], points[Math.Min(points.Length - 1, i + 2)]);
            b.CubicTo(new(from.X + (to.X - before.X) / 6, from.Y + (to.Y - before.Y) / 6),
                new(to.X - (after.X - from.X) / 6, to.Y - (after.Y - from.Y) / 6), to);
        }
    });

    static void PaintGrove(SKCanvas canvas, SKPoint at, Dice dice)
    {
        for (var i = 0; i < 4; i++)
            canvas.DrawAt(at.X + (i * 17 % 44) - 20 + dice.Between(-4, 4), at.Y + i * 5 - 8, dice.Between(0.5f, 0.75f), () =>
            {
                canvas.Stroke("M0,2 L0,14", Palette.Ink, 3);
                var crown = Shapes.ParseCached("M0,-20 C9,-14 13,-2 8,5 C4,9 -4,9 -8,5 C-13,-2 -9,-14 0,-20 Z");
                canvas.FillGradient(crown, Wood.Lighter(0.15f), Wood.Darker(0.25f));
                canvas.Stroke(crown, Palette.Ink, 2.2f);
            });
    }

    static void PaintPeak(SKCanvas canvas, float x, float y, float size, bool isMirrored) => canvas.DrawAt(x, y, size, () =>
    {
        var form = Shapes.ParseCached("M-46,30 C-30,18 -22,-30 -4,-44 C10,-38 14,-8 24,-4 C34,2 38,24 50,30 C20,36 -20,36 -46,30 Z");
        canvas.FillGradient(form, new(0x3E, 0x7A, 0x6C), new(0x8E, 0xA8, 0x7C), Palette.ParchmentDeep);
        canvas.Stroke("M-4,-42 C-8,-20 4,-8 -4,14 M-18,-10 C-16,4 -24,10 -24,22 M20,0 C16,10 24,16 20,26", Palette.Ink.Fade(0.55f), 2.4f);
        canvas.Stroke("M-46,30 C-30,18 -22,-30 -4,-44 C10,-38 14,-8 24,-4 C34,2 38,24 50,30", Palette.Ink, 3.6f);
    }, isMirrored: isMirrored);
}
