using Morvesk.Content.Art.Basics;
using Morvesk.Content.Art.Cards;
using Morvesk.Content.Art.Interface;
using SkiaSharp;

namespace Morvesk.Content.Art.Items;

/// <summary>The pictures for speeches in the lessons, made of real cards.</summary>
public static class LessonPictures
{
    const float Width = 520, Height = 320, CardHeightRatio = 4f / 3;

    public static Painting? Find(string name, Func<string, CardArt> getCard) => name switch
    {
        "lesson_fight" => Create(name, canvas => PaintFight(canvas, getCard("Han Swordsmen"), getCard("Militia"))),
        "lesson_card" => Create(name, canvas => PaintNumbers(canvas, getCard("Han Spearmen"))),
        "lesson_reach" => Create(name, PaintReach),
        "lesson_formation" => Create(name, canvas => PaintFormation(canvas, getCard("Liu Bang"), getCard("Han Swordsmen"), getCard("Han Spearmen"))),
        _ => null,
    };

    static Painting Create(string name, Action<SKCanvas> paint) => new(name, Width, Height, (canvas, box) => WidePictures.PaintFramed(canvas, box, inside =>
    {
        Lacquer.PaintParchment(canvas, Lacquer.Shrink(inside, -12));
        canvas.DrawAt(box.MidX, box.MidY, 1, () => paint(canvas));
    }));

    /// <summary>Two cards strike each other. The survivor stays, with its wounds.</summary>
    static void PaintFight(SKCanvas canvas, CardArt own, CardArt other)
    {
        PaintCard(canvas, -166, -8, 132, own);
        PaintCard(canvas, -40, -8, 132, other);
        canvas.DrawIcon(Icon.Attack, -103, -14, 76, Icons.GetColour(Icon.Attack));
        canvas.DrawIcon(Icon.Next, 62, -8, 64, Palette.GoldLight);
        PaintCard(canvas, 166, -8, 148, own with { Health = own.Health - other.Attack });
    }

    static void PaintNumbers(SKCanvas canvas, CardArt card)
    {
        const float CardWidth = 168; // as in the hand: a larger card shows its name, which the rings would cut off
        PaintCard(canvas, 0, -4, CardWidth, card);
        var (side, top) = (CardWidth / 2 - 26, CardWidth * CardHeightRatio / 2 - 26);
        PaintCallout(canvas, -side, -4 - top, "what it costs", -1);
        PaintCallout(canvas, -side, -4 + top, "how hard it strikes", -1);
        PaintCallout(canvas, side, -4 + top, "what it can bear", 1);
    }

    static void PaintCallout(SKCanvas canvas, float x, float y, string label, int side)
    {
        using var ring = Shapes.Circle(x, y, 31);
        canvas.Stroke(ring, Palette.Ink, 9);
        canvas.Stroke(ring, Palette.Vermilion, 5);
        var lines = label.Split(' ', 3);
        var (first, second) = ($"{lines[0]} {lines[1]}", lines[2]);
        foreach (var (text, line) in new[] { (first, 0), (second, 1) })
            canvas.Write(text, x + side * 44, y + 26 * line - 5, 22, Palette.Ink, side < 0 ? SKTextAlign.Right : SKTextAlign.Left, FontFace.Text);
    }

    /// <summary>The small squares beside an archer's numbers, large enough to read.</summary>
    static void PaintReach(SKCanvas canvas)
    {
        const float Cell = 44;
        const int Columns = 5, Rows = 5;
        var (moveColour, shootColour) = (Palette.Jade.Lighter(0.15f), Palette.Vermilion);
        canvas.Write("Reach", -118, -104, 25, Palette.Ink, SKTextAlign.Center, FontFace.Text);
        for (var column = 0; column < Columns; column++)
            for (var row = 0; row < Rows; row++)
                PaintSquare(-228 + column * Cell, -90 + row * Cell, (column, row) switch
                {
                    (2, 3) => Palette.Gold,
                    (2, 2) or (1, 3) or (3, 3) => moveColour,
                    (2, 0) or (2, 1) or (1, 2) or (3, 2) => shootColour,
                    _ => Palette.Umber.Fade(0.16f),
                });
        PaintSquare(22, -44, moveColour);
        canvas.Write("goes there", 76, -28, 25, Palette.Ink, SKTextAlign.Left, FontFace.Text);
        canvas.Write("and strikes", 76, 0, 25, Palette.Ink, SKTextAlign.Left, FontFace.Text);
        PaintSquare(22, 34, shootColour);
        canvas.Write("only shoots", 76, 64, 25, Palette.Ink, SKTextAlign.Left, FontFace.Text);

        void PaintSquare(float x, float y, SKColor colour)
        {
            using var square = Shapes.Box(SKRect.Create(x, y, Cell - 6, Cell - 6), 3);
            canvas.Fill(square, colour);
        }
    }

    /// <summary>One unit stands in front of the leader, another beside that unit.</summary>
    static void PaintFormation(SKCanvas canvas, CardArt leader, CardArt inFront, CardArt beside)
    {
        const float Cell = 122;
        for (var column = -1; column <= 1; column++)
            for (var row = 0; row < 2; row++)
            {
                using var cell = Shapes.Box(SKRect.Create((column - 0.5f) * Cell + 4, (row - 1) * Cell - 4, Cell - 8, Cell - 8), 8);
                canvas.Fill(cell, (column, row) is (0, _) or (-1, 0) ? Palette.GoldLight : Palette.ParchmentDeep);
                canvas.Stroke(cell, Palette.Umber, 3);
            }
        PaintFace(0, 0, inFront);
        PaintFace(-1, 0, beside);
        PaintFace(0, 1, leader);

        void PaintFace(int column, int row, CardArt card) =>
            Portraits.PaintRound(canvas, SKRect.Create((column - 0.5f) * Cell + 8, (row - 1) * Cell, Cell - 16, Cell - 16), card, Palette.Vermilion, Palette.GoldLight);
    }

    static void PaintCard(SKCanvas canvas, float x, float y, float width, CardArt card) =>
        CardFace.Paint(canvas, SKRect.Create(x - width / 2, y - width * CardHeightRatio / 2, width, width * CardHeightRatio), card);
}
