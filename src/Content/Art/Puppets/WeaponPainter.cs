using Morvesk.Content.Art.Basics;
using SkiaSharp;

namespace Morvesk.Content.Art.Puppets;

/// <summary>Things held in the hands. Origin at the grip; blades point up, bows and crossbows shoot to the right.</summary>
public static class WeaponPainter
{
    static readonly SKColor Steel = new(0xC9, 0xD2, 0xD4);
    static readonly SKColor Wood = new(0x6E, 0x38, 0x20);

    public static void Paint(SKCanvas canvas, PuppetLook look)
    {
        var (tassel, trim) = (Palette.Vermilion, look.Colours.Trim);
        switch (look.Weapon)
        {
            case Weapon.Spear: PaintSpear(canvas, tassel, trim); break;
            case Weapon.Halberd: PaintHalberd(canvas, tassel, trim); break;
            case Weapon.Glaive: PaintGlaive(canvas, tassel, trim); break;
            case Weapon.SerpentSpear: PaintSerpentSpear(canvas, tassel, trim); break;
            case Weapon.DaggerAxe: PaintDaggerAxe(canvas, tassel, trim); break;
            case Weapon.Axe: PaintAxe(canvas, tassel, trim); break;
            case Weapon.Scroll: PaintScroll(canvas, trim); break;
            case Weapon.Zither: PaintZither(canvas, trim); break;
            case Weapon.Sword: PaintSword(canvas, tassel, trim); break;
            case Weapon.Mace: PaintMace(canvas, trim); break;
            case Weapon.Bow: PaintBow(canvas, trim); break;
            case Weapon.Crossbow: PaintCrossbow(canvas, trim); break;
            case Weapon.Fan: PaintFan(canvas, trim); break;
            case Weapon.Hammer: PaintHammer(canvas, trim); break;
            case Weapon.Standard: PaintStandard(canvas, look); break;
            case Weapon.Flute: PaintFlute(canvas, trim); break;
        }
    }

    static void PaintPole(SKCanvas canvas, float top, float bottom, SKColor trim)
    {
        canvas.Line(new(0, bottom), new(0, top), Palette.Ink, 10);
        canvas.Line(new(0, bottom), new(0, top), Wood.Lighter(0.12f), 5.4f);
        canvas.Line(new(0, bottom), new(0, bottom - 12), trim, 6);
    }

    static void PaintTassel(SKCanvas canvas, float y, SKColor colour)
    {
        canvas.DrawAt(0, y, 1, () => canvas.DrawPiece("M-7,0 C-18,14 -20,30 -14,42 L-7,32 L-3,46 L2,32 L8,44 L11,30 L16,36 C18,20 14,8 7,0 Z", colour));
    }

    static void PaintSpear(SKCanvas canvas, SKColor tassel, SKColor trim)
    {
        PaintPole(canvas, -206, 136, trim);
        PaintTassel(canvas, -206, tassel);
        canvas.DrawPiece("M0,-282 C16,-258 16,-232 6,-206 L-6,-206 C-16,-232 -16,-258 0,-282 Z", Steel);
        canvas.Stroke("M0,-270 L0,-212", Palette.Ink, 2);
    }

    static void PaintHalberd(SKCanvas canvas, SKColor tassel, SKColor trim)
    {
        PaintPole(canvas, -210, 140, trim);
        PaintTassel(canvas, -196, tassel);
        canvas.DrawPiece("M0,-292 C14,-268 14,-246 6,-204 L-6,-204 C-14,-246 -14,-268 0,-292 Z", Steel);
        canvas.DrawPiece("M6,-236 L22,-236 C24,-250 20,-264 12,-274 C44,-266 48,-206 12,-196 C20,-204 24,-214 22,-224 L6,-224 Z", Steel);
        canvas.DrawPiece("M-6,-236 L-22,-236 C-24,-250 -20,-264 -12,-274 C-44,-266 -48,-206 -12,-196 C-20,-204 -24,-214 -22,-224 L-6,-224 Z", Steel);
    }

    static void PaintGlaive(SKCanvas canvas, SKColor tassel, SKColor trim)
    {
        PaintPole(canvas, -176, 140, trim);
        canvas.DrawPiece("M-7,-176 C-4,-200 -18,-214 -26,-212 C-18,-224 -12,-226 -8,-234 C-14,-262 -6,-292 24,-312 C52,-276 50,-220 14,-176 Z",
            Steel, CutPattern.None, 10, () =>
        {
            canvas.Stroke("M26,-296 C42,-262 38,-222 10,-182", Palette.LampCore, 5);
            canvas.Stroke("M4,-200 C16,-210 4,-222 14,-232 C24,-242 12,-252 20,-264", trim.Darker(0.2f), 3);
        });
        canvas.DrawBand("M-10,-180 L16,-180 L12,-164 L-8,-164 Z", trim);
        PaintTassel(canvas, -166, tassel);
    }

    static void PaintSerpentSpear(SKCanvas canvas, SKColor tassel, SKColor trim)
    {
        PaintPole(canvas, -200, 140, trim);
        PaintTassel(canvas, -198, tassel);
        canvas.DrawPiece("M2,-322 C16,-304 -8,-290 8,-272 C24,-254 -2,-242 10,-202 L-10,-202 C-24,-236 4,-250 -12,-270 C-26,-290 -2,-304 2,-322 Z", Steel);
        canvas.Stroke("M1,-308 C8,-298 -10,-288 0,-270 C10,-254 -8,-240 0,-210", Palette.Ink.Fade(0.8f), 2);
    }

    static void PaintDaggerAxe(SKCanvas canvas, SKColor tassel, SKColor trim)
    {
        PaintPole(canvas, -240, 140, trim);
        canvas.DrawPiece("M-30,-246 L8,-250 C36,-250 60,-240 88,-218 C60,-222 34,-222 16,-218 C14,-200 14,-186 16,-170 L4,-176 L4,-222 L-30,-226 Z", Steel,
            CutPattern.None, 10, () => canvas.Stroke("M10,-240 C36,-240 54,-232 70,-224", trim.Darker(0.2f), 2.6f));
        canvas.DrawBand("M-10,-262 L10,-262 L10,-168 L-10,-168 Z", trim);
        PaintTassel(canvas, -164, tassel);
    }

    static void PaintAxe(SKCanvas canvas, SKColor tassel, SKColor trim)
    {
        PaintPole(canvas, -262, 140, trim);
        canvas.DrawPiece("M6,-254 C28,-256 42,-270 50,-292 C76,-254 76,-204 50,-166 C42,-188 28,-202 6,-204 Z", Steel, CutPattern.None, 10, () =>
        {
            canvas.Stroke("M50,-284 C70,-250 70,-208 50,-174", Palette.LampCore, 6);
            canvas.Stroke("M14,-242 C26,-236 26,-222 14,-216", trim.Darker(0.2f), 3);
        });
        canvas.DrawPiece("M-6,-246 L-36,-229 L-6,-212 Z", Steel);
        canvas.DrawBand("M-10,-258 L12,-258 L12,-200 L-10,-200 Z", trim);
        PaintTassel(canvas, -196, tassel);
    }

    /// <summary>Slips of bamboo, half unrolled.</summary>
    static void PaintScroll(SKCanvas canvas, SKColor trim)
    {
        canvas.DrawPiece("M-18,-58 L34,-58 L34,22 L-18,22 Z", new(0xD8, 0xB0, 0x6A), CutPattern.None, 10, () =>
            canvas.Stroke("M-8,-60 L-8,24 M2,-60 L2,24 M12,-60 L12,24 M22,-60 L22,24", Palette.Ink.Fade(0.75f), 2));
        canvas.Stroke("M-18,-44 L34,-44 M-18,8 L34,8", trim.Darker(0.3f), 3);
        canvas.DrawPiece("M-30,-62 L-14,-62 L-14,26 L-30,26 Z", Wood.Lighter(0.3f));
    }

    static void PaintZither(SKCanvas canvas, SKColor trim)
    {
        canvas.DrawPiece("M-96,-16 C-60,-26 70,-26 104,-18 C112,-8 112,4 104,12 C70,18 -60,18 -96,12 C-104,4 -104,-8 -96,-16 Z", Wood);
        canvas.Stroke("M-90,-10 L100,-10 M-92,-4 L102,-4 M-92,2 L102,2 M-90,8 L100,8", Palette.LampCore.Fade(0.8f), 1.4f);
        canvas.DrawBand("M-84,-20 L-76,-21 L-76,16 L-84,15 Z", trim);
        canvas.DrawBand("M84,-21 L92,-20 L92,14 L84,15 Z", trim);
    }

    static void PaintSword(SKCanvas canvas, SKColor tassel, SKColor trim)
    {
        canvas.DrawPiece("M-6,-14 C-8,-70 -6,-120 8,-160 C18,-120 16,-60 8,-14 Z", Steel);
        canvas.Stroke("M4,-144 C4,-100 2,-60 1,-20", Palette.Ink.Fade(0.8f), 1.8f);
        canvas.DrawBand("M-18,-18 L20,-18 L16,-8 L-14,-8 Z", trim);
        canvas.Stroke("M0,-8 L0,22", Palette.Ink, 11);
        canvas.Stroke("M0,-6 L0,20", Wood.Lighter(0.15f), 6);
        canvas.Dot(0, 26, 7, Palette.Ink);
        canvas.Dot(0, 26, 4.8f, trim);
        canvas.Stroke("M0,30 C-8,42 2,52 -6,68", tassel, 4);
    }

    static void PaintMace(SKCanvas canvas, SKColor trim)
    {
        canvas.Stroke("M0,34 L0,-70", Palette.Ink, 11);
        canvas.Stroke("M0,32 L0,-70", Wood.Lighter(0.12f), 6);
        canvas.DrawPiece("M-8,-70 C-34,-78 -38,-122 -10,-132 L10,-132 C38,-122 34,-78 8,-70 Z", trim, CutPattern.Studs, 15);
        canvas.Dot(0, 36, 6, trim);
    }

    static void PaintBow(SKCanvas canvas, SKColor trim)
    {
        canvas.Stroke("M-30,-108 L-82,0 L-30,108", Palette.Ink, 1.8f);
        canvas.Stroke("M-30,-108 C-6,-100 -6,-70 4,-46 C10,-26 2,-14 2,0 C2,14 10,26 4,46 C-6,70 -6,100 -30,108", Palette.Ink, 12);
        canvas.Stroke("M-30,-108 C-6,-100 -6,-70 4,-46 C10,-26 2,-14 2,0 C2,14 10,26 4,46 C-6,70 -6,100 -30,108",
            Wood.Mix(Palette.Vermilion, 0.35f), 7);
        canvas.Stroke("M4,-20 L4,20", trim, 8);
        canvas.Stroke("M-82,0 L52,0", Palette.Ink, 5);
        canvas.Stroke("M-80,0 L50,0", Palette.GoldLight, 2);
        canvas.Fill(Shapes.ParseCached("M70,0 L46,-8 L52,0 L46,8 Z"), Palette.Ink);
        canvas.Fill(Shapes.ParseCached("M-84,0 L-92,-8 L-70,-8 L-60,0 L-70,8 L-92,8 Z"), Palette.Vermilion);
    }

    static void PaintCrossbow(SKCanvas canvas, SKColor trim)
    {
        canvas.DrawPiece("M-58,-4 L70,-10 L72,2 L8,6 L4,20 L-6,20 L-10,8 L-52,18 Z", Wood.Lighter(0.1f), CutPattern.Studs, 15);
        canvas.Stroke("M54,-56 C76,-40 80,-20 72,-4 C80,14 74,32 50,46", Palette.Ink, 11);
        canvas.Stroke("M54,-56 C76,-40 80,-20 72,-4 C80,14 74,32 50,46", Steel.Darker(0.1f), 6);
        canvas.Stroke("M54,-56 L6,-6 L50,46", Palette.Ink, 1.8f);
        canvas.Stroke("M8,-10 L98,-15", Palette.Ink, 5);
        canvas.Fill(Shapes.ParseCached("M112,-16 L92,-24 L96,-15 L93,-6 Z"), Palette.Ink);
        canvas.Stroke("M10,-10 L94,-14.5", trim.Lighter(0.4f), 2);
    }

    static void PaintFan(SKCanvas canvas, SKColor trim)
    {
        for (var i = -3; i <= 3; i++)
            canvas.DrawAt(0, -14, 1, () =>
            {
                canvas.DrawPiece("M-3,0 C-18,-36 -14,-76 0,-96 C14,-76 18,-36 3,0 Z", Palette.Bone);
                canvas.Fill(Shapes.ParseCached("M-8,-78 C-4,-92 4,-92 8,-78 C4,-70 -4,-70 -8,-78 Z"), Palette.Ink.Fade(0.8f));
                canvas.Stroke("M0,-6 L0,-84", Palette.Ink.Fade(0.7f), 1.6f);
            }, turn: i * 19);
        canvas.Stroke("M0,20 L0,-16", Palette.Ink, 10);
        canvas.Stroke("M0,18 L0,-14", trim, 5.4f);
    }

    static void PaintHammer(SKCanvas canvas, SKColor trim)
    {
        canvas.Stroke("M0,60 L0,-96", Palette.Ink, 11);
        canvas.Stroke("M0,58 L0,-96", Wood.Lighter(0.14f), 6);
        canvas.DrawPiece("M-34,-116 L34,-116 L38,-104 L38,-82 L34,-72 L-34,-72 L-38,-82 L-38,-104 Z", Steel.Darker(0.35f));
        canvas.DrawBand("M-12,-118 L12,-118 L12,-70 L-12,-70 Z", trim);
    }

    static void PaintStandard(SKCanvas canvas, PuppetLook look)
    {
        PaintPole(canvas, -262, 138, look.Colours.Trim);
        canvas.DrawPiece("M-4,-244 C-40,-252 -80,-236 -124,-246 L-112,-206 L-126,-166 L-110,-124 C-76,-112 -40,-130 -4,-122 Z", look.Colours.Main,
            CutPattern.None, 16, () =>
        {
            canvas.Stroke("M-8,-234 C-42,-242 -78,-226 -110,-234 L-100,-204 L-112,-166 L-100,-134 C-72,-124 -40,-140 -8,-132 Z",
                LeatherPainter.GetCutoutColour(look.Colours.Trim), 3);
            canvas.Write(look.Emblem, -56, -160, 66, LeatherPainter.GetCutoutColour(look.Colours.Main), SKTextAlign.Center);
        });
        canvas.DrawPiece("M0,-296 C14,-284 12,-270 5,-262 L-5,-262 C-12,-270 -14,-284 0,-296 Z", look.Colours.Trim);
    }

    static void PaintFlute(SKCanvas canvas, SKColor trim)
    {
        canvas.Stroke("M0,46 L0,-74", Palette.Ink, 11);
        canvas.Stroke("M0,44 L0,-72", Palette.Jade.Lighter(0.35f), 6.4f);
        for (var i = 0; i < 5; i++) canvas.Dot(0, -54 + i * 13, 2, Palette.Ink);
        canvas.Stroke("M0,46 C-10,60 4,70 -4,88", trim, 3.6f);
    }

    public static void PaintShield(SKCanvas canvas, PuppetLook look)
    {
        var colour = look.Colours.Main;
        canvas.DrawPiece("M0,-76 C22,-70 38,-58 42,-44 C46,-10 36,40 0,78 C-36,40 -46,-10 -42,-44 C-38,-58 -22,-70 0,-76 Z", colour,
            CutPattern.None, 14, () =>
            canvas.Stroke("M0,-62 C16,-58 28,-48 31,-38 C34,-8 26,32 0,60 C-26,32 -34,-8 -31,-38 C-28,-48 -16,-58 0,-62 Z", look.Colours.Trim, 4));
        canvas.DrawPiece("M0,-38 L22,-24 L24,2 L0,22 L-24,2 L-22,-24 Z", look.Colours.Trim);
        canvas.Write(look.Emblem, 0, 5, 34, Palette.Ink, SKTextAlign.Center);
    }
}
