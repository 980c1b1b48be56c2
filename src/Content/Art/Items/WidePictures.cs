using Morvesk.Content.Art.Basics;
using Morvesk.Content.Art.Cards;
using Morvesk.Content.Art.Interface;
using Morvesk.Content.Art.Puppets;
using Morvesk.Content.Art.Scenery;
using SkiaSharp;

namespace Morvesk.Content.Art.Items;

/// <summary>Battlefields, banners, and the illustrations of tips.</summary>
public static class WidePictures
{
    public static Painting CreateBattlefieldPicture(string name, int pictureNumber, bool isLarge) =>
        new(name, isLarge ? 600 : 292, isLarge ? 360 : 224, (canvas, box) => FieldPictures.PaintView(canvas, box, pictureNumber));

    /// <summary>A hero in front of a battlefield, with a few words if wanted.</summary>
    public static Painting CreateBanner(string name, string hero, BackdropKind scene, string text = "", float height = 230) => new(name, 460, height, (canvas, box) =>
        PaintFramed(canvas, box, inside =>
        {
            CardPicture.PaintBand(canvas, inside,
                new CardArt { Name = hero, Figure = Heroes.Find(hero)! with { Horse = null }, Scene = scene, Seed = text.Length },
                headroom: 20, left: 0.2f);
            if (text.Length == 0)
                return;
            var shadeHeight = MathF.Min(84, inside.Height * 0.45f);
            using (var veil = Shapes.Box(new(inside.Left, inside.Bottom - shadeHeight, inside.Right, inside.Bottom)))
                canvas.FillGradient(veil, Palette.Shade.Fade(0), Palette.Shade.Fade(0.92f));
            var maxSize = shadeHeight * 0.4f;
            var size = MathF.Min(maxSize, maxSize * (inside.Width - 36) / Lettering.MeasureWidth(text, maxSize));
            canvas.WriteOutlined(text, inside.Right - 18, inside.Bottom - shadeHeight * 0.24f, size, Palette.Bone, Palette.Lacquer, 4, SKTextAlign.Right);
        }));

    /// <summary>A sign in a ring of light, for advice and for goods without a picture of their own.</summary>
    public static Painting CreateIconPicture(string name, Icon icon) => new(name, 520, 320, (canvas, box) =>
        PaintFramed(canvas, box, inside =>
        {
            LampScreen.Paint(canvas, inside, new(inside.MidX, inside.MidY), 0.3f);
            using (var rays = Shapes.Star(inside.MidX, inside.MidY, 420, 60, 15))
                canvas.FillRadialGradient(rays, new(inside.MidX, inside.MidY), 300, Palette.LampCore.Fade(0.7f), Palette.LampCore.Fade(0));
            canvas.DrawPattern(CutPattern.Clouds, inside, 84, Palette.LampCore.Fade(0.12f));
            Landscape.PaintCloudBank(canvas, inside.Left + 90, inside.Bottom - 16, 1.2f, Palette.Parchment);
            Landscape.PaintCloudBank(canvas, inside.Right - 80, inside.Bottom - 4, 1.3f, Palette.ParchmentDeep);
            canvas.DrawIcon(icon, inside.MidX, inside.MidY - 6, 150, Icons.GetColour(icon));
        }));

    /// <summary>A placeholder with the name of a picture that doesn't exist yet.</summary>
    public static Painting CreatePlaceholder(string bundle, string asset) => new(asset, 300, 200, (canvas, box) =>
    {
        Lacquer.PaintParchment(canvas, box);
        using var edge = Shapes.Plaque(Lacquer.Shrink(box, 10), 12);
        canvas.Stroke(edge, Palette.Vermilion.Fade(0.7f), 2.4f);
        canvas.Write("影", box.MidX, box.MidY + 62, 170, Palette.Umber.Fade(0.13f), SKTextAlign.Center);
        var size = MathF.Min(26, 26 * (box.Width - 44) / Lettering.MeasureWidth(asset, 26));
        canvas.Write(asset, box.MidX, box.MidY + 4, size, Palette.LacquerRed, SKTextAlign.Center);
        canvas.Write(bundle, box.MidX, box.MidY + 32, 17, Palette.Umber, SKTextAlign.Center, FontFace.Text);
    });

    internal static void PaintFramed(SKCanvas canvas, SKRect box, Action<SKRect> paint)
    {
        using var outline = Shapes.Plaque(new Borders(8, 5, 8, 12).Shrink(box), 12);
        using (var shade = outline.Moved(0, 4)) canvas.FillBlurred(shade, Palette.Shade.Fade(0.6f), 4);
        canvas.DrawClipped(outline, () => paint(outline.Bounds));
        canvas.Stroke(outline, Palette.Lacquer, 8);
        canvas.Stroke(outline, Palette.Gold, 3);
    }
}
