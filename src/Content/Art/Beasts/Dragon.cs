using Morvesk.Content.Art.Basics;
using Morvesk.Content.Art.Puppets;
using SkiaSharp;

namespace Morvesk.Content.Art.Beasts;

/// <summary>The azure dragon of the east: it winds its way through clouds.</summary>
static class Dragon
{
    const int Pieces = 11, Chest = 8, Hip = 4;

    static readonly SKColor Azure = new(0x1F, 0x7C, 0x96), Mane = new(0x2F, 0x8F, 0x6B), Horn = Palette.Gold, Belly = new(0xF0, 0xC8, 0x78);

    const string Antler = "M-4,-34 C-10,-52 -26,-62 -46,-62 C-60,-62 -70,-70 -76,-82 C-64,-78 -56,-76 -46,-77 C-52,-88 -52,-100 -44,-112 C-42,-98 -36,-86 -27,-74 " +
        "C-22,-82 -22,-92 -14,-102 C-14,-88 -14,-76 -16,-66 C-2,-58 8,-50 12,-38 Z";

    static readonly LongBody Body = new("M-222,-64 C-206,8 -164,66 -120,34 C-72,-2 -96,-92 -36,-98 C40,-104 -8,76 76,78 C150,78 122,-6 130,-44 C134,-66 146,-80 164,-86", Pieces,
        position => 3 + 29 * MathF.Pow(MathF.Sin(MathF.Min(1, position * 1.28f + 0.02f) * MathF.PI / 2), 1.3f)
            - (position > 0.74f ? (position - 0.74f) * 34 : 0));

    public static Puppet Build()
    {
        var dragon = new Puppet();
        var frontPieces = Body.AttachPieces(dragon, Bone.Coil, null, default, Chest, Pieces - 1, 10, PaintPiece);
        var rearPieces = Body.AttachPieces(dragon, Bone.Coil, frontPieces[0].Part, frontPieces[0].Joint, Chest - 1, 0, 10, PaintPiece);
        var neck = Body.GetPoint(1) - frontPieces[^1].Joint;
        var head = dragon.Add(Bone.Head, frontPieces[^1].Part, neck.X, neck.Y, 60, PaintHead);
        dragon.Add(Bone.Jaw, head, 12, 6, 55, PaintJaw);
        AddLeg(Bone.NearArm, frontPieces[0], 0.76f, 50, 1);
        AddLeg(Bone.FarArm, frontPieces[0], 0.81f, 2, 0.92f);
        AddLeg(Bone.NearThigh, rearPieces[Chest - 1 - Hip], 0.39f, 50, 0.92f);
        AddLeg(Bone.FarThigh, rearPieces[Chest - 1 - Hip], 0.45f, 1, 0.86f);
        return dragon;

        void AddLeg(Bone bone, (PuppetPart Part, SKPoint Joint) piece, float position, int layer, float size)
        {
            var at = Body.GetPoint(position, -0.25f) - piece.Joint;
            dragon.Add(bone, piece.Part, at.X, at.Y, layer, canvas =>
            {
                canvas.Scale(size);
                PaintLeg(canvas, layer > 10 ? Azure : Azure.Darker(0.35f));
            });
        }
    }

    static void PaintPiece(SKCanvas canvas, SKPath outline, float from, float to)
    {
        const int fins = 3;
        for (var i = 0; i < fins; i++)
        {
            var position = float.Lerp(from, to, (i + 0.5f) / fins);
            var at = Body.GetPoint(position, 0.8f);
            canvas.DrawAt(at.X, at.Y, 0.42f + 0.75f * MathF.Min(1, position * 2), () => canvas.DrawPiece("M12,6 C8,-6 -2,-16 -18,-22 C-14,-12 -14,-2 -12,6 Z", Palette.Vermilion), turn: Body.GetHeading(position));
        }
        if (from == 0)
            PaintTuft(canvas);
        canvas.DrawPiece(outline, Azure, paintInside: () =>
        {
            Body.PaintScales(canvas, from - 0.06f, to + 0.06f, 8 + 7 * MathF.Min(1, from * 1.6f), LeatherPainter.GetCutoutColour(Azure));
            Body.PaintBelly(canvas, from - 0.05f, to + 0.05f, 9, Belly);
        });
    }

    static void PaintTuft(SKCanvas canvas) => canvas.DrawAt(Body.GetPoint(0).X, Body.GetPoint(0).Y, 1, () =>
    {
        foreach (var turn in new[] { -34f, 26f, -4f })
            canvas.DrawAt(0, 4, 1, () => canvas.DrawPiece("M6,4 C12,-10 2,-22 8,-44 C-8,-34 -14,-16 -6,4 Z", Palette.Vermilion), turn: turn);
    });

    static void PaintLeg(SKCanvas canvas, SKColor colour)
    {
        // Flames burn at its elbow.
        canvas.DrawPiece("M-8,34 C-24,26 -34,34 -52,24 C-46,40 -30,48 -10,48 Z", Palette.Vermilion);
        foreach (var (x, y, turn) in new[] { (24f, 66f, 24f), (20f, 70f, 58f), (12f, 70f, 96f), (4f, 62f, 168f) })
            canvas.DrawAt(x, y, 1, () => canvas.DrawPiece("M-4,-5 C8,-8 20,-5 28,6 C18,4 8,6 -4,6 Z", Belly), turn: turn);
        canvas.DrawPiece("M-18,-12 C-26,8 -20,28 -12,40 C-6,50 2,58 4,70 C12,78 24,76 28,66 C22,54 12,48 10,36 C20,18 24,0 14,-14 C4,-22 -10,-22 -18,-12 Z", colour, CutPattern.Scales, 10);
        canvas.DrawBand("M-13,38 C-4,42 6,40 11,33 L14,43 C8,50 0,52 -7,48 Z", Palette.Gold);
        canvas.DrawKnot(0, 0, Palette.Gold);
    }

    static void PaintHead(SKCanvas canvas)
    {
        canvas.Translate(-4, 4);
        // Mane, antlers, ear.
        foreach (var (x, y, turn, size) in new[] { (-10f, 20f, -62f, 0.9f), (-18f, 10f, -34f, 1.1f), (-20f, -4f, -10f, 1.2f), (-16f, -20f, 14f, 1.1f), (-6f, -32f, 38f, 0.9f) })
            canvas.DrawAt(x, y, size, () => canvas.DrawPiece("M8,-10 C-12,-14 -30,-2 -56,-16 C-46,8 -22,14 8,10 Z", Mane), turn: turn);
        canvas.DrawAt(14, -4, 0.86f, () => canvas.DrawPiece(Antler, Horn.Darker(0.3f)), turn: 12);
        canvas.DrawPiece(Antler, Horn, CutPattern.Studs, 9);
        canvas.DrawPiece("M-12,18 C-28,8 -32,-22 -14,-38 C0,-50 24,-54 36,-42 C42,-34 52,-31 62,-33 C66,-48 88,-52 96,-38 C104,-26 100,-12 90,-8 C82,-13 76,-4 68,-9 C58,-3 46,-6 32,4 C22,14 4,24 -12,18 Z",
            Azure, paintInside: () =>
            {
                canvas.Stroke("M-14,-22 C-2,-30 6,-22 0,-14 C-6,-8 -14,-14 -8,-20 M-18,2 C-8,-4 2,0 0,8 M40,-22 C52,-26 62,-22 70,-14", LeatherPainter.GetCutoutColour(Azure), 2.6f);
            });
        canvas.DrawPiece("M-10,-16 C-22,-22 -34,-20 -44,-30 C-44,-14 -32,-4 -14,-4 Z", Azure.Lighter(0.1f));
        // Teeth.
        canvas.Fill(Shapes.ParseCached("M86,-9 L82,6 L77,-7 Z M66,-9 L60,3 L56,-5 Z M48,-4 L42,6 L38,1 Z"), Palette.Ink);
        canvas.Fill(Shapes.ParseCached("M84,-9 L82,2 L79,-7 Z M64,-9 L60,0 L58,-5 Z M47,-4 L42,4 L40,0 Z"), Palette.LampCore);
        // Eye below a burning brow.
        canvas.Dot(22, -24, 11, Palette.Ink);
        canvas.Dot(22, -24, 8.6f, Palette.GoldLight);
        canvas.Dot(25, -24, 4, Palette.Ink);
        canvas.DrawPiece("M40,-30 C30,-38 18,-40 6,-32 C2,-42 -8,-48 -24,-44 C-18,-52 -8,-56 0,-56 C-8,-62 -12,-66 -22,-66 C-6,-74 12,-68 24,-54 C32,-50 40,-42 40,-30 Z", Palette.Vermilion);
        canvas.Dot(87, -28, 4, Palette.Ink);
        canvas.Stroke("M80,-24 C104,-20 116,-40 104,-62 C100,-72 110,-80 118,-76", Palette.Ink, 5.5f);
        canvas.Stroke("M80,-24 C104,-20 116,-40 104,-62 C100,-72 110,-80 118,-76", Palette.GoldLight, 2.4f);
    }

    static void PaintJaw(SKCanvas canvas)
    {
        canvas.Translate(-4, 4);
        canvas.DrawPiece("M10,4 C24,2 40,0 54,-12 C60,-20 72,-18 76,-10 C66,-10 64,2 48,10 Z", Palette.Vermilion.Lighter(0.15f));
        canvas.Fill(Shapes.ParseCached("M58,8 L60,-8 L67,4 Z M42,12 L42,0 L50,10 Z"), Palette.Ink);
        canvas.Fill(Shapes.ParseCached("M60,8 L61,-4 L65,4 Z M44,12 L43,3 L48,10 Z"), Palette.LampCore);
        foreach (var (x, turn) in new[] { (16f, 26f), (30f, 8f), (44f, -8f) })
            canvas.DrawAt(x, 16, 0.8f, () => canvas.DrawPiece("M8,-4 C8,14 -2,24 -14,36 C-18,20 -14,6 -8,-4 Z", Mane), turn: turn);
        canvas.DrawPiece("M-16,2 C2,12 30,12 50,6 C60,2 68,-4 74,2 C76,14 62,20 48,22 C26,30 -2,28 -14,16 Z", Azure, CutPattern.None, 8, () =>
            canvas.Stroke("M0,18 C20,24 44,20 62,10", Belly, 5));
    }
}
