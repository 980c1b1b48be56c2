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
    public static int Save(string folder, string[] names)
    {
        Directory.CreateDirectory(folder);
        var sheets = new (string Name, IEnumerable<Painting> Pictures)[]
        {
            ("kit", PictureKit.All.Where(picture => !picture.Name.StartsWith("icon-") && picture.Width < 800)),
            ("battle", PictureKit.All.Where(picture => picture.Name.Split('-')[0] is "cell" or "ring" or "mark" or "fx" or "ground" or "bounceblue" or "bouncered" && picture.Width < 800)),
            ("icons", PictureKit.All.Where(picture => picture.Name.StartsWith("icon-"))),
            ("grounds", PictureKit.All.Where(picture => picture.Width >= 800)),
            ("heroes", Heroes.Names.Select((name, index) => CreateCardFace(SampleCards.CreateHero(name, index)))),
            ("soldiers", SampleCards.Soldiers.Select(CreateCardFace)),
            ("treasures", SampleCards.Treasures.Select(CreateCardFace)),
            ("artwork", SampleData.SamplePictures),
            ("troops", Soldiers.Names.Select(name => CreateBoardFigure(name, Soldiers.Find(name)!))),
            ("gestures", Heroes.Names.Select(name => CreateSkillFigure(name, Heroes.Find(name)!))),
            ("beasts", Menagerie.Names.Select(name => new Painting(name, 640, 620, (canvas, box) =>
            {
                using var beast = Menagerie.Find(name)!;
                canvas.DrawAt(box.MidX, box.MidY, 1, () => beast.DrawWithShadow(canvas, new()));
            }))),
            ("data", SampleData.GamePictures),
        };
        foreach (var (name, pictures) in sheets.Where(sheet => names.Length == 0 || names.Contains(sheet.Name)))
            Save(folder, name, pictures);
        return 0;
    }

    static Painting CreateCardFace(Card card) => new(card.name, 225, 300, (canvas, box) => CardFace.Paint(canvas, box, CardArtSelector.Choose(card)));

    /// <summary>As small figures stand on the board.</summary>
    static Painting CreateBoardFigure(string name, PuppetLook look) => new(name, 150, 170, (canvas, box) =>
    {
        using var puppet = PuppetBuilder.Build(look, Proportions.Stocky);
        canvas.DrawAt(box.MidX, box.Bottom - 8, 0.275f, () => puppet.Draw(canvas, Poses.Of(look, Stance.Idle)));
    });

    /// <summary>As large figures show what they can do.</summary>
    static Painting CreateSkillFigure(string name, PuppetLook look) => new(name, 230, 260, (canvas, box) =>
    {
        using var puppet = PuppetBuilder.Build(look);
        canvas.DrawAt(box.MidX - 10, box.Bottom - 8, 0.38f, () => puppet.DrawWithShadow(canvas, Poses.Of(look, Stance.Skill)));
    });

    /// <summary>Lays pictures out in rows with their names below.</summary>
    static void Save(string folder, string name, IEnumerable<Painting> pictures)
    {
        const float width = 1500, gap = 18, maxWidth = 320;
        var positions = new List<(Painting Painting, SKPoint Position)>();
        var (x, y, rowHeight) = (gap, gap, 0f);
        foreach (var original in pictures)
        {
            var picture = original.Width > maxWidth ? Shrink(original, maxWidth / original.Width) : original;
            var slotWidth = MathF.Max(picture.Width, 110);
            if (x + slotWidth > width)
                (x, y, rowHeight) = (gap, y + rowHeight + gap * 2, 0);
            positions.Add((picture, new(x, y)));
            (x, rowHeight) = (x + slotWidth + gap, MathF.Max(rowHeight, picture.Height));
        }

        var clock = Stopwatch.StartNew();
        var sheet = new Painting(name, width, y + rowHeight + gap * 2, (canvas, box) =>
        {
            using (var ground = Shapes.Box(box)) canvas.FillGradient(ground, new SKColor(0x8A, 0x5E, 0x40), Palette.LacquerRed);
            foreach (var (picture, position) in positions)
            {
                using var bitmap = picture.Paint();
                canvas.DrawBitmap(bitmap, position, SKSamplingOptions.Default);
                canvas.Write(picture.Name, position.X, position.Y + picture.Height + 13, 13, Palette.Bone, face: FontFace.Text);
            }
        });
        using var painted = sheet.Paint();
        Pictures.Save(Path.Combine(folder, name + ".png"), painted);
        Console.WriteLine($"{name}: {positions.Count} pictures in {clock.ElapsedMilliseconds} ms");
    }

    static Painting Shrink(Painting picture, float scale) => new(picture.Name, picture.Width * scale, picture.Height * scale,
        (canvas, box) => canvas.DrawAt(box.Left, box.Top, scale, () => picture.Draw(canvas, SKRect.Create(picture.Width, picture.Height))));
}
