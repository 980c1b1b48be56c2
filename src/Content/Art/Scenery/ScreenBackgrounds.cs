using Morvesk.Content.Art.Basics;
using Morvesk.Content.Art.Puppets;
using SkiaSharp;

namespace Morvesk.Content.Art.Scenery;

/// <summary>
/// A usual window shows the middle 640 × 1136; wide and tall ones show more.
/// The middle stays calm, since panels lie on it.
/// </summary>
public static class ScreenBackgrounds
{
    public static IEnumerable<Painting> Pictures =>
    [
        Create("ground-court", PaintCourt), Create("ground-camp", PaintCamp), Create("ground-river", PaintRiver), Create("ground-study", PaintStudy),
        Create("ground-market", PaintMarket), Create("ground-plain", PaintPlain), Create("ground-table", PaintTable),
        Create("ground-profile", PaintProfile),
    ];

    static Painting Create(string name, Action<SKCanvas, SKRect> paint) => new(name, 852, 1386, paint);

    /// <summary>A lamp on the left, for the figure that stands there 574 above the lower edge; boards below it.</summary>
    static void PaintProfile(SKCanvas canvas, SKRect box)
    {
        var (floor, lamp) = (box.Bottom - 590, new SKPoint(box.Left + 278, box.Bottom - 844));
        var stage = new SKRect(box.Left, box.Top, box.Right, floor + 30);
        using (var sheet = Shapes.Box(stage))
            canvas.DrawClipped(sheet, () =>
            {
                LampScreen.Paint(canvas, stage, lamp, 0.12f);
                using (var rays = Shapes.Star(lamp.X, lamp.Y, 760, 70, 18))
                    canvas.FillRadialGradient(rays, lamp, 560, Palette.LampCore.Fade(0.7f), Palette.GoldLight.Fade(0.22f), Palette.GoldLight.Fade(0));
                Landscape.PaintGlowingDisc(canvas, lamp.X, lamp.Y, 132, Palette.LampCore);
                Landscape.PaintCloudBank(canvas, lamp.X - 138, floor + 8, 1.1f, Palette.Parchment);
                Landscape.PaintCloudBank(canvas, lamp.X + 128, floor + 10, 0.9f, Palette.Parchment);
            });
        Grounds.PaintBoards(canvas, new(box.Left, floor, box.Right, box.Bottom));
        Grounds.DarkenBottom(canvas, box, 0.7f);
    }

    /// <summary>Home: the palace court, with a carpet for the player's leader.</summary>
    static void PaintCourt(SKCanvas canvas, SKRect box)
    {
        var horizon = box.Top + box.Height * 0.588f;
        // Only sky is above the leader's head, so that the fine weapon and feathers stand out.
        Backdrop.PaintPalace(canvas, new(box.Left, box.Top, box.Right, horizon), new(box.MidX - 320, horizon - 580, box.MidX + 320, horizon + 60), new(2));
        // Mist in the lamp's light, so that figures stand out from the palace.
        using (var mist = Shapes.Box(new(box.Left, box.Top, box.Right, horizon)))
            canvas.FillRadialGradient(mist, new(box.MidX - 40, horizon - 270), 420, Palette.LampCore.Fade(0.22f), Palette.Parchment.Fade(0.14f), Palette.ParchmentDeep.Fade(0));
        var floor = new SKRect(box.Left, horizon, box.Right, box.Bottom);
        Grounds.PaintBoards(canvas, floor);
        Grounds.PaintCarpet(canvas, floor, Palette.Vermilion.Darker(0.45f), Palette.Gold);
        // Only wide windows show this lantern. The other side has buttons.
        Stage.PaintLantern(canvas, box.Left + 60, box.Top + 330, 0.8f, ropeLength: 460);
        Grounds.DarkenBottom(canvas, box, 0.7f);
    }

    /// <summary>Battles against the computer: the camp at dusk, spears in the foreground.</summary>
    static void PaintCamp(SKCanvas canvas, SKRect box)
    {
        var horizon = box.Top + box.Height * 0.56f;
        Backdrop.Paint(canvas, new(box.Left, box.Top, box.Right, horizon + 70), BackdropKind.Camp, 11);
        Grounds.PaintEarth(canvas, new(box.Left, horizon + 10, box.Right, box.Bottom), new(0x6A, 0x2A, 0x1C), Palette.Lacquer, new Dice(4));
        var dice = new Dice(21);
        for (var i = 0; i < 12; i++)
        {
            var isLeft = i % 2 == 0;
            var x = (isLeft ? box.Left : box.Right) + (isLeft ? 1 : -1) * (70 + i * 15 + dice.Between(-6, 6));
            var size = 1.5f - i * 0.055f;
            canvas.DrawAt(x, horizon + 250 - i * 14, size, () => PaintSpear(canvas, new(0x2C, 0x10, 0x0E)), turn: dice.Between(-5, 5));
        }
        Grounds.DarkenBottom(canvas, box, 0.55f, 0.85f);
    }

    /// <summary>Battles against people: somebody waits beyond the moonlit river.</summary>
    static void PaintRiver(SKCanvas canvas, SKRect box)
    {
        var horizon = box.Top + box.Height * 0.62f;
        Backdrop.Paint(canvas, new(box.Left, box.Top, box.Right, horizon + 90), BackdropKind.River, 5, hasShips: false); // no ships: buttons would cover all but the sails
        using (var shore = Paper.CreateRidge(new(box.Left, horizon, box.Right, box.Bottom), x =>
            horizon + 70 + MathF.Pow(MathF.Abs(x - box.MidX) / (box.Width / 2), 2) * -70 + MathF.Sin(x * 0.04f) * 4))
            Paper.PaintSheet(canvas, shore, new(0x30, 0x34, 0x5A), Palette.Lacquer, 2);
        Grounds.DarkenBottom(canvas, box, 0.6f, 0.85f);
    }

    /// <summary>Cards: a study at night, the plum tree's shadow on its paper window.</summary>
    static void PaintStudy(SKCanvas canvas, SKRect box)
    {
        var sill = box.Top + box.Height * 0.6f;
        var window = new SKRect(box.Left, box.Top, box.Right, sill);
        LampScreen.Paint(canvas, window, new(box.MidX, box.Top + box.Height * 0.3f), 0.3f);
        using (var pane = Shapes.Box(window))
            canvas.DrawClipped(pane, () =>
            {
                Landscape.PaintGlowingDisc(canvas, box.MidX + 90, box.Top + 400, 120, Palette.LampCore);
                PlumBranch.Paint(canvas, box.Left - 10, sill - 130, -0.75f, 250, new(0x8A, 0x46, 0x28), new(0xB0, 0x4A, 0x32), new Dice(6));
                PlumBranch.Paint(canvas, box.Right + 10, box.Top + 190, 2.7f, 190, new(0x9A, 0x56, 0x32), new(0xBC, 0x58, 0x3A), new Dice(9));
                PaintLattice(canvas, window);
            });
        var desk = new SKRect(box.Left, sill, box.Right, box.Bottom);
        Grounds.PaintBoards(canvas, desk);
        Grounds.DarkenBottom(canvas, box, 0.6f, 0.85f);
    }

    /// <summary>Shop: a market street hung with lanterns.</summary>
    static void PaintMarket(SKCanvas canvas, SKRect box)
    {
        var street = box.Top + box.Height * 0.62f;
        using (var sky = Shapes.Box(box)) canvas.FillGradient(sky, new(0x22, 0x1A, 0x38), new(0x6A, 0x2C, 0x34), new(0xE0, 0x8A, 0x42), new(0xF6, 0xC8, 0x78));
        Landscape.PaintGlowingDisc(canvas, box.MidX, box.Top + 420, 70, Palette.GoldLight);
        Buildings.PaintHall(canvas, box.MidX, street + 74, 2.1f, 3, new(0x5E, 0x3A, 0x4A), new(0x8A, 0x40, 0x30), Palette.GoldLight);
        for (var i = 2; i >= 0; i--)
            foreach (var side in new[] { -1, 1 })
            {
                var x = box.MidX + side * (235 + (2 - i) * 95);
                Buildings.PaintHall(canvas, x, street + 20 + (2 - i) * 34, 1.7f + (2 - i) * 0.5f, 2, Palette.Jade.Darker(0.25f + i * 0.06f),
                    Palette.Vermilion.Darker(0.3f), Palette.GoldLight);
            }
        Grounds.PaintEarth(canvas, new(box.Left, street + 70, box.Right, box.Bottom), new(0x7A, 0x3E, 0x26), Palette.Lacquer, new Dice(3));
        foreach (var (y, size, sag) in new[] { (box.Top + 120f, 0.86f, 90f), (box.Top + 270f, 0.6f, 70f) })
            PaintLanternString(canvas, box, y, size, sag);
        Grounds.DarkenBottom(canvas, box, 0.6f, 0.85f);
    }

    /// <summary>The bare screen with its lamp turned low, for pages full of cards.</summary>
    static void PaintPlain(SKCanvas canvas, SKRect box)
    {
        LampScreen.Paint(canvas, box, new(box.MidX, box.Top + box.Height * 0.36f), 0.42f);
        using var sheet = Shapes.Box(box);
        canvas.DrawClipped(sheet, () => canvas.DrawPattern(CutPattern.Clouds, box, 118, Palette.LampCore.Fade(0.07f)));
    }

    /// <summary>Dark boards for the deck editor.</summary>
    static void PaintTable(SKCanvas canvas, SKRect box)
    {
        using var sheet = Shapes.Box(box);
        canvas.FillRadialGradient(sheet, new(box.MidX, box.Top + box.Height * 0.4f), box.Height * 0.7f,
            new(0x6A, 0x36, 0x22), Palette.LacquerRed, Palette.LacquerWarm, Palette.Lacquer);
        canvas.Mottle(sheet, 0.4f, 1.2f);
        canvas.DrawClipped(sheet, () => canvas.DrawPattern(CutPattern.Coins, box, 92, Palette.Gold.Fade(0.06f)));
    }

    static void PaintSpear(SKCanvas canvas, SKColor colour)
    {
        canvas.Stroke("M0,40 L0,-250", colour, 6);
        canvas.Fill(Shapes.ParseCached("M0,-306 C12,-286 11,-266 4,-246 L-4,-246 C-11,-266 -12,-286 0,-306 Z"), colour);
        canvas.Fill(Shapes.ParseCached("M-5,-246 L5,-246 L13,-212 L4,-220 L0,-206 L-5,-220 L-13,-212 Z"), Palette.Vermilion.Darker(0.45f));
    }

    static void PaintLattice(SKCanvas canvas, SKRect window)
    {
        const float step = 142;
        using var bars = Shapes.Build(b =>
        {
            for (var x = window.MidX - step * 3; x < window.Right; x += step)
            {
                b.MoveTo(x, window.Top);
                b.LineTo(x, window.Bottom);
            }
            for (var y = window.Bottom - step; y > window.Top; y -= step)
            {
                b.MoveTo(window.Left, y);
                b.LineTo(window.Right, y);
            }
        });
        using (var shade = bars.Moved(5, 6)) canvas.Stroke(shade, Palette.Umber.Fade(0.35f), 11);
        canvas.Stroke(bars, Palette.LacquerRed, 11);
        canvas.Stroke(bars, Palette.Umber.Fade(0.8f), 4);
    }

    static void PaintLanternString(SKCanvas canvas, SKRect box, float y, float size, float sag)
    {
        const int lanternCount = 7;
        float GetRopeY(float x) => y + sag * (1 - MathF.Pow((x - box.MidX) / (box.Width / 2), 2));
        using var rope = Shapes.Build(b =>
        {
            b.MoveTo(box.Left, y);
            b.QuadTo(box.MidX, y + sag * 2, box.Right, y);
        });
        canvas.Stroke(rope, Palette.Lacquer, 3);
        for (var i = 0; i < lanternCount; i++)
        {
            var x = box.Left + box.Width * (i + 0.5f) / lanternCount;
            Stage.PaintLantern(canvas, x, GetRopeY(x) + 62 * size, size, ropeLength: 12);
        }
    }
}
