using Morvesk.Content.Art.Basics;
using Morvesk.Content.Art.Cards;
using Morvesk.Content.Art.Puppets;
using SkiaSharp;

namespace Morvesk.Content.Art.Interface;

/// <summary>Frames with an open middle, for cards, faces and pictures.</summary>
public static class Frames
{
    static readonly SKColor WallLight = new(0xE2, 0xB0, 0x74);

    public static IEnumerable<Painting> Pictures =>
    [
        new("card-frame-leader", 300, 400, (canvas, box) => CardFrame.Paint(canvas, CardIn(box), Rarity.Epic, isLeader: true)),
        new("card-shelf", 640, 250, Shelf) { Slice = new(0, 0, 0, 52) },
        new("card-slot", 150, 200, Slot) { Slice = new(26) },
        new("card-name", 200, 48, NamePlate) { Slice = new(20, 0, 20, 0) },
        new("deck-frame", 272, 188, (canvas, box) => DeckFrame(canvas, box, isGold: false)),
        new("deck-frame-gold", 272, 188, (canvas, box) => DeckFrame(canvas, box, isGold: true)),
        new("frame-picture", 296, 152, PictureFrame) { Slice = new(28, 28, 28, 32) },
    ];

    /// <summary>Where a card lies in its picture: crest and shadow reach over its edge.</summary>
    public static SKRect CardIn(SKRect box) => new Borders(box.Width * 0.02f, box.Height * 0.035f, box.Width * 0.02f, box.Height * 0.005f).Inside(box);

    /// <summary>A lit wall, and the board on which a row of cards stands: 38 high, at the lower edge.</summary>
    static void Shelf(SKCanvas canvas, SKRect box)
    {
        var top = box.Bottom - 38;
        using var wall = Shapes.Box(box);
        canvas.FillRound(wall, new(box.MidX, top - 100), 400, WallLight, WallLight.Mix(Palette.Umber, 0.42f), Palette.Umber.Darker(0.36f));
        canvas.Mottle(wall, 0.16f, 1.8f);
        canvas.Cut(CutPattern.Lattice, box, 80, Palette.LampCore.Fade(0.05f));
        using (var shade = Shapes.Box(new(box.Left, box.Top, box.Right, box.Top + 30)))
            canvas.FillDown(shade, Palette.Shade.Fade(0.66f), Palette.Shade.Fade(0));
        using var board = Shapes.Box(new(box.Left, top, box.Right, box.Bottom));
        canvas.FillDown(board, Palette.LacquerRed.Lighter(0.24f), Palette.LacquerRed, Palette.LacquerWarm);
        canvas.Mottle(board, 0.3f, 0.7f);
        canvas.Line(new(box.Left, top), new(box.Right, top), Palette.Gold, 2.4f);
        canvas.Line(new(box.Left, box.Bottom - 1), new(box.Right, box.Bottom - 1), Palette.Gold.Fade(0.7f), 1.6f);
    }

    /// <summary>An empty place for a card.</summary>
    static void Slot(SKCanvas canvas, SKRect box)
    {
        using var outline = Shapes.Box(Lacquer.Shrink(box, 4), 8);
        canvas.Fill(outline, Palette.Lacquer.Fade(0.38f));
        canvas.Line(outline, Palette.Gold.Fade(0.5f), 2);
        using var inner = Shapes.Plaque(Lacquer.Shrink(box, 12), 8);
        canvas.Line(inner, Palette.Gold.Fade(0.28f), 1.6f);
    }

    static void NamePlate(SKCanvas canvas, SKRect box)
    {
        using var outline = Shapes.Plaque(Lacquer.Shrink(box, 3), 8);
        canvas.Line(outline, Palette.Ink, 5);
        canvas.FillDown(outline, Palette.LampCore, Palette.Parchment, Palette.ParchmentDeep);
        canvas.Line(outline, Palette.Gold, 2);
    }

    public static void Ring(SKCanvas canvas, SKRect box, SKColor side, SKColor metal)
    {
        var radius = box.Width * 0.42f;
        using var disc = Shapes.Circle(box.MidX, box.MidY, radius);
        canvas.Line(disc, Palette.Ink, radius * 0.3f);
        canvas.Line(disc, side, radius * 0.2f);
        using var inner = Shapes.Circle(box.MidX, box.MidY, radius * 0.89f);
        using var outer = Shapes.Circle(box.MidX, box.MidY, radius * 1.1f);
        canvas.Line(inner, metal, radius * 0.05f);
        canvas.Line(outer, metal, radius * 0.05f);
    }

    /// <summary>The gold frame of a large picture button.</summary>
    static void PictureFrame(SKCanvas canvas, SKRect box)
    {
        var edge = new Borders(8, 6, 8, 12).Inside(box);
        using var outline = Shapes.Plaque(edge, 12);
        using var corners = Shapes.Box(Lacquer.Shrink(edge, -4), 3);
        canvas.Save();
        canvas.ClipPath(outline, SKClipOperation.Difference, true);
        using (var shade = corners.Moved(0, 3)) canvas.Soft(shade, Palette.Shade.Fade(0.7f), 4);
        canvas.Fill(corners, Palette.Lacquer); // the corners of the picture would look out there
        canvas.Restore();
        canvas.Line(outline, Palette.Lacquer, 8);
        canvas.Line(outline, Palette.Gold, 3);
    }

    /// <summary>Of a deck in the deck box: open above, where the leader is seen, with a plate for the name below. The gold one was played last.</summary>
    static void DeckFrame(SKCanvas canvas, SKRect box, bool isGold)
    {
        const float plateHeight = 47;
        var tile = Lacquer.Shrink(box, 8);
        using var outline = Shapes.Box(tile, 4);
        canvas.Save();
        canvas.ClipPath(outline, SKClipOperation.Difference, true);
        if (isGold)
            canvas.Soft(outline, new SKColor(0xFF, 0x9A, 0x20), 6);
        else
        {
            using var shade = outline.Moved(0, 3);
            canvas.Soft(shade, Palette.Shade.Fade(0.7f), 3.5f);
        }
        canvas.Restore();

        var edge = tile.Bottom - plateHeight;
        using (var plate = Shapes.Box(new(tile.Left, edge, tile.Right, tile.Bottom)))
        {
            if (isGold)
                canvas.FillDown(plate, Palette.GoldLight, Palette.Gold);
            else
                canvas.FillDown(plate, Palette.LacquerRed.Lighter(0.06f), Palette.LacquerWarm);
            canvas.Mottle(plate, 0.2f);
        }
        canvas.Line(new(tile.Left, edge), new(tile.Right, edge), isGold ? Palette.Ink : Palette.Gold, 2);
        canvas.Line(outline, Palette.Ink, isGold ? 12 : 7);
        canvas.Line(outline, isGold ? Palette.Gold : Palette.Gold.Darker(0.2f), isGold ? 8 : 2.4f);
        if (!isGold)
            return;
        canvas.Line(outline, Palette.GoldLight, 2.6f);
        Lacquer.Corners(canvas, Lacquer.Shrink(tile, -5), 36, Palette.Gold);
    }
}
