using System.Diagnostics;
using Morvesk.Content.Art;
using Morvesk.Content.Art.Basics;
using Morvesk.Content.Art.Beasts;
using Morvesk.Content.Art.Cards;
using Morvesk.Content.Art.Puppets;
using SkiaSharp;
using Card = staticdata.Card;

namespace Morvesk.ArtSheets;

/// <summary>Overview pages on which pictures are judged side by side.</summary>
static class Sheets
{
    public static int Save(string folder, string[] wanted)
    {
        Directory.CreateDirectory(folder);
        var sheets = new (string Name, IEnumerable<Painting> Pictures)[]
        {
            ("kit", Kit.All.Where(picture => !picture.Name.StartsWith("icon-") && picture.Width < 800)),
            ("battle", Kit.All.Where(picture => picture.Name.Split('-')[0] is "cell" or "ring" or "mark" or "fx" or "ground" or "bounceblue" or "bouncered" && picture.Width < 800)),
            ("icons", Kit.All.Where(picture => picture.Name.StartsWith("icon-"))),
            ("grounds", Kit.All.Where(picture => picture.Width >= 800)),
            ("heroes", Heroes.Names.Select((name, at) => FaceOf(SampleCards.Hero(name, at)))),
            ("soldiers", SampleCards.Soldiers.Select(FaceOf)),
            ("treasures", SampleCards.Treasures.Select(FaceOf)),
            ("artwork", SampleData.Pictures),
            ("troops", Soldiers.Names.Select(name => Standing(name, Soldiers.Find(name)!))),
            ("gestures", Heroes.Names.Select(name => Showing(name, Heroes.Find(name)!))),
            ("beasts", Menagerie.Names.Select(name => new Painting(name, 640, 620, (canvas, box) =>
            {
                using var beast = Menagerie.Find(name)!;
                canvas.At(box.MidX, box.MidY, 1, () => beast.DrawLit(canvas, new()));
            }))),
            ("data", SampleData.OfTheGame),
        };
        foreach (var (name, pictures) in sheets.Where(sheet => wanted.Length == 0 || wanted.Contains(sheet.Name)))
            Save(folder, name, pictures);
        return 0;
    }

    static Painting FaceOf(Card card) => new(card.name, 225, 300, (canvas, box) => CardFace.Paint(canvas, box, CardCasting.Cast(card)));

    /// <summary>As small figures stand on the board.</summary>
    static Painting Standing(string name, PuppetLook look) => new(name, 150, 170, (canvas, box) =>
    {
        using var puppet = PuppetBuilder.Build(look, Stature.Stocky);
        canvas.At(box.MidX, box.Bottom - 8, 0.275f, () => puppet.Draw(canvas, Poses.Of(look, Stance.Idle)));
    });

    /// <summary>As large figures show what they can do.</summary>
    static Painting Showing(string name, PuppetLook look) => new(name, 230, 260, (canvas, box) =>
    {
        using var puppet = PuppetBuilder.Build(look);
        canvas.At(box.MidX - 10, box.Bottom - 8, 0.38f, () => puppet.DrawLit(canvas, Poses.Of(look, Stance.Skill)));
    });

    /// <summary>Lays pictures out in rows with their names below.</summary>
    static void Save(string folder, string name, IEnumerable<Painting> pictures)
    {
        const float width = 1500, gap = 18, widest = 320;
        var places = new List<(Painting Painting, SKPoint Place)>();
        var (x, y, row) = (gap, gap, 0f);
        foreach (var original in pictures)
        {
            var picture = original.Width > widest ? Smaller(original, widest / original.Width) : original;
            var room = MathF.Max(picture.Width, 110);
            if (x + room > width)
                (x, y, row) = (gap, y + row + gap * 2, 0);
            places.Add((picture, new(x, y)));
            (x, row) = (x + room + gap, MathF.Max(row, picture.Height));
        }

        var clock = Stopwatch.StartNew();
        var sheet = new Painting(name, width, y + row + gap * 2, (canvas, box) =>
        {
            using (var ground = Shapes.Box(box)) canvas.FillDown(ground, new SKColor(0x8A, 0x5E, 0x40), Palette.LacquerRed);
            foreach (var (picture, place) in places)
            {
                using var bitmap = picture.Paint();
                canvas.DrawBitmap(bitmap, place, SKSamplingOptions.Default);
                canvas.Write(picture.Name, place.X, place.Y + picture.Height + 13, 13, Palette.Bone, face: Face.Text);
            }
        });
        using var painted = sheet.Paint();
        Pictures.Save(Path.Combine(folder, name + ".png"), painted);
        Console.WriteLine($"{name}: {places.Count} pictures in {clock.ElapsedMilliseconds} ms");
    }

    static Painting Smaller(Painting picture, float share) => new(picture.Name, picture.Width * share, picture.Height * share,
        (canvas, box) => canvas.At(box.Left, box.Top, share, () => picture.Draw(canvas, SKRect.Create(picture.Width, picture.Height))));
}
