using Morvesk.Content.Art.Basics;
using SkiaSharp;

namespace Morvesk.Content.Art.Puppets;

/// <summary>Torso, skirts, arms and legs. Each piece hangs from its own pivot at the origin.</summary>
public static class BodyPainter
{
    static readonly SKColor Skin = new(0xF2, 0xD3, 0xA4);

    const string Torso = "M-36,12 C-42,-20 -50,-60 -48,-92 C-42,-110 -22,-120 0,-122 C20,-122 42,-112 50,-96 C52,-64 44,-22 38,12 Z";

    public static void PaintTorso(SKCanvas canvas, PuppetLook look)
    {
        canvas.Scale(look.Build, 1);
        var (main, second, trim) = (look.Colours.Main, look.Colours.Second, look.Colours.Trim);
        if (look.Garment == Garment.Armour) PaintCuirass(canvas, look, second, main, trim);
        else PaintRobeFront(canvas, look, main, second, trim);
        PaintBelt(canvas, second, trim);
    }

    static void PaintCuirass(SKCanvas canvas, PuppetLook look, SKColor plate, SKColor cloth, SKColor trim)
    {
        canvas.DrawPiece(Torso, plate, look.Pattern, 15);
        canvas.DrawPiece("M-4,-70 C10,-78 30,-74 36,-58 C38,-42 26,-30 12,-32 C-4,-34 -12,-54 -4,-70 Z", trim);
        canvas.Stroke("M14,-62 C22,-62 26,-54 20,-48 C14,-44 6,-50 10,-56", Palette.Ink, 2.6f);
        // The cloud collar: four lobes of cloth over the shoulders.
        canvas.DrawPiece("M-12,-122 C-40,-120 -58,-104 -58,-84 C-46,-78 -36,-82 -30,-92 C-28,-78 -16,-70 -4,-76 C6,-70 18,-74 22,-88 " +
            "C30,-78 46,-76 58,-86 " +
                     "C56,-106 38,-120 14,-124 Z", cloth, CutPattern.None, 12, () =>
            canvas.Stroke("M-48,-90 C-44,-104 -30,-112 -14,-112 M48,-92 C44,-106 32,-114 16,-114 M-14,-82 C-8,-90 4,-90 10,-82",
                LeatherPainter.GetCutoutColour(cloth), 2.4f));
    }

    static void PaintRobeFront(SKCanvas canvas, PuppetLook look, SKColor cloth, SKColor lining, SKColor trim)
    {
        canvas.DrawPiece(Torso, cloth, look.Pattern, look.Garment == Garment.Robe ? 24 : 18);
        canvas.DrawBand("M-8,-124 L8,-124 C22,-96 22,-44 2,12 L-14,12 C6,-40 6,-92 -8,-124 Z", lining.Lighter(0.1f));
        canvas.DrawBand("M26,-122 L36,-116 C32,-90 22,-66 8,-46 L4,-60 C16,-78 24,-100 26,-122 Z", lining.Lighter(0.1f));
        canvas.Stroke("M0,-120 C14,-92 14,-44 -5,10", trim, 2);
    }

    static void PaintBelt(SKCanvas canvas, SKColor colour, SKColor trim)
    {
        canvas.DrawBand("M-41,-8 C-14,-2 16,-2 42,-8 L43,10 C16,16 -14,16 -42,10 Z", colour.Darker(0.25f));
        canvas.DrawBand("M6,-8 L28,-9 L29,14 L6,15 Z", trim, CutPattern.Coins, 9);
    }

    /// <summary>Two armour flaps and a middle tongue over the thighs.</summary>
    public static void PaintTassets(SKCanvas canvas, PuppetLook look)
    {
        canvas.Scale(look.Build, look.Horse is null ? 0.88f : 0.7f);
        var (main, second, trim) = (look.Colours.Main, look.Colours.Second, look.Colours.Trim);
        var flap = look.Garment == Garment.Armour ? second : main;
        canvas.DrawPiece("M-40,0 C-50,30 -60,60 -66,88 C-46,100 -20,100 -4,92 L4,0 Z", flap,
            look.Garment == Garment.Armour ? look.Pattern : look.SecondPattern, 15);
        canvas.DrawBand("M-64,76 C-46,88 -20,88 -3,80 L-4,92 C-20,100 -46,100 -66,88 Z", trim);
        canvas.DrawPiece("M40,0 C46,30 56,58 62,84 C46,96 28,98 12,92 L4,0 Z", flap, look.Garment == Garment.Armour ? look.Pattern : look.SecondPattern, 15);
        canvas.DrawBand("M59,73 C46,85 28,87 11,80 L12,92 C28,98 46,96 62,84 Z", trim);
        canvas.DrawPiece("M-8,4 L20,4 C22,40 22,76 24,104 L8,116 L-8,104 C-8,72 -8,40 -8,4 Z", main, CutPattern.None, 12, () =>
            canvas.Stroke("M7,18 C16,30 -2,40 7,52 C16,64 -2,74 7,90", LeatherPainter.GetCutoutColour(main), 3));
    }

    /// <summary>The long gown of scholars, ladies and princes.</summary>
    public static void PaintGown(SKCanvas canvas, PuppetLook look)
    {
        canvas.Scale(look.Build, 1);
        var (main, second, trim) = (look.Colours.Main, look.Colours.Second, look.Colours.Trim);
        canvas.DrawPiece("M-38,0 C-48,50 -62,104 -78,146 C-46,160 30,162 70,146 C58,100 48,50 40,0 Z", main, look.Pattern, 26);
        canvas.DrawBand("M-72,130 C-44,144 30,146 65,131 L70,146 C30,162 -46,160 -78,146 Z", second.Lighter(0.1f), look.SecondPattern, 13);
        canvas.DrawPiece("M-4,2 L24,2 C30,44 34,84 38,120 L20,134 L2,122 C0,84 -2,44 -4,2 Z", second, look.SecondPattern, 15);
        canvas.Stroke("M-24,10 C-30,50 -40,90 -50,126 M-12,16 C-14,60 -18,96 -22,132", Palette.Ink.Fade(0.55f), 2);
        canvas.Stroke("M30,8 C36,50 42,90 52,124", trim, 3);
    }

    public static void PaintUpperArm(SKCanvas canvas, PuppetLook look, bool isNear)
    {
        canvas.Scale(look.Build, 1);
        var cloth = isNear ? look.Colours.Main : look.Colours.Main.Darker(0.25f);
        canvas.DrawPiece("M-15,-8 C-20,14 -18,40 -13,62 C-4,70 8,70 14,62 C20,40 20,14 16,-8 C8,-18 -8,-18 -15,-8 Z", cloth);
        if (look.Garment == Garment.Armour)
        {
            canvas.DrawPiece("M-24,-14 C-34,6 -34,26 -28,42 C-12,54 14,54 30,40 C34,20 32,2 24,-14 C12,-28 -14,-28 -24,-14 Z",
                look.Colours.Second, look.Pattern, 14);
            canvas.DrawBand("M-32,28 C-12,41 14,41 33,26 L30,40 C14,54 -12,54 -28,42 Z", look.Colours.Trim);
            canvas.DrawBand("M-22,-14 C-12,-26 12,-26 22,-14 C24,-8 18,2 10,2 C8,-6 -8,-6 -10,2 C-18,2 -24,-8 -22,-14 Z", look.Colours.Trim);
        }
        canvas.DrawKnot(0, 0, look.Colours.Trim);
    }

    public static void PaintForearm(SKCanvas canvas, PuppetLook look, bool isNear)
    {
        var cloth = isNear ? look.Colours.Main : look.Colours.Main.Darker(0.25f);
        PaintHand(canvas, look);
        if (look.Garment == Garment.Robe)
        {
            // The hand that gestures in speech comes out of the wide sleeve.
            if (!isNear)
            {
                canvas.DrawPiece("M-26,70 C-30,86 -30,98 -26,106 C-24,116 -16,118 -14,110 C-12,120 -4,120 -3,110 C0,116 7,113 6,104 C6,98 6,94 5,90 C12,92 18,86 14,80 C8,76 6,72 4,66 Z", Skin);
                canvas.Stroke("M-14,110 L-14,98 M-3,110 L-4,98", Palette.Ink, 1.8f);
            }
            canvas.DrawPiece("M-13,-10 C-18,10 -30,50 -46,86 C-24,98 0,92 12,66 C16,56 14,48 14,40 C16,22 16,6 13,-10 Z", cloth, look.Pattern, 22);
            canvas.DrawBand("M-46,86 C-24,98 0,92 12,66 L14,52 C4,78 -18,84 -40,73 Z", look.Colours.Second.Lighter(0.1f));
        }
        else
        {
            canvas.DrawPiece("M-13,-8 C-16,8 -14,24 -11,42 L11,42 C15,24 16,8 13,-8 C6,-15 -6,-15 -13,-8 Z", cloth);
            canvas.DrawBand("M-13,16 L14,16 L12,43 L-12,43 Z", look.Colours.Second, CutPattern.Lattice, 9);
        }
        canvas.DrawKnot(0, 0, look.Colours.Trim);
    }

    static void PaintHand(SKCanvas canvas, PuppetLook look)
    {
        canvas.DrawPiece("M-9,38 C-13,48 -11,60 -2,63 C8,64 13,58 12,48 C12,42 9,38 8,38 Z", Skin);
        canvas.Stroke("M0,61 L-1,52 M6,60 L5,52", Palette.Ink, 1.6f);
        if (look.IsWoman) canvas.Dot(0, 42, 3, Palette.Jade);
    }

    public static void PaintThigh(SKCanvas canvas, PuppetLook look, bool isNear)
    {
        canvas.Scale(look.Build, 1);
        var cloth = isNear ? look.Colours.Main.Darker(0.12f) : look.Colours.Main.Darker(0.35f);
        canvas.DrawPiece("M-18,-8 C-24,20 -20,54 -14,82 C-4,90 8,90 16,82 C22,54 24,20 20,-8 Z", cloth, CutPattern.Lattice, 16);
    }

    public static void PaintShin(SKCanvas canvas, PuppetLook look, bool isNear)
    {
        var boot = look.Colours.Second.Mix(Palette.Ink, isNear ? 0.55f : 0.75f);
        canvas.DrawPiece("M-14,-8 C-18,16 -14,40 -13,68 L-15,84 L34,84 C36,74 24,68 13,64 C15,40 18,16 15,-8 C6,-14 -6,-14 -14,-8 Z", boot);
        canvas.DrawBand("M-15,-2 L16,-2 L14,14 L-15,14 Z", look.Colours.Trim);
        canvas.Stroke("M0,20 C8,32 -6,44 2,56", LeatherPainter.GetCutoutColour(boot).Fade(0.7f), 2.4f);
        canvas.DrawBand("M-17,82 L35,82 C40,80 42,84 38,93 L-16,94 Z", Palette.Bone);
        canvas.DrawKnot(0, 0, look.Colours.Trim);
    }
}
