using Morvesk.Content.Art.Basics;
using Morvesk.Content.Art.Interface;
using Morvesk.Content.Art.Puppets;
using SkiaSharp;

namespace Morvesk.Content.Art.Items;

/// <summary>Shown beside a player's name: emblems, titles and the medals of their rank.</summary>
public static class Insignia
{
    /// <summary>
    /// The names are for players, not for finding pictures. Never change an emblem's number: player accounts refer to it.
    /// A new one takes the next free number, wherever you add it.
    /// </summary>
    public static readonly (int Id, string Name, string Sign)[] Emblems =
    [
        (1, "Tiger", "虎"), (2, "Dragon", "龍"), (3, "Phoenix", "鳳"), (4, "Crane", "鶴"), (5, "Wolf", "狼"), (6, "Hawk", "鷹"),
        (7, "Horse", "馬"), (8, "Bear", "熊"), (9, "Pine", "松"), (10, "Bamboo", "竹"), (11, "Plum", "梅"), (12, "Orchid", "蘭"),
        (13, "Mountain", "山"), (14, "Water", "水"), (15, "Fire", "火"), (16, "Wind", "風"), (17, "Thunder", "雷"), (18, "Moon", "月"),
        (19, "Star", "星"), (20, "Sun", "日"), (21, "Loyalty", "忠"), (22, "Courage", "勇"), (23, "Wisdom", "智"), (24, "Kindness", "仁"),
    ];

    const string RankSigns = "卒士尉將帥王";

    static readonly (SKColor Ground, SKColor Metal)[] ColourSchemes =
    [
        (Palette.Vermilion, Palette.Gold), (Palette.Indigo, Palette.Silver), (Palette.Jade, Palette.GoldLight), (Palette.Plum, Palette.GoldLight),
        (new(0x3A, 0x34, 0x3C), Palette.Silver), (new(0xC9, 0x7A, 0x1E), Palette.GoldLight), (new(0x2F, 0x76, 0x92), Palette.Parchment),
    ];

    static readonly (SKColor Ground, SKColor Metal)[] Tiers =
    [
        (new(0x6A, 0x44, 0x2C), new(0xC0, 0x8E, 0x5C)), (new(0x4E, 0x58, 0x64), Palette.Silver), (new(0x8A, 0x5A, 0x1A), Palette.Gold),
        (Palette.Jade, Palette.GoldLight), (Palette.Indigo, Palette.Silver.Lighter(0.4f)), (Palette.Vermilion, Palette.GoldLight),
    ];

    /// <summary>A round badge with a woven ground and one character.</summary>
    public static Painting CreateEmblem(string name, int id) => new(name, 160, 160, (canvas, box) =>
    {
        var dice = new Dice(id);
        var (ground, metal) = dice.Pick<(SKColor, SKColor)>(ColourSchemes);
        var petals = dice.Pick(0, 8, 12, 16);
        canvas.DrawAt(box.MidX, box.MidY, 1, () =>
        {
            using var rim = petals == 0 ? Shapes.Circle(0, 0, 70) : Shapes.Star(0, 0, 75, petals == 8 ? 62 : 67, petals);
            PaintMedal(canvas, rim, metal);
            using var disc = Shapes.Circle(0, 0, 57);
            canvas.FillRadialGradient(disc, new(0, -20), 80, ground.Lighter(0.25f), ground, ground.Darker(0.4f));
            canvas.DrawClipped(disc, () => canvas.DrawPattern(dice.Pick(CutPattern.Clouds, CutPattern.Waves, CutPattern.Coins, CutPattern.Petals), disc.Bounds, 26, metal.Fade(0.3f)));
            canvas.Stroke(disc, Palette.Ink, 4);
            canvas.WriteOutlined(Emblems.First(emblem => emblem.Id == id).Sign, 0, 25, 70, Palette.LampCore, ground.Darker(0.65f), 4);
        });
    });

    /// <summary>A small board with a few words, such as a player's title.</summary>
    public static Painting CreatePlaque(string name, int id, string text) => new(name, 360, 66, (canvas, box) =>
    {
        var (ground, metal) = new Dice(id).Pick<(SKColor, SKColor)>(ColourSchemes);
        Lacquer.PaintBoard(canvas, new Borders(6, 3, 6, 11).Shrink(box), 10, ground.Darker(0.35f));
        var size = MathF.Min(25, 25 * 270 / MathF.Max(1, Lettering.MeasureWidth(text, 25)));
        canvas.Write(text, box.MidX, box.MidY + size * 0.36f - 4, size, Palette.Bone, SKTextAlign.Center);
        foreach (var x in new[] { 26f, box.Width - 26 })
        {
            using var stud = Shapes.Star(x, box.MidY - 4, 10, 4.6f, 4);
            canvas.Fill(stud, metal);
        }
    });

    /// <param name="tier">Counted from 0, the lowest.</param>
    /// <param name="stars">Steps reached within the tier.</param>
    public static Painting CreateRankMedal(string name, int tier, int stars) => new(name, 160, 160, (canvas, box) =>
    {
        tier = Math.Clamp(tier, 0, Tiers.Length - 1);
        var (ground, metal) = Tiers[tier];
        canvas.DrawAt(box.MidX, box.MidY - 4, 1, () =>
        {
            if (tier >= 2)
                foreach (var isMirrored in new[] { false, true })
                    canvas.DrawAt(0, 8, 1, () => canvas.DrawPiece(tier >= 4
                        ? "M-30,34 C-64,36 -80,10 -78,-34 C-70,-26 -66,-26 -62,-28 C-64,-18 -58,-14 -52,-14 C-54,-4 -46,2 -38,2 Z"
                        : "M-30,34 C-56,34 -70,14 -68,-14 C-60,-8 -54,-8 -50,-10 C-50,0 -44,4 -38,4 Z", metal.Darker(0.08f)), isMirrored: isMirrored);
            var shield = Shapes.ParseCached("M0,-62 C18,-52 36,-48 50,-46 C54,8 36,42 0,62 C-36,42 -54,8 -50,-46 C-36,-48 -18,-52 0,-62 Z");
            PaintMedal(canvas, shield, metal);
            canvas.DrawAt(0, 0, 0.8f, () =>
            {
                canvas.FillGradient(shield, ground.Lighter(0.2f), ground, ground.Darker(0.4f));
                canvas.Stroke(shield, Palette.Ink, 4);
            });
            canvas.WriteOutlined(RankSigns[tier].ToString(), 0, 16, 54, Palette.LampCore, ground.Darker(0.65f), 4);
            for (var i = 0; i < stars; i++)
            {
                using var star = Shapes.Star((i - (stars - 1) / 2f) * 24, 62, 13, 6, 5);
                canvas.Stroke(star, Palette.Ink, 5);
                canvas.Fill(star, Palette.GoldLight);
            }
        });
    });

    static void PaintMedal(SKCanvas canvas, SKPath rim, SKColor metal)
    {
        using (var shade = rim.Moved(0, 4)) canvas.FillBlurred(shade, Palette.Shade.Fade(0.6f), 3);
        canvas.FillGradient(rim, metal.Lighter(0.4f), metal, metal.Darker(0.35f));
        canvas.Stroke(rim, Palette.Ink, 4);
    }
}
