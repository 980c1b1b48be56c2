using Morvesk.Content.Art.Basics;
using Morvesk.Content.Art.Interface;
using SkiaSharp;

namespace Morvesk.Content.Art.Scenery;

/// <summary>The theatre around the stage, for windows that are wider or taller than the canvas can grow.</summary>
public static class LetterboxPictures
{
    // A couplet as it hangs at a theatre's door: one lamp shows hills and rivers in shadows, three feet of stage play the autumn of Chu and Han.
    const string RightVerse = "一燈照見山河影";
    const string LeftVerse = "三尺演成楚漢秋";

    public static IEnumerable<Painting> Pictures =>
    [
        new("window-left", 240, 1136, (canvas, box) => PaintSide(canvas, box, LeftVerse)),
        new("window-right", 240, 1136, (canvas, box) =>
        {
            canvas.DrawAt(box.Left + box.Right, 0, 1, () => PaintWall(canvas, box), isMirrored: true);
            PaintVerse(canvas, box, RightVerse);
        }),
        new("window-top", 640, 160, PaintTop),
        new("window-bottom", 640, 160, PaintBottom),
    ];

    static void PaintSide(SKCanvas canvas, SKRect box, string verse)
    {
        PaintWall(canvas, box);
        PaintVerse(canvas, box, verse);
    }

    /// <summary>The wall's right edge is a post beside the stage.</summary>
    static void PaintWall(SKCanvas canvas, SKRect box)
    {
        Stage.PaintDrape(canvas, box, Math.Max(1, (int)(box.Width / 78)));
        // The lamp is on the stage, so it gets darker away from it.
        using (var dark = Shapes.Box(box))
            canvas.FillRadialGradient(dark, new(box.Right, box.Top + box.Height * 0.4f), MathF.Max(box.Width, box.Height * 0.6f), Palette.Lacquer.Fade(0.2f), Palette.Lacquer.Fade(0.55f),
                Palette.Lacquer.Fade(0.82f));
        Stage.PaintPost(canvas, new(box.Right - 18, box.Top - 4, box.Right + 2, box.Bottom + 4));
    }

    /// <summary>A long red board with gilded characters; narrow frames have no room for it.</summary>
    static void PaintVerse(SKCanvas canvas, SKRect box, string verse)
    {
        const float width = 76, letterSize = 50, spacing = 1.3f;
        var height = verse.Length * letterSize * spacing + 50;
        if (box.Width < width + 60 || box.Height < height + 60) return;
        var board = SKRect.Create(box.MidX - width / 2, box.MidY - height / 2, width, height);
        canvas.Line(new(board.MidX, board.Top - 34), new(board.MidX, board.Top), Palette.Gold, 3);
        Lacquer.PaintBoard(canvas, board, 10, Palette.Vermilion.Darker(0.38f));
        canvas.WriteColumn(verse, board.MidX, board.Top + 26, letterSize, Palette.GoldLight, spacing);
    }

    static void PaintTop(SKCanvas canvas, SKRect box)
    {
        using (var wall = Shapes.Box(box)) canvas.FillGradient(wall, Palette.Lacquer, Palette.LacquerWarm);
        canvas.DrawAt(box.Left, box.Bottom - box.Height * 0.96f, 1,
            () => Stage.PaintValance(canvas, box.Width, box.Height * 0.86f, Math.Max(3, (int)(box.Width / 92))));
    }

    static void PaintBottom(SKCanvas canvas, SKRect box) => Grounds.PaintBoards(canvas, box);
}
