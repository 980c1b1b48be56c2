using Morvesk.Content.Art.Basics;
using SkiaSharp;

namespace Morvesk.Content.Art.Scenery;

/// <summary>Food and drink for a table, as cut paper. The origin is the middle of the foot.</summary>
static class Dishes
{
    static readonly SKColor Bronze = new(0xA0, 0x74, 0x30), Crust = new(0xA6, 0x4E, 0x1E), Glaze = new(0x4C, 0x76, 0x8A), Bamboo = new(0xC4, 0x94, 0x4C),
        Dough = new(0xF6, 0xE4, 0xBC), Peach = new(0xEC, 0x80, 0x34);

    /// <summary>A shoulder of mutton for the guest.</summary>
    public static void PaintMutton(SKCanvas canvas)
    {
        PaintSteam(canvas, -14);
        PaintShape(canvas, "M22,-56 L44,-94 C36,-104 48,-114 55,-105 C66,-108 70,-94 58,-88 L42,-46 Z", Dough);
        PaintShape(canvas, "M-52,-12 C-62,-52 -36,-76 -8,-74 C12,-72 24,-76 38,-66 C54,-50 58,-24 44,-10 Z", Crust);
        canvas.Stroke("M-34,-38 C-28,-52 -12,-58 4,-56 M-30,-22 C-18,-38 4,-42 22,-40", Palette.GoldLight.Fade(0.7f), 4);
        PaintPlate(canvas);
    }

    public static void PaintBird(SKCanvas canvas)
    {
        foreach (var side in new[] { -1, 1 })
            canvas.DrawAt(side * 26, -40, 1, () => PaintShape(canvas, "M-8,10 C-14,-8 0,-22 10,-26 L18,-44 C26,-50 32,-42 26,-36 L20,-20 C22,-6 14,12 4,16 Z", Crust), isMirrored: side < 0);
        PaintShape(canvas, "M-50,-12 C-58,-44 -28,-62 0,-62 C28,-62 58,-44 50,-12 Z", Crust);
        PaintPlate(canvas);
    }

    /// <summary>Dumplings in their steamer basket.</summary>
    public static void PaintDumplings(SKCanvas canvas)
    {
        PaintSteam(canvas, 0);
        foreach (var (x, y) in new[] { (-20, -60), (20, -60), (0, -66), (-32, -50), (32, -50), (0, -52) })
            canvas.DrawAt(x, y, 1, () => PaintShape(canvas, "M-19,12 C-22,-6 -8,-14 0,-18 C8,-14 22,-6 19,12 Z", Dough));
        PaintShape(canvas, "M-52,-46 L52,-46 L50,0 L-50,0 Z", Bamboo);
        canvas.Stroke("M-51,-34 L51,-34 M-50,-10 L50,-10", Palette.Umber.Fade(0.7f), 3);
    }

    public static void PaintFruit(SKCanvas canvas)
    {
        foreach (var (x, y) in new[] { (-15, -94), (15, -94), (0, -116), (-30, -74), (0, -76), (30, -74) })
            canvas.DrawAt(x, y, 1, () => PaintShape(canvas, "M-17,0 A17,17 0 1 1 17,0 A17,17 0 1 1 -17,0 Z", Peach));
        PaintShape(canvas, "M-54,-66 L54,-66 C48,-42 20,-38 9,-34 L8,-14 L28,0 L-28,0 L-8,-14 L-9,-34 C-20,-38 -48,-42 -54,-66 Z", Bronze);
    }

    /// <summary>A bowl, and the chopsticks that lean in it.</summary>
    public static void PaintRice(SKCanvas canvas)
    {
        PaintShape(canvas, "M-36,-42 C-26,-70 26,-70 36,-42 Z", Dough);
        const string chopsticks = "M2,-54 L30,-122 M12,-52 L50,-114";
        canvas.Stroke(chopsticks, Palette.Lacquer, 7);
        canvas.Stroke(chopsticks, Palette.Vermilion, 4);
        PaintShape(canvas, "M-43,-46 L43,-46 C40,-16 24,-6 18,0 L-18,0 C-24,-6 -40,-16 -43,-46 Z", Glaze.Lighter(0.2f));
    }

    /// <summary>A jar whose sign says wine.</summary>
    public static void PaintJar(SKCanvas canvas)
    {
        PaintShape(canvas, "M-17,-124 L17,-124 L13,-106 C46,-92 48,-36 26,0 L-26,0 C-48,-36 -46,-92 -13,-106 Z", Glaze);
        canvas.Fill(Shapes.ParseCached("M0,-90 L27,-60 L0,-30 L-27,-60 Z"), Palette.Vermilion.Darker(0.15f));
        canvas.Write("酒", 0, -49, 28, Palette.GoldLight, SKTextAlign.Center);
    }

    public static void PaintCup(SKCanvas canvas) =>
        PaintShape(canvas, "M-15,-42 L15,-42 C15,-22 9,-15 4,-13 L4,-5 L13,0 L-13,0 L-4,-5 L-4,-13 C-9,-15 -15,-22 -15,-42 Z", Palette.Gold.Lighter(0.2f));

    public static void PaintCauldron(SKCanvas canvas)
    {
        canvas.Stroke("M-32,-72 C-40,-98 -14,-98 -18,-72 M32,-72 C40,-98 14,-98 18,-72", Bronze.Darker(0.4f), 7);
        PaintShape(canvas, "M-46,-76 L46,-76 L43,-66 C50,-42 42,-30 32,-22 L32,0 L20,0 L16,-14 C6,-11 -6,-11 -16,-14 L-20,0 L-32,0 L-32,-22 C-42,-30 -50,-42 -43,-66 Z", Bronze.Darker(0.3f));
        canvas.Stroke("M-43,-62 L43,-62 M-44,-44 L44,-44", Palette.GoldLight.Fade(0.4f), 3);
    }

    static void PaintPlate(SKCanvas canvas) => PaintShape(canvas, "M-62,-16 L62,-16 C54,-6 34,-2 24,0 L-24,0 C-34,-2 -54,-6 -62,-16 Z", Bronze);

    static void PaintSteam(SKCanvas canvas, float x) => canvas.DrawAt(x, -84, 1, () =>
        canvas.Stroke("M-14,0 C-28,-22 2,-34 -12,-58 C-22,-76 0,-86 -6,-106 M16,-4 C4,-24 30,-38 16,-62 C8,-78 26,-88 22,-100",
            Palette.LampCore.Fade(0.3f), 7));

    static void PaintShape(SKCanvas canvas, string outline, SKColor colour) => Paper.PaintSheet(canvas, Shapes.ParseCached(outline), colour.Lighter(0.25f), colour.Darker(0.14f), 0.9f);
}
