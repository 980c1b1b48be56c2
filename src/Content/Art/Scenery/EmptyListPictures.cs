using Morvesk.Content.Art.Basics;
using Morvesk.Content.Art.Cards;
using Morvesk.Content.Art.Puppets;
using SkiaSharp;

namespace Morvesk.Content.Art.Scenery;

/// <summary>For lists of people that are still empty: somebody waits behind a moon gate.</summary>
public static class EmptyListPictures
{
    const float Radius = 208;

    public static IEnumerable<Painting> Pictures =>
    [
        Create("vigil-friend", BackdropKind.PlumBlossom, 6, canvas =>
        {
            PaintFigure(canvas, "Da Qiao", -78, 0.76f, new() { [Bone.FarArm] = -18, [Bone.FarForearm] = -98, [Bone.Head] = -3 });
            Stage.PaintLantern(canvas, 36, -70, 0.6f, ropeLength: 240);
            PaintStool(canvas, 112);
            PaintTeaTable(canvas, 30);
        }),
        Create("vigil-opponent", BackdropKind.Camp, 11, canvas =>
        {
            PaintFigure(canvas, "Fan Kuai", -52, 0.76f,
                new() { [Bone.NearArm] = -12, [Bone.NearForearm] = -60, [Bone.FarArm] = 14, [Bone.FarForearm] = -70, [Bone.Weapon] = 160 });
            PaintFlag(canvas, 100);
        }),
        Create("vigil-board", BackdropKind.Palace, 7, canvas =>
        {
            PaintBoard(canvas, 82);
            PaintFigure(canvas, "Xiao He", -78, 0.76f, new() { [Bone.FarArm] = -28, [Bone.FarForearm] = -78, [Bone.Head] = -6 });
        }),
    ];

    static Painting Create(string name, BackdropKind scene, int seed, Action<SKCanvas> paintPeople) => new(name, 460, 460, (canvas, box) =>
        canvas.DrawAt(box.MidX, box.MidY - 4, 1, () =>
        {
            using var gate = Shapes.Circle(0, 0, Radius);
            canvas.FillBlurred(gate, Palette.Shade.Fade(0.7f), 8);
            canvas.DrawClipped(gate, () =>
            {
                var view = new SKRect(-Radius, -Radius, Radius, Radius);
                Backdrop.Paint(canvas, view, scene, seed);
                using (var floor = Shapes.Box(new(-Radius, 120, Radius, Radius)))
                    canvas.FillGradient(floor, Palette.Umber, Palette.LacquerRed, Palette.LacquerWarm);
                canvas.Line(new(-Radius, 120), new(Radius, 120), Palette.Ink, 4);
                paintPeople(canvas);
            });
            PaintRing(canvas, Radius + 4, 17, Palette.LacquerRed.Lighter(0.08f));
            PaintRing(canvas, Radius - 6, 5, Palette.Gold);
        })) { ScalesUniformly = true };

    static void PaintRing(SKCanvas canvas, float radius, float width, SKColor colour)
    {
        using var ring = Shapes.Circle(0, 0, radius);
        canvas.Stroke(ring, Palette.Ink, width + 5);
        canvas.Stroke(ring, colour, width);
    }

    static void PaintFigure(SKCanvas canvas, string hero, float x, float size, Pose pose)
    {
        using var puppet = PuppetBuilder.Build(Heroes.Find(hero)! with { Horse = null, HasBackFlags = false });
        canvas.DrawAt(x, 172, size, () => puppet.DrawWithShadow(canvas, pose));
    }

    /// <summary>The second cup is full and untouched.</summary>
    static void PaintTeaTable(SKCanvas canvas, float x) => canvas.DrawAt(x, 172, 1, () =>
    {
        canvas.DrawBand("M-34,-62 L-26,-62 L-30,0 L-40,0 Z M26,-62 L34,-62 L40,0 L30,0 Z", Palette.LacquerRed);
        canvas.DrawBand("M-52,-72 L52,-72 L48,-60 L-48,-60 Z", Palette.LacquerRed.Lighter(0.15f));
        foreach (var cup in new[] { -30f, 34f })
            canvas.DrawBand($"M{cup - 11},-88 L{cup + 11},-88 C{cup + 10},-76 {cup + 6},-72 {cup},-72 C{cup - 6},-72 {cup - 10},-76 {cup - 11},-88 Z", Palette.Bone);
        canvas.DrawPiece("M-16,-72 C-24,-92 -12,-102 2,-102 C18,-102 24,-88 18,-72 Z M16,-92 C26,-94 26,-102 32,-104 L34,-98 C30,-90 26,-84 18,-82 Z", Palette.Jade);
    });

    static void PaintStool(SKCanvas canvas, float x) => canvas.DrawAt(x, 166, 0.9f, () =>
    {
        canvas.DrawPiece("M-26,-44 C-36,-26 -36,-16 -26,0 L26,0 C36,-16 36,-26 26,-44 Z", Palette.Indigo.Lighter(0.1f), CutPattern.Clouds, 18);
        canvas.DrawBand("M-30,-50 L30,-50 L28,-40 L-28,-40 Z", Palette.Gold);
    });

    /// <summary>Marks where the other person should stand.</summary>
    static void PaintFlag(SKCanvas canvas, float x) => canvas.DrawAt(x, 172, 1, () =>
    {
        canvas.Stroke("M0,0 L-14,-170", Palette.Ink, 9);
        canvas.Stroke("M0,0 L-14,-170", Palette.Umber.Lighter(0.2f), 4.4f);
        canvas.DrawPiece("M-14,-168 L62,-150 L44,-120 L64,-88 L-8,-100 Z", Palette.Indigo.Lighter(0.1f), CutPattern.Clouds, 20);
    });

    /// <summary>A board for names, on which there are none.</summary>
    static void PaintBoard(SKCanvas canvas, float x) => canvas.DrawAt(x, 172, 1, () =>
    {
        canvas.DrawBand("M-56,-150 L-46,-150 L-50,0 L-62,0 Z M46,-150 L56,-150 L62,0 L50,0 Z", Palette.Umber);
        canvas.DrawPiece("M-66,-226 L66,-226 L66,-64 L-66,-64 Z", Palette.LacquerRed.Lighter(0.1f), paintInside: () =>
        {
            for (var i = 0; i < 4; i++)
                canvas.DrawBand($"M-50,{-200 + i * 32} L50,{-200 + i * 32} L50,{-178 + i * 32} L-50,{-178 + i * 32} Z",
                    i == 0 ? Palette.GoldLight : Palette.Parchment);
        });
        canvas.DrawBand("M-76,-238 L76,-238 L70,-222 L-70,-222 Z", Palette.Gold, CutPattern.Meander, 12);
    });
}
