using Morvesk.Content.Art.Basics;
using Morvesk.Content.Art.Beasts;
using Morvesk.Content.Art.Cards;
using Morvesk.Content.Art.Interface;
using Morvesk.Content.Art.Puppets;
using SkiaSharp;

namespace Morvesk.Content.Art.Scenery;

/// <summary>The puppet workshop: figures hang from a beam, one of them still unpainted, and the materials lie in drawers.</summary>
public static class PuppetWorkshop
{
    static readonly SKColor Wood = new(0x8E, 0x52, 0x2C), Rawhide = new(0xE6, 0xC0, 0x82), Tan = new(0xC8, 0x96, 0x58);

    public static IEnumerable<Painting> Pictures =>
    [
        new("ground-workshop", 852, 1386, PaintGround),
        new("workshop-beam", 852, 60, PaintBeam),
        CreateHangingFigure("workshop-general", 170, Heroes.Find("Guan Yu")! with { Horse = null, Weapon = Weapon.None }),
        CreateHangingFigure("workshop-unpainted", 130, new()
        {
            Role = Role.Swordsman, Colours = new(Rawhide, Tan, Rawhide), Garment = Garment.Armour, Headgear = Headgear.Soldier, Weapon = Weapon.None, Pattern = CutPattern.Coins,
        }),
        CreateHangingFigure("workshop-lady", 130, Heroes.Find("Da Qiao")! with { Weapon = Weapon.None }),
        new("workshop-dragon", 250, 230, (canvas, box) =>
        {
            using var dragon = Menagerie.Find("beast-dragon")!;
            PaintCord(canvas, 108, 100);
            PaintCord(canvas, 196, 100);
            canvas.DrawAt(124, 134, 0.41f, () => dragon.DrawWithShadow(canvas, new()));
        }) { ScalesUniformly = true },
        new("drawer", 192, 140, PaintDrawer),
    ];

    /// <summary>A figure whose limbs hang loose.</summary>
    static Painting CreateHangingFigure(string name, float width, PuppetLook look) => new(name, width, 230, (canvas, box) =>
    {
        using var puppet = PuppetBuilder.Build(look);
        PaintCord(canvas, box.MidX, 90);
        canvas.DrawAt(box.MidX, box.Bottom - 12, 0.44f, () => puppet.DrawWithShadow(canvas, new()));
    }) { ScalesUniformly = true };

    static void PaintCord(SKCanvas canvas, float x, float length)
    {
        canvas.Line(new(x, 0), new(x, length), Palette.Ink, 4);
        canvas.Line(new(x, 0), new(x, length), Palette.ParchmentDeep, 1.6f);
    }

    static void PaintGround(SKCanvas canvas, SKRect box)
    {
        var lamp = new SKPoint(box.MidX, box.Top + 330);
        using (var wall = Shapes.Box(box))
        {
            canvas.FillRadialGradient(wall, lamp, 900, new(0xFF, 0xD8, 0x8C), new(0xE0, 0x94, 0x4C), Wood, Palette.LacquerRed, Palette.Lacquer);
            canvas.Mottle(wall, 0.24f, 0.6f);
        }
        for (var x = box.MidX - 426; x < box.Right; x += 71)
        {
            canvas.Line(new(x, box.Top), new(x, box.Bottom), Palette.Shade.Fade(0.5f), 3);
            canvas.Line(new(x + 3, box.Top), new(x + 3, box.Bottom), Palette.LampCore.Fade(0.16f), 1.6f);
        }
        var dice = new Dice(8);
        foreach (var left in new[] { true, false })
            for (var y = box.Top + 430; y < box.Bottom - 300; y += 190)
                canvas.DrawAt(left ? box.Left : box.Right, y, 1, () => PaintShelf(canvas, dice), isMirrored: !left);
        PaintBench(canvas, new(box.Left, box.Bottom - 270, box.Right, box.Bottom), dice);
        Grounds.DarkenBottom(canvas, box, 0.5f, 0.6f);
    }

    /// <summary>Pots of colour and rolls of hide.</summary>
    static void PaintShelf(SKCanvas canvas, Dice dice)
    {
        SKColor[] colours = [Palette.Vermilion, Palette.Jade, Palette.Indigo.Lighter(0.1f), Palette.Gold, Palette.Plum];
        for (var i = 0; i < 2; i++)
        {
            var colour = colours[(int)(dice.Next() * colours.Length)];
            canvas.DrawAt(22 + i * 46, 0, 1, () =>
            {
                canvas.DrawPiece("M-14,-44 C-22,-34 -22,-6 -14,0 L14,0 C22,-6 22,-34 14,-44 Z", colour, CutPattern.Meander, 16);
                canvas.DrawBand("M-16,-50 L16,-50 L14,-42 L-14,-42 Z", Palette.ParchmentDeep);
            });
        }
        canvas.DrawBand("M-10,0 L100,0 L100,12 L-10,12 Z", Wood.Darker(0.2f));
    }

    static void PaintBench(SKCanvas canvas, SKRect box, Dice dice)
    {
        using (var top = Shapes.Box(box))
        {
            canvas.FillGradient(top, Wood.Lighter(0.2f), Wood.Darker(0.2f), Palette.LacquerWarm);
            canvas.Mottle(top, 0.3f, 0.5f);
        }
        canvas.Line(new(box.Left, box.Top), new(box.Right, box.Top), Palette.Ink, 6);
        canvas.Line(new(box.Left, box.Top + 4), new(box.Right, box.Top + 4), Palette.GoldLight.Fade(0.7f), 2);
        SKColor[] colours = [Palette.Vermilion, Palette.Gold, Palette.Jade, Palette.Indigo.Lighter(0.15f)];
        foreach (var (i, colour) in colours.Index())
            canvas.DrawAt(box.Left + 170 + i * 92, box.Top + 60, 1, () =>
            {
                canvas.DrawBand("M-34,0 C-30,30 30,30 34,0 Z", Palette.Bone);
                using var paint = Shapes.Oval(0, 0, 34, 9);
                canvas.Fill(paint, colour);
                canvas.Stroke(paint, Palette.Ink, 2.4f);
            });
        foreach (var (x, turn) in new[] { (560f, 74f), (600f, 62f), (650f, 80f) })
            canvas.DrawAt(box.Left + x, box.Top + 40, 1, () =>
            {
                canvas.DrawBand("M-4,-60 L4,-60 L5,30 L-5,30 Z", Tan);
                canvas.DrawPiece("M-6,30 L6,30 C8,44 2,56 0,64 C-2,56 -8,44 -6,30 Z", Palette.Ink.Lighter(0.2f));
            }, turn: turn);
    }

    static void PaintBeam(SKCanvas canvas, SKRect box)
    {
        using var beam = Shapes.Box(new(box.Left - 10, box.Top + 8, box.Right + 10, box.Top + 38));
        using (var shade = beam.Moved(0, 8)) canvas.FillBlurred(shade, Palette.Shade.Fade(0.7f), 6);
        canvas.FillGradient(beam, Palette.LacquerRed.Lighter(0.3f), Palette.LacquerRed, Palette.LacquerWarm);
        canvas.Mottle(beam, 0.3f);
        canvas.DrawClipped(beam, () => Lacquer.PaintKeyBand(canvas, new(box.Left, box.Top + 14, box.Right, box.Top + 32), Palette.Gold.Fade(0.55f)));
        canvas.Stroke(beam, Palette.Ink, 4);
        canvas.Line(new(box.Left, box.Top + 10), new(box.Right, box.Top + 10), Palette.GoldLight.Fade(0.8f), 1.8f);
    }

    /// <summary>The name goes on the paper, below the sign.</summary>
    static void PaintDrawer(SKCanvas canvas, SKRect box)
    {
        var front = new SKRect(box.Left + 3, box.Top + 3, box.Right - 3, box.Bottom - 8);
        using var wood = Shapes.Box(front, 6);
        using (var shade = wood.Moved(0, 4)) canvas.FillBlurred(shade, Palette.Shade.Fade(0.8f), 3);
        canvas.FillGradient(wood, Wood.Lighter(0.12f), Wood, Wood.Darker(0.3f));
        canvas.Mottle(wood, 0.5f, 0.7f);
        canvas.Stroke(wood, Palette.Ink, 4.4f);
        using (var panel = Shapes.Plaque(Lacquer.Shrink(front, 9), 8))
        {
            canvas.FillGradient(panel, Palette.LacquerRed, Palette.LacquerRed.Lighter(0.1f));
            canvas.Mottle(panel, 0.3f);
            canvas.Stroke(panel, Palette.Ink, 3);
            canvas.Stroke(panel, Palette.Gold, 1.4f);
        }
        using var paper = Shapes.Box(new(front.Left + 16, front.Bottom - 50, front.Right - 16, front.Bottom - 16), 3);
        canvas.FillGradient(paper, Palette.LampCore, Palette.Parchment);
        canvas.Mottle(paper, 0.2f);
        canvas.Stroke(paper, Palette.Ink, 3);
        canvas.Stroke(paper, Palette.Gold, 1.3f);
    }
}
