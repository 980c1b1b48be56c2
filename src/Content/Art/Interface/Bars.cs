using Morvesk.Content.Art.Basics;
using SkiaSharp;

namespace Morvesk.Content.Art.Interface;

/// <summary>The fixed parts of a page. The screens slide them out by exactly their height.</summary>
public static class Bars
{
    const float KeyBandHeight = 11;

    static readonly (Icon Icon, string Name)[] MenuTabs =
    [
        (Icon.Home, "home"), (Icon.Solo, "solo"), (Icon.Multiplayer, "multi"), (Icon.Cards, "card"), (Icon.Shop, "shop"), (Icon.Other, "other"),
    ];

    public static IEnumerable<Painting> Pictures =>
    [
        new("title-bar", 640, 80, (canvas, box) => PaintBeam(canvas, new(box.Left, box.Top - 2, box.Right, box.Bottom - 5), isBandAtBottom: true)),
        new("profile-bar", 640, 100, PaintProfile),
        new("menu-bar", 640, 120, (canvas, box) => PaintBeam(canvas, new(box.Left, box.Top + 7, box.Right, box.Bottom), isBandAtBottom: false)),
        .. MenuTabs.SelectMany(tab => new Painting[]
        {
            new("menu-" + tab.Name, 106, 120, (canvas, box) => canvas.DrawIcon(tab.Icon, box.MidX, box.Top + 52, 46, Palette.Gold, Palette.Lacquer)) { ScalesUniformly = true },
            new("menu-" + tab.Name + "-selected", 106, 120, (canvas, box) =>
            {
                PaintSelectedTab(canvas, new(box.Left + 5, box.Top + 3, box.Right - 5, box.Bottom + 12));
                canvas.DrawIcon(tab.Icon, box.MidX, box.Top + 45, 56, Palette.Vermilion, Palette.LampCore);
            }) { ScalesUniformly = true },
        }),
        new("counter", 150, 38, PaintCounter) { Slice = new(20, 0, 20, 0) },
        new("gauge", 300, 24, PaintGroove) { Slice = new(13, 0, 13, 0) },
        CreateGaugeFill("red", Palette.Vermilion), CreateGaugeFill("gold", Palette.Gold), CreateGaugeFill("jade", Palette.Jade),
        new("gauge-rising", 24, 80, (canvas, box) =>
        {
            using var bar = Shapes.Box(box, 3);
            canvas.FillGradient(bar, Palette.Gold.Lighter(0.35f), Palette.Gold, Palette.Gold.Darker(0.3f));
        }),
        new("points-lit", 44, 48, (canvas, box) =>
        {
            using var glow = Shapes.Circle(box.MidX, box.MidY, 17);
            canvas.FillBlurred(glow, new SKColor(0xFF, 0xA0, 0x3C).Fade(0.75f), 4);
            canvas.DrawIcon(Icon.Cost, box.MidX, box.MidY, 35, Icons.GetColour(Icon.Cost));
        }) { ScalesUniformly = true },
        new("points-bonus", 44, 48, (canvas, box) =>
        {
            using var glow = Shapes.Circle(box.MidX, box.MidY, 17);
            canvas.FillBlurred(glow, Palette.Jade.Lighter(0.3f), 4);
            canvas.DrawIcon(Icon.Cost, box.MidX, box.MidY, 35, Palette.Jade.Lighter(0.45f));
        }) { ScalesUniformly = true },
        new("points-out", 44, 48, (canvas, box) => canvas.DrawIcon(Icon.Cost, box.MidX, box.MidY, 35, new SKColor(0x5A, 0x40, 0x38))) { ScalesUniformly = true },
        new("points-locked", 44, 48, (canvas, box) =>
        {
            canvas.DrawIcon(Icon.Cost, box.MidX, box.MidY, 35, new SKColor(0x3C, 0x30, 0x30));
            canvas.DrawIcon(Icon.Bound, box.MidX, box.MidY, 20, Palette.Silver);
        }) { ScalesUniformly = true },
    ];

    static Painting CreateGaugeFill(string name, SKColor colour) => new("gauge-" + name, 300, 24, (canvas, box) =>
    {
        using var bar = Shapes.Box(Lacquer.Shrink(box, 3), box.Height / 2 - 3);
        canvas.FillGradient(bar, colour.Lighter(0.45f), colour.Lighter(0.1f), colour.Darker(0.15f));
    }) { Slice = new(13, 0, 13, 0) };

    static void PaintGroove(SKCanvas canvas, SKRect box)
    {
        using var groove = Shapes.Box(Lacquer.Shrink(box, 1.5f), box.Height / 2 - 1.5f);
        canvas.FillGradient(groove, Palette.Lacquer, Palette.Umber.Darker(0.55f));
        canvas.Stroke(groove, Palette.Lacquer, 2.4f);
    }

    /// <summary>The background of an amount, whose icon is at the left end.</summary>
    static void PaintCounter(SKCanvas canvas, SKRect box)
    {
        using var groove = Shapes.Box(Lacquer.Shrink(box, 2), box.Height / 2 - 2);
        canvas.Fill(groove, Palette.Lacquer.Fade(0.85f));
        canvas.Stroke(groove, Palette.Gold.Fade(0.6f), 1.5f);
    }

    static void PaintProfile(SKCanvas canvas, SKRect box)
    {
        var board = new SKRect(box.Left - 20, box.Top - 20, box.Right + 20, box.Bottom - 8);
        using var outline = Shapes.Box(board);
        canvas.FillBlurred(outline, Palette.Shade.Fade(0.7f), 4);
        canvas.FillGradient(outline, Palette.LacquerRed.Lighter(0.06f), Palette.LacquerWarm, Palette.Lacquer);
        canvas.Mottle(outline, 0.2f, 0.8f);
        canvas.Line(new(box.Left, board.Bottom - 5), new(box.Right, board.Bottom - 5), Palette.Gold, 1.8f);
        canvas.Line(new(box.Left, board.Bottom), new(box.Right, board.Bottom), Palette.Lacquer, 2);
    }

    static void PaintSelectedTab(SKCanvas canvas, SKRect box)
    {
        using var outline = Shapes.Box(box, 13);
        canvas.FillBlurred(outline, Palette.GoldLight.Fade(0.5f), 4);
        canvas.FillGradient(outline, Palette.LampCore, Palette.Parchment, Palette.ParchmentDeep);
        canvas.Mottle(outline, 0.14f);
        canvas.Stroke(outline, Palette.Gold, 2.4f);
    }

    static void PaintBeam(SKCanvas canvas, SKRect box, bool isBandAtBottom)
    {
        using var outline = Shapes.Box(box);
        canvas.FillBlurred(outline, Palette.Shade.Fade(0.75f), 4);
        canvas.FillGradient(outline, Palette.LacquerRed.Lighter(0.06f), Palette.LacquerWarm, Palette.Lacquer);
        canvas.Mottle(outline, 0.18f, 0.8f);
        var rail = SKRect.Create(box.Left, isBandAtBottom ? box.Bottom - KeyBandHeight - 2 : box.Top + 2, box.Width, KeyBandHeight);
        using (var ground = Shapes.Box(rail)) canvas.Fill(ground, Palette.Lacquer);
        Lacquer.PaintKeyBand(canvas, rail, Palette.Gold);
        foreach (var y in new[] { rail.Top, rail.Bottom })
            canvas.Line(new(rail.Left, y), new(rail.Right, y), Palette.Gold, 1.4f);
    }
}
