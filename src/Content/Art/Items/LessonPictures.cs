using Morvesk.Content.Art.Basics;
using Morvesk.Content.Art.Cards;
using Morvesk.Content.Art.Interface;
using SkiaSharp;

namespace Morvesk.Content.Art.Items;

/// <summary>The pictures for speeches in the lessons, made of real cards.</summary>
public static class LessonPictures
{
    const float Width = 520, Height = 320, Ratio = 4f / 3;

    /// <param name="card">Finds a card by its name.</param>
    public static Painting? Find(string name, Func<string, CardArt> card) => name switch
    {
        "lesson_fight" => Of(name, canvas => Fight(canvas, card("Han Swordsmen"), card("Militia"))),
        "lesson_card" => Of(name, canvas => Numbers(canvas, card("Han Spearmen"))),
        "lesson_reach" => Of(name, Reach),
        "lesson_formation" => Of(name, canvas => Formation(canvas, card("Liu Bang"), card("Han Swordsmen"), card("Han Spearmen"))),
        _ => null,
    };

    static Painting Of(string name, Action<SKCanvas> paint) => new(name, Width, Height, (canvas, box) => Vistas.Framed(canvas, box, inside =>
    {
        Lacquer.Sheet(canvas, Lacquer.Shrink(inside, -12));
        canvas.At(box.MidX, box.MidY, 1, () => paint(canvas));
    }));

    /// <summary>Two cards strike each other. The survivor stays, with its wounds.</summary>
    static void Fight(SKCanvas canvas, CardArt own, CardArt other)
    {
        Card(canvas, -166, -8, 132, own);
        Card(canvas, -40, -8, 132, other);
        canvas.Sign(Icon.Attack, -103, -14, 76, Icons.ColourOf(Icon.Attack));
        canvas.Sign(Icon.Next, 62, -8, 64, Palette.GoldLight);
        Card(canvas, 166, -8, 148, own with { Health = own.Health - other.Attack });
    }

    static void Numbers(SKCanvas canvas, CardArt card)
    {
        const float CardWidth = 168; // as in the hand: a larger card shows its name, which the rings would cut off
        Card(canvas, 0, -4, CardWidth, card);
        var (side, top) = (CardWidth / 2 - 26, CardWidth * Ratio / 2 - 26);
        Ring(canvas, -side, -4 - top, "what it costs", -1);
        Ring(canvas, -side, -4 + top, "how hard it strikes", -1);
        Ring(canvas, side, -4 + top, "what it can bear", 1);
    }

    static void Ring(SKCanvas canvas, float x, float y, string words, int side)
    {
        using var ring = Shapes.Circle(x, y, 31);
        canvas.Line(ring, Palette.Ink, 9);
        canvas.Line(ring, Palette.Vermilion, 5);
        var lines = words.Split(' ', 3);
        var (first, second) = ($"{lines[0]} {lines[1]}", lines[2]);
        foreach (var (text, line) in new[] { (first, 0), (second, 1) })
            canvas.Write(text, x + side * 44, y + 26 * line - 5, 22, Palette.Ink, side < 0 ? SKTextAlign.Right : SKTextAlign.Left, Face.Text);
    }

    /// <summary>The small squares beside an archer's numbers, large enough to read.</summary>
    static void Reach(SKCanvas canvas)
    {
        const float Cell = 44;
        const int Columns = 5, Rows = 5;
        var (goes, shoots) = (Palette.Jade.Lighter(0.15f), Palette.Vermilion);
        canvas.Write("Reach", -118, -104, 25, Palette.Ink, SKTextAlign.Center, Face.Text);
        for (var column = 0; column < Columns; column++)
            for (var row = 0; row < Rows; row++)
                Square(-228 + column * Cell, -90 + row * Cell, (column, row) switch
                {
                    (2, 3) => Palette.Gold,
                    (2, 2) or (1, 3) or (3, 3) => goes,
                    (2, 0) or (2, 1) or (1, 2) or (3, 2) => shoots,
                    _ => Palette.Umber.Fade(0.16f),
                });
        Square(22, -44, goes);
        canvas.Write("goes there", 76, -28, 25, Palette.Ink, SKTextAlign.Left, Face.Text);
        canvas.Write("and strikes", 76, 0, 25, Palette.Ink, SKTextAlign.Left, Face.Text);
        Square(22, 34, shoots);
        canvas.Write("only shoots", 76, 64, 25, Palette.Ink, SKTextAlign.Left, Face.Text);

        void Square(float x, float y, SKColor colour)
        {
            using var square = Shapes.Box(SKRect.Create(x, y, Cell - 6, Cell - 6), 3);
            canvas.Fill(square, colour);
        }
    }

    /// <summary>One unit stands in front of the leader, another beside that unit.</summary>
    static void Formation(SKCanvas canvas, CardArt leader, CardArt before, CardArt beside)
    {
        const float Cell = 122;
        for (var column = -1; column <= 1; column++)
            for (var row = 0; row < 2; row++)
            {
                using var cell = Shapes.Box(SKRect.Create((column - 0.5f) * Cell + 4, (row - 1) * Cell - 4, Cell - 8, Cell - 8), 8);
                canvas.Fill(cell, (column, row) is (0, _) or (-1, 0) ? Palette.GoldLight : Palette.ParchmentDeep);
                canvas.Line(cell, Palette.Umber, 3);
            }
        Face(0, 0, before);
        Face(-1, 0, beside);
        Face(0, 1, leader);

        void Face(int column, int row, CardArt card) =>
            Portraits.Round(canvas, SKRect.Create((column - 0.5f) * Cell + 8, (row - 1) * Cell, Cell - 16, Cell - 16), card, Palette.Vermilion, Palette.GoldLight);
    }

    static void Card(SKCanvas canvas, float x, float y, float width, CardArt card) =>
        CardFace.Paint(canvas, SKRect.Create(x - width / 2, y - width * Ratio / 2, width, width * Ratio), card);
}
