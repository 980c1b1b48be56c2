using Morvesk.Content.Art.Basics;
using SkiaSharp;

namespace Morvesk.Content.Art.Puppets;

/// <summary>The profile face: an open, light cheek with ink features, as on old theatre puppets. Origin at the neck joint.</summary>
public static class HeadPainter
{
    const float RimY = -60, ClipExtent = 500;
    const string Skull = "M-13,14 C-14,0 -20,-12 -27,-22 C-38,-44 -34,-74 -10,-84 C6,-90 23,-84 26,-68 ";
    const string Noble = Skull +
        "C27,-60 25,-54 26,-50 C30,-43 36,-36 40,-30 C41,-27 36,-26 32,-26 C32,-24 36,-22 35,-20 C34,-18 31,-18 31,-17 C33,-15 34,-12 31,-10 " +
        "C29,-9 29,-7 28,-3 C25,5 15,6 9,3 C7,6 8,10 10,16 Z";
    const string Fierce = Skull +
        "C29,-62 29,-58 26,-52 C34,-50 45,-41 44,-30 C43,-25 36,-25 32,-25 C32,-23 36,-22 35,-20 C34,-18 31,-18 31,-17 C34,-15 36,-12 33,-9 " +
        "C32,-8 34,-5 32,0 C28,9 15,10 8,5 C7,8 8,11 10,16 Z";
    const string Gentle = Skull +
        "C27,-60 24,-54 25,-49 C28,-43 32,-38 36,-32 C38,-29 34,-27 31,-27 C31,-25 35,-23 35,-21 C34,-19 31,-18 31,-17 C33,-15 33,-12 30,-10 " +
        "C28,-9 27,-6 25,-3 C21,3 13,4 8,2 C7,6 8,10 10,16 Z";
    const string Hair =
        "M27,-64 C20,-72 6,-71 -1,-62 C-6,-55 -5,-46 -7,-40 C-12,-42 -17,-38 -15,-31 C-13,-26 -14,-20 -18,-14 " +
        "C-30,-22 -40,-46 -36,-66 C-32,-88 8,-98 24,-82 Z";
    const string RoundEye = "M29,-41 C23,-53 6,-57 -5,-46 C2,-36 20,-33 29,-41 Z";
    const string Eye = "M29,-40 C21,-48 8,-52 -9,-53 C0,-44 14,-36 29,-40 Z";
    const string UpperLid = "M30,-40 C21,-49 8,-53 -13,-55";
    const string Brow = "M29,-51 C21,-60 8,-66 -12,-68 C2,-61 16,-54 29,-51 Z";
    const string HeavyBrow = "M31,-48 C24,-60 10,-70 -12,-74 C-8,-70 -12,-67 -6,-64 C6,-62 18,-54 31,-48 Z";
    const string Lips = "M35,-20 C31,-22 27,-20 22,-18 C26,-15 31,-13 33,-14 C31,-16 31,-18 35,-20 Z";

    /// <param name="hatScale">How high the headgear rises over its rim, as a share of its usual height.</param>
    public static void PaintWithHeadgear(SKCanvas canvas, PuppetLook look, float hatScale = 1)
    {
        Paint(canvas, look);
        canvas.Translate(0, -8); // the brow must show under the rim
        if (hatScale == 1)
        {
            HeadgearPainter.Paint(canvas, look);
            return;
        }
        using (var guards = Shapes.Box(new(-ClipExtent, RimY - 1, ClipExtent, ClipExtent)))
            canvas.DrawClipped(guards, () => HeadgearPainter.Paint(canvas, look));
        using var crown = Shapes.Box(new(-ClipExtent, -ClipExtent, ClipExtent, RimY));
        canvas.DrawClipped(crown, () =>
        {
            canvas.Scale(1, hatScale, 0, RimY);
            HeadgearPainter.Paint(canvas, look);
        });
    }

    static void Paint(SKCanvas canvas, PuppetLook look)
    {
        var skin = GetSkinColour(look.Face);
        var profile = Shapes.ParseCached(look.Shape switch { FaceShape.Fierce => Fierce, FaceShape.Gentle => Gentle, _ => Noble });
        canvas.FillRadialGradient(profile, new SKPoint(14, -36), 62, skin.Lighter(0.35f), skin, skin.Darker(0.14f));
        canvas.DrawClipped(profile, () => PaintCheek(canvas, look, skin));
        canvas.Stroke(profile, Palette.Ink, LeatherPainter.ContourWidth);

        var isDark = look.Face is FacePaint.Black or FacePaint.Red or FacePaint.Jade;
        var isFierce = look.Shape == FaceShape.Fierce;
        var eye = Shapes.ParseCached(isFierce ? RoundEye : Eye);
        canvas.Fill(eye, Palette.LampCore);
        canvas.DrawClipped(eye, () => canvas.Dot(15, -44, isFierce ? 5.2f : 4.6f, Palette.Ink));
        canvas.Stroke(eye, Palette.Ink, isFierce ? 2.6f : 1.2f);
        if (!isFierce) canvas.Stroke(UpperLid, Palette.Ink, 2.8f);
        if (look.IsWoman) canvas.Stroke("M27,-54 C18,-63 4,-66 -9,-61", Palette.Ink, 2.6f);
        else canvas.Fill(Shapes.ParseCached(look.Face == FacePaint.Plain && !isFierce ? Brow : HeavyBrow), isDark ? Palette.Lacquer : Palette.Ink);
        canvas.Fill(Shapes.ParseCached(Lips), look.IsWoman ? Palette.Vermilion : Palette.Vermilion.Darker(0.25f));
        if (look.IsWoman && look.Headgear <= Headgear.MailHood) // a braid below the helmet
            canvas.DrawPiece("M-30,-30 C-50,-8 -58,24 -50,62 C-47,74 -42,80 -38,86 C-34,76 -32,66 -33,54 C-36,26 -28,4 -18,-12 Z", Palette.Ink.Lighter(0.06f));
        if (look.Headgear > Headgear.MailHood) canvas.DrawPiece(Hair, Palette.Ink.Lighter(0.06f));
        else // helmets hide all but the lock before the ear
            canvas.DrawPiece("M-2,-62 C-6,-52 -4,-44 -7,-36 C-14,-34 -14,-26 -18,-14 C-30,-22 -36,-46 -34,-62 Z", Palette.Ink.Lighter(0.06f));
        PaintMark(canvas, look.Mark);
        canvas.Stroke("M-8,-38 C-2,-42 2,-36 -2,-31 C-4,-28 -8,-28 -9,-31", Palette.Ink, 2);
        if (look.IsWoman) canvas.Dot(-6, -22, 3.4f, Palette.Jade.Lighter(0.3f));
        PaintBeard(canvas, look);
    }

    static SKColor GetSkinColour(FacePaint face) => face switch
    {
        FacePaint.Red => new SKColor(0xC9, 0x4A, 0x2E),
        FacePaint.Black => new SKColor(0x5C, 0x48, 0x42),
        FacePaint.White => new SKColor(0xFB, 0xF6, 0xEA),
        FacePaint.Jade => new SKColor(0x5E, 0x97, 0x78),
        _ => new SKColor(0xF5, 0xDD, 0xB4),
    };

    static void PaintCheek(SKCanvas canvas, PuppetLook look, SKColor skin)
    {
        switch (look.Face)
        {
            case FacePaint.Plain:
                canvas.FillBlurred(Shapes.Circle(10, -26, 8), Palette.Vermilion.Fade(look.IsWoman ? 0.5f : 0.22f), 5);
                break;
            case FacePaint.White:
                canvas.Stroke("M26,-40 C16,-34 6,-34 -4,-38 M24,-60 C18,-74 10,-80 0,-84 M22,-8 C12,-12 6,-20 6,-30", Palette.Ink.Fade(0.7f), 2.2f);
                break;
            default:
                var paint = LeatherPainter.GetCutoutColour(skin);
                canvas.Fill(Shapes.ParseCached("M27,-40 C16,-30 4,-32 -6,-42 C0,-26 12,-18 26,-22 Z"), paint.Fade(0.85f));
                canvas.Stroke("M26,-74 C16,-80 10,-74 14,-68 M20,-6 C12,-8 4,-16 2,-26", paint, 3);
                break;
        }
    }

    static void PaintMark(SKCanvas canvas, FaceMark mark)
    {
        switch (mark)
        {
            case FaceMark.Scar:
                canvas.Stroke("M20,-58 C14,-44 12,-30 4,-18", Palette.Vermilion.Darker(0.2f), 3);
                canvas.Stroke("M10,-34 L19,-31 M7,-26 L15,-23", Palette.Vermilion.Darker(0.2f), 2);
                break;
            case FaceMark.EyePatch:
                canvas.Stroke("M28,-58 L-16,-40", Palette.Ink, 3.4f);
                canvas.DrawPiece("M28,-52 C20,-58 6,-54 4,-44 C6,-34 22,-32 29,-38 Z", Palette.Ink.Lighter(0.1f));
                break;
            case FaceMark.Wrinkles:
                canvas.Stroke("M2,-36 C8,-32 14,-31 20,-32 M6,-29 C10,-27 13,-26 16,-26 M24,-68 C18,-72 10,-73 4,-72", Palette.Ink.Fade(0.6f), 1.8f);
                break;
            case FaceMark.Mole:
                canvas.Dot(20, -9, 2.6f, Palette.Ink);
                break;
            case FaceMark.Tattoo:
                canvas.Stroke("M4,-34 C12,-38 18,-28 10,-25 C4,-23 2,-30 7,-31 M-2,-22 C4,-18 10,-17 16,-19", Palette.Indigo, 2.6f);
                break;
        }
    }

    static void PaintBeard(SKCanvas canvas, PuppetLook look)
    {
        var hair = look.Face == FacePaint.White || look.Build < 0.92f && look.Beard == Beard.Long
            ? Palette.Silver.Darker(0.1f)
            : Palette.Ink.Lighter(0.07f);
        const string Moustache = "M33,-23 C26,-24 20,-20 15,-11 C22,-14 28,-17 34,-18 C38,-15 41,-11 42,-6 C43,-14 39,-22 33,-23 Z";
        switch (look.Beard)
        {
            case Beard.Moustache:
                canvas.Fill(Shapes.ParseCached(Moustache), hair);
                break;
            case Beard.Goatee:
                canvas.Fill(Shapes.ParseCached(Moustache), hair);
                canvas.DrawPiece("M30,-9 C34,2 33,16 26,30 C20,20 16,8 17,0 C22,-1 27,-4 30,-9 Z", hair);
                break;
            case Beard.Long:
                canvas.DrawPiece("M-5,-28 C-3,-14 6,-4 16,-5 C23,-6 27,-10 31,-11 C40,12 40,52 26,92 C20,76 18,66 17,54 C14,66 10,74 4,80 " +
                             "C6,58 2,34 -4,12 C-8,-2 -8,-16 -5,-28 Z", hair);
                canvas.Stroke("M24,0 C30,24 30,52 26,80 M14,4 C18,20 20,36 18,52 M4,-6 C9,14 12,40 8,66",
                    LeatherPainter.GetCutoutColour(hair).Fade(0.7f), 1.6f);
                canvas.Fill(Shapes.ParseCached(Moustache), hair);
                break;
            case Beard.Full:
                canvas.DrawPiece("M-8,-34 C-4,-22 2,-14 12,-13 C20,-13 24,-22 34,-22 C44,-16 48,-2 44,10 L38,6 L39,20 L30,14 L29,28 L20,18 L15,30 " +
                             "L9,17 L0,24 L-1,10 L-10,12 C-14,0 -14,-20 -8,-34 Z", hair);
                canvas.Fill(Shapes.ParseCached(Lips), Palette.Vermilion.Darker(0.1f));
                break;
        }
    }
}
