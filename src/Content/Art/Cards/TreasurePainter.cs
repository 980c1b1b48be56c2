using Morvesk.Content.Art.Basics;
using Morvesk.Content.Art.Puppets;
using Morvesk.Content.Art.Scenery;
using SkiaSharp;

namespace Morvesk.Content.Art.Cards;

/// <summary>Treasures float in a beam of light above a bank of clouds.</summary>
public static class TreasurePainter
{
    static readonly SKColor Bronze = new(0x5E, 0x8A, 0x70);

    public static void Paint(SKCanvas canvas, SKRect box, Treasure treasure, int seed)
    {
        canvas.Save();
        canvas.ClipRect(box, antialias: true);
        var unit = box.Height / 400;
        var centre = new SKPoint(box.MidX, box.Top + box.Height * 0.46f);
        PaintLight(canvas, box, centre, new Dice(seed));
        canvas.DrawAt(centre.X, centre.Y, MathF.Min(box.Width / 300, unit) * 1.12f, () => PaintTreasure(canvas, treasure));
        Landscape.PaintCloudBank(canvas, box.Left + box.Width * 0.22f, box.Top + box.Height * 0.86f, 1.1f * unit, Palette.ParchmentDeep);
        Landscape.PaintCloudBank(canvas, box.Left + box.Width * 0.85f, box.Top + box.Height * 0.93f, 1.2f * unit, Palette.Parchment);
        canvas.Restore();
    }

    static void PaintLight(SKCanvas canvas, SKRect box, SKPoint centre, Dice dice)
    {
        var radius = MathF.Max(box.Width, box.Height);
        using var sheet = Shapes.Box(box);
        canvas.FillRadialGradient(sheet, centre, radius * 0.7f, new(0xFF, 0xE9, 0xAE), new(0xD8, 0x92, 0x3C), new(0x7A, 0x2C, 0x1C), Palette.Lacquer);
        using var rays = Shapes.Build(b =>
        {
            for (var i = 0; i < 18; i++)
            {
                var angle = MathF.Tau * (i + dice.Between(-0.2f, 0.2f)) / 18;
                var halfAngle = dice.Between(0.03f, 0.09f);
                b.AddPoly([centre, new(centre.X + radius * MathF.Cos(angle - halfAngle), centre.Y + radius * MathF.Sin(angle - halfAngle)),
                    new(centre.X + radius * MathF.Cos(angle + halfAngle), centre.Y + radius * MathF.Sin(angle + halfAngle))], true);
            }
        });
        canvas.FillRadialGradient(rays, centre, radius * 0.6f, Palette.LampCore.Fade(0.6f), Palette.LampCore.Fade(0));
        canvas.Mottle(sheet, 0.3f, 0.8f);
    }

    /// <summary>The treasure alone, in a box from about -110 to 110.</summary>
    internal static void PaintTreasure(SKCanvas canvas, Treasure treasure)
    {
        switch (treasure)
        {
            case Treasure.Vessel: PaintVessel(canvas); break;
            case Treasure.Sword: PaintWeapon(canvas, Weapon.Sword, 34, 1.5f, 86); break;
            case Treasure.Bow: PaintWeapon(canvas, Weapon.Bow, -24, 1.15f, 0); break;
            case Treasure.Fan: PaintWeapon(canvas, Weapon.Fan, 8, 1.7f, 66); break;
            case Treasure.Zither: PaintWeapon(canvas, Weapon.Zither, -18, 1.2f, 0); break;
            case Treasure.Seal: PaintSeal(canvas); break;
            case Treasure.Horse: PaintHorse(canvas); break;
            case Treasure.Scroll: PaintScroll(canvas, () => PaintWriting(canvas)); break;
            case Treasure.Map: PaintScroll(canvas, () => PaintStoneCircle(canvas)); break;
            case Treasure.Orb: PaintOrb(canvas); break;
            case Treasure.Drum: PaintDrum(canvas); break;
            case Treasure.Fire: PaintFire(canvas); break;
            case Treasure.Arrows: PaintArrows(canvas); break;
            case Treasure.Ship: canvas.DrawAt(0, 66, 1.12f, () => Buildings.PaintShip(canvas, 0, 0, 1, new(0x5A, 0x2A, 0x1E), Palette.Parchment)); break;
            case Treasure.Gate: Buildings.PaintGate(canvas, 0, 92, 0.86f, new(0x8A, 0x6A, 0x54), Palette.Jade.Darker(0.2f), Palette.GoldLight); break;
            case Treasure.Banner: PaintBanner(canvas); break;
            case Treasure.Gold: PaintGold(canvas); break;
            case Treasure.Gourd: PaintGourd(canvas); break;
            case Treasure.Helmet: PaintHelmet(canvas); break;
            case Treasure.Wine: PaintWine(canvas); break;
            case Treasure.Jars: PaintJars(canvas); break;
            case Treasure.Bomb: PaintBomb(canvas); break;
            default: throw new ArgumentException($"Nothing paints a {treasure}.", nameof(treasure));
        }
    }

    static void PaintWeapon(SKCanvas canvas, Weapon weapon, float turn, float size, float offset)
    {
        var look = new PuppetLook { Role = Role.Leader, Colours = ClanStyle.ForClan(1).Colours, Weapon = weapon };
        canvas.DrawAt(-offset * 0.55f, offset, size, () => WeaponPainter.Paint(canvas, look), turn: turn);
    }

    static void PaintVessel(SKCanvas canvas)
    {
        canvas.DrawPiece("M-66,44 L-44,50 L-50,110 L-70,110 Z", Bronze.Darker(0.2f));
        canvas.DrawPiece("M66,44 L44,50 L50,110 L70,110 Z", Bronze.Darker(0.2f));
        canvas.DrawPiece("M-12,50 L12,50 L10,116 L-10,116 Z", Bronze);
        canvas.DrawPiece("M-74,-56 L-74,-104 L-38,-104 L-38,-56 L-50,-56 L-50,-90 L-62,-90 L-62,-56 Z", Bronze);
        canvas.DrawPiece("M74,-56 L74,-104 L38,-104 L38,-56 L50,-56 L50,-90 L62,-90 L62,-56 Z", Bronze);
        canvas.DrawPiece("M-92,-54 L92,-54 C96,-10 84,48 44,62 C16,70 -16,70 -44,62 C-84,48 -96,-10 -92,-54 Z", Bronze, CutPattern.None, 20, () =>
        {
            canvas.DrawPattern(CutPattern.Meander, new SKRect(-96, -22, 96, -20), 23, Palette.GoldLight);
            canvas.Stroke("M-34,12 C-44,24 -24,40 -14,28 M34,12 C44,24 24,40 14,28 M-26,18 L-25,19 M26,18 L25,19 M-8,48 L8,48 M0,10 L0,40",
                Palette.GoldLight, 6);
        });
        canvas.DrawBand("M-100,-62 L100,-62 L98,-46 L-98,-46 Z", Bronze.Lighter(0.2f), CutPattern.Studs, 16);
    }

    static void PaintSeal(SKCanvas canvas)
    {
        var jade = new SKColor(0x7F, 0xB8, 0x96);
        canvas.DrawPiece("M-46,-20 C-60,-60 -30,-96 4,-92 C10,-110 34,-108 36,-90 C50,-84 48,-66 36,-66 C50,-50 52,-32 44,-20 Z", jade,
            CutPattern.Clouds, 32);
        canvas.Dot(24, -86, 3.6f, Palette.Ink);
        canvas.Stroke("M-40,-40 C-60,-46 -66,-30 -56,-22 M36,-68 C26,-64 16,-66 10,-72", Palette.Ink, 3.4f);
        canvas.DrawPiece("M-78,-22 L78,-22 L84,64 L-84,64 Z", jade);
        canvas.DrawBand("M-84,50 L84,50 L84,76 L-84,76 Z", Palette.Vermilion);
        canvas.Write("受命于天", 0, 28, 34, Palette.Ink, SKTextAlign.Center);
    }

    static void PaintHorse(SKCanvas canvas)
    {
        var look = new PuppetLook { Role = Role.Cavalry, Colours = ClanStyle.ForClan(1).Colours };
        var coat = new SKColor(0xC2, 0x3C, 0x22);
        canvas.DrawAt(-22, -22, 0.86f, () =>
        {
            canvas.DrawAt(-96, 18, 1, () => HorsePainter.PaintTail(canvas, coat), turn: 36);
            canvas.DrawAt(-58, 74, 1, () => HorsePainter.PaintBackLeg(canvas, coat.Darker(0.35f)), turn: 28);
            canvas.DrawAt(74, 74, 1, () => HorsePainter.PaintFrontLeg(canvas, coat.Darker(0.35f)), turn: -28);
            canvas.DrawAt(-78, 74, 1, () => HorsePainter.PaintBackLeg(canvas, coat), turn: 44);
            canvas.DrawAt(58, 74, 1, () => HorsePainter.PaintFrontLeg(canvas, coat), turn: -52);
            HorsePainter.PaintBody(canvas, look, coat);
            canvas.DrawAt(76, 18, 1, () => HorsePainter.PaintNeck(canvas, look, coat), turn: 8);
        }, turn: -8);
    }

    static void PaintScroll(SKCanvas canvas, Action paintSheet)
    {
        canvas.RotateDegrees(-8);
        canvas.DrawPiece("M-96,-62 L96,-62 L96,62 L-96,62 Z", Palette.Parchment, CutPattern.None, 20, paintSheet);
        foreach (var x in new[] { -104f, 104f })
        {
            canvas.DrawPiece(Shapes.Box(new SKRect(x - 15, -76, x + 15, 76), 7), Palette.Vermilion, CutPattern.Coins, 16);
            canvas.DrawPiece(Shapes.Box(new SKRect(x - 8, -92, x + 8, -74), 4), Palette.Gold);
            canvas.DrawPiece(Shapes.Box(new SKRect(x - 8, 74, x + 8, 92), 4), Palette.Gold);
        }
    }

    static void PaintWriting(SKCanvas canvas)
    {
        for (var column = 0; column < 6; column++)
            canvas.WriteColumn("孫子兵法曰", 78 - column * 31, -52, 17, Palette.Ink.Fade(0.85f), 1.14f);
    }

    /// <summary>Eight heaps of stones around the way in.</summary>
    static void PaintStoneCircle(SKCanvas canvas)
    {
        for (var i = 0; i < 8; i++)
        {
            var (y, x) = MathF.SinCos((i + 0.5f) * MathF.Tau / 8);
            canvas.DrawPiece(Shapes.Oval(62 * x, 40 * y, 13, 9), Palette.Umber);
        }
        canvas.Stroke("M0,58 C-20,34 34,20 0,0", Palette.Vermilion, 6);
    }

    static void PaintOrb(SKCanvas canvas)
    {
        using var orb = Shapes.Circle(0, -20, 70);
        canvas.FillBlurred(orb, new SKColor(0x8C, 0xF0, 0xD0).Fade(0.8f), 22);
        canvas.DrawPiece(orb, Palette.Jade.Lighter(0.2f), CutPattern.Waves, 40);
        using var shine = Shapes.Oval(-24, -48, 20, 12);
        canvas.FillBlurred(shine, SKColors.White.Fade(0.9f), 5);
        canvas.DrawPiece("M-58,34 C-30,58 30,58 58,34 C64,52 50,66 36,68 L44,92 L-44,92 L-36,68 C-50,66 -64,52 -58,34 Z", Palette.Gold,
            CutPattern.Clouds, 30);
    }

    static void PaintDrum(SKCanvas canvas)
    {
        canvas.DrawPiece("M-70,40 L-92,108 L-76,108 L-48,52 Z", Palette.Umber);
        canvas.DrawPiece("M70,40 L92,108 L76,108 L48,52 Z", Palette.Umber);
        canvas.DrawPiece(Shapes.Circle(0, -12, 88), Palette.Vermilion, CutPattern.None, 20);
        using var ring = Shapes.Circle(0, -12, 76);
        canvas.Stroke(ring, Palette.Ink, 7);
        for (var i = 0; i < 24; i++)
            canvas.Dot(76 * MathF.Cos(i * MathF.Tau / 24), -12 + 76 * MathF.Sin(i * MathF.Tau / 24), 4, Palette.GoldLight);
        canvas.DrawPiece(Shapes.Circle(0, -12, 64), Palette.Parchment);
        canvas.Write("戰", 0, 14, 74, Palette.Vermilion.Darker(0.1f), SKTextAlign.Center);
    }

    static void PaintFire(SKCanvas canvas)
    {
        canvas.DrawPiece("M-92,70 C-60,58 60,58 92,70 L96,92 C60,104 -60,104 -96,92 Z", Palette.Umber);
        canvas.DrawPiece("M-80,86 L64,48 L72,66 L-72,104 Z", Palette.Umber.Lighter(0.1f));
        var dice = new Dice(3);
        foreach (var (x, y, size) in new[] { (-46f, 70f, 1.5f), (48f, 70f, 1.4f), (0f, 78f, 2.3f) })
            Landscape.PaintFire(canvas, x, y, size, dice);
    }

    static void PaintArrows(SKCanvas canvas)
    {
        foreach (var turn in new[] { -24f, 24f, -12f, 12f, 0f })
            canvas.DrawAt(0, 90, 1, () =>
            {
                canvas.Stroke("M0,0 L0,-176", Palette.Ink, 8);
                canvas.Stroke("M0,0 L0,-176", Palette.GoldLight, 3.6f);
                canvas.DrawPiece("M0,-206 L13,-172 L0,-180 L-13,-172 Z", Palette.Silver);
                canvas.DrawPiece("M-3,4 L-14,-10 L-14,-46 L-3,-34 Z", Palette.Vermilion);
                canvas.DrawPiece("M3,4 L14,-10 L14,-46 L3,-34 Z", Palette.Vermilion);
            }, turn: turn);
        canvas.DrawBand("M-30,-2 L30,-2 L26,16 L-26,16 Z", Palette.LacquerRed, CutPattern.Lattice, 10);
    }

    static void PaintBanner(SKCanvas canvas)
    {
        canvas.Stroke("M-52,112 L-52,-112", Palette.Ink, 12);
        canvas.Stroke("M-52,112 L-52,-112", Palette.Gold, 6);
        canvas.DrawPiece("M-50,-104 C-10,-116 30,-92 84,-104 L70,-46 L88,14 C34,26 -8,2 -50,16 Z", Palette.Vermilion, CutPattern.None, 20, () =>
            canvas.Stroke("M-46,-94 C-10,-104 30,-82 72,-92 M-46,4 C-8,-8 34,14 76,4", Palette.GoldLight, 4));
        canvas.Write("帥", 14, -16, 78, Palette.GoldLight, SKTextAlign.Center);
        canvas.DrawPiece("M-52,-134 L-42,-114 L-52,-104 L-62,-114 Z", Palette.Silver);
    }

    static void PaintGold(SKCanvas canvas)
    {
        foreach (var (x, y, size) in new[] { (-50f, 62f, 0.95f), (52f, 64f, 0.95f), (0f, 78f, 1.05f), (0f, 4f, 1.2f) })
            canvas.DrawAt(x, y, size, () =>
            {
                canvas.DrawPiece("M-74,-22 C-62,-10 -46,-6 -38,-6 C-38,-52 38,-52 38,-6 C46,-6 62,-10 74,-22 C74,28 44,44 0,44 C-44,44 -74,28 -74,-22 Z", Palette.Gold);
                canvas.Stroke("M-38,-6 C-20,10 20,10 38,-6", Palette.Ink, 4);
                canvas.Stroke("M-16,-28 C-8,-34 2,-36 10,-34", Palette.LampCore, 4);
            });
    }

    static void PaintGourd(SKCanvas canvas)
    {
        canvas.DrawPiece("M-12,-116 L12,-116 L10,-92 L-10,-92 Z", Palette.Umber);
        canvas.DrawPiece("M0,-98 C34,-98 46,-62 26,-36 C20,-28 20,-22 28,-16 C86,14 74,108 0,108 C-74,108 -86,14 -28,-16 C-20,-22 -20,-28 -26,-36 " +
            "C-46,-62 -34,-98 0,-98 Z", new(0xD0, 0x8A, 0x3A));
        canvas.DrawBand("M-26,-34 C-10,-26 10,-26 26,-34 L24,-18 C10,-12 -10,-12 -24,-18 Z", Palette.Vermilion);
        canvas.Stroke("M22,-26 C50,-14 40,20 58,44 M22,-26 C42,-24 58,-6 74,-2", Palette.Vermilion, 5);
        canvas.Write("藥", 0, 64, 62, Palette.LacquerRed, SKTextAlign.Center);
    }

    /// <summary>A golden cup on three legs, so full that it drips.</summary>
    static void PaintWine(SKCanvas canvas)
    {
        var wine = new SKColor(0x7A, 0x2A, 0x8A);
        canvas.DrawPiece("M-44,30 L-20,42 L-48,114 L-64,110 Z", Palette.Gold.Darker(0.25f));
        canvas.DrawPiece("M44,30 L20,42 L48,114 L64,110 Z", Palette.Gold.Darker(0.25f));
        canvas.DrawPiece("M-11,44 L11,44 L7,116 L-7,116 Z", Palette.Gold.Darker(0.1f));
        canvas.DrawPiece("M-106,-92 C-70,-62 40,-60 92,-84 C76,-40 74,20 48,42 C28,58 -28,58 -48,42 C-70,20 -66,-40 -106,-92 Z", Palette.Gold);
        canvas.DrawPiece("M-88,-80 C-50,-98 50,-96 84,-80 C70,-66 62,-64 56,-62 C58,-48 56,-34 48,-34 C40,-34 40,-46 40,-58 C14,-54 -6,-54 -22,-56 " +
            "C-22,-36 -24,-18 -33,-18 C-42,-18 -42,-38 -42,-60 C-60,-64 -76,-70 -88,-80 Z", wine);
        canvas.Write("鴆", 6, 30, 60, Palette.LacquerRed, SKTextAlign.Center);
    }

    static void PaintJars(SKCanvas canvas)
    {
        var dice = new Dice(5);
        foreach (var (x, y) in new[] { (-54f, 26f), (54f, 26f), (0f, 50f) })
            canvas.DrawAt(x, y, 1, () =>
            {
                Landscape.PaintFire(canvas, 0, -43, 1.05f, dice);
                canvas.DrawPiece("M-25,-52 L25,-52 L21,-40 C56,-25 52,46 27,57 L-27,57 C-52,46 -56,-25 -21,-40 Z", Palette.Umber);
                canvas.DrawBand("M-42,-4 L42,-4 L43,15 L-43,15 Z", Palette.Vermilion);
            });
    }

    /// <summary>An iron ball full of powder, its fuse burning.</summary>
    static void PaintBomb(SKCanvas canvas)
    {
        canvas.Stroke("M0,-54 C4,-92 34,-100 54,-82", Palette.Ink, 13);
        canvas.Stroke("M0,-54 C4,-92 34,-100 54,-82", Palette.ParchmentDeep, 6);
        Landscape.PaintFire(canvas, 58, -66, 1.1f, new Dice(2));
        canvas.DrawPiece("M-22,-66 L22,-66 L26,-40 L-26,-40 Z", Palette.Umber);
        canvas.DrawPiece(Shapes.Circle(0, 32, 80), new(0x4A, 0x42, 0x4E));
        canvas.Write("雷", 0, 62, 82, Palette.GoldLight, SKTextAlign.Center);
    }

    static void PaintHelmet(SKCanvas canvas)
    {
        var look = new PuppetLook { Role = Role.Leader, Colours = ClanStyle.ForClan(1).Colours, Headgear = Headgear.Horned };
        canvas.DrawAt(8, 122, 1.35f, () => HeadgearPainter.Paint(canvas, look));
    }
}
