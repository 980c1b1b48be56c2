using Morvesk.Content.Art.Basics;
using SkiaSharp;

namespace Morvesk.Content.Art.Interface;

/// <summary>Gold is the usual next step and appears once on a screen; red is for what cannot be undone; flat goes on parchment.</summary>
public enum ButtonStyle { Dark, Gold, Red, Flat, Disabled }

/// <summary>The faces of all buttons; the screens add icons and text.</summary>
public static class Buttons
{
    /// <summary>Room around a face for its foot and shadow.</summary>
    static readonly Borders Padding = new(6, 3, 6, 11);

    public static IEnumerable<Painting> Pictures
    {
        get
        {
            foreach (var style in Enum.GetValues<ButtonStyle>())
                foreach (var isPressed in new[] { false, true })
                {
                    if (isPressed && style == ButtonStyle.Disabled) continue;
                    var name = style.ToString().ToLowerInvariant() + (isPressed ? "-pressed" : "");
                    yield return new("button-" + name, 280, 92, (canvas, box) => PaintPlate(canvas, box, style, isPressed)) { Slice = new(44, 34, 44, 38) };
                    yield return new("round-" + name, 84, 84, (canvas, box) => PaintRound(canvas, box, style, isPressed));
                }
        }
    }

    static void PaintPlate(SKCanvas canvas, SKRect box, ButtonStyle style, bool isPressed)
    {
        var (face, edge) = GetColours(style, isPressed);
        var area = Padding.Shrink(box);
        var lip = Math.Clamp(area.Height * 0.08f, 3, 7);
        var notch = MathF.Min(12, area.Height * 0.17f);
        using var foot = Shapes.Plaque(area, notch).Moved(0, lip);
        using var plate = Shapes.Plaque(area, notch).Moved(0, isPressed ? lip - 1.5f : 0);
        PaintFoot(canvas, foot, face, isPressed);
        canvas.FillGradient(plate, face.Lighter(0.3f), face.Lighter(0.06f), face.Darker(0.06f), face.Darker(0.28f));
        canvas.Mottle(plate, 0.16f, 0.8f);
        canvas.DrawClipped(plate, () => PaintSheen(canvas, plate.Bounds, notch));
        canvas.Stroke(plate, Palette.Lacquer, 2.2f);
        using var line = Shapes.Plaque(Lacquer.Shrink(plate.Bounds, 5), notch);
        canvas.Stroke(line, edge, 1.8f);
    }

    static void PaintRound(SKCanvas canvas, SKRect box, ButtonStyle style, bool isPressed)
    {
        var (face, edge) = GetColours(style, isPressed);
        var area = Padding.Shrink(box);
        var radius = MathF.Min(area.Width, area.Height) / 2;
        var lip = radius * 0.11f;
        var middle = new SKPoint(area.MidX, area.Top + radius + (isPressed ? lip - 1 : 0));
        using var foot = Shapes.Circle(area.MidX, area.Top + radius + lip, radius);
        using var disc = Shapes.Circle(middle.X, middle.Y, radius);
        PaintFoot(canvas, foot, face, isPressed);
        canvas.FillRadialGradient(disc, new SKPoint(middle.X, middle.Y - radius * 0.4f), radius * 1.5f, face.Lighter(0.28f), face, face.Darker(0.35f));
        canvas.Mottle(disc, 0.16f, 0.7f);
        canvas.Stroke(disc, Palette.Lacquer, 2.2f);
        using var ring = Shapes.Circle(middle.X, middle.Y, radius - 5);
        canvas.Stroke(ring, edge, 1.8f);
    }

    /// <summary>The foot under a face, and a shadow that shrinks when it is pressed.</summary>
    static void PaintFoot(SKCanvas canvas, SKPath foot, SKColor colour, bool isPressed)
    {
        canvas.FillBlurred(foot, Palette.Shade.Fade(isPressed ? 0.4f : 0.6f), isPressed ? 1.6f : 2.6f);
        canvas.Fill(foot, colour.Darker(0.72f));
        canvas.Stroke(foot, Palette.Lacquer, 2.2f);
    }

    /// <summary>Lacquer and polished metal catch the lamp along the upper edge.</summary>
    static void PaintSheen(SKCanvas canvas, SKRect face, float notch)
    {
        using var gleam = Shapes.Box(new SKRect(face.Left + notch, face.Top + 1.5f, face.Right - notch, face.Top + 4));
        canvas.FillBlurred(gleam, Palette.LampCore.Fade(0.55f), 1.4f);
    }

    static (SKColor Face, SKColor Edge) GetColours(ButtonStyle style, bool isPressed)
    {
        var (face, edge) = style switch
        {
            ButtonStyle.Gold => (Palette.Gold, Palette.LacquerRed),
            ButtonStyle.Red => (Palette.Vermilion.Darker(0.08f), Palette.GoldLight),
            ButtonStyle.Flat => (Palette.Parchment.Darker(0.06f), Palette.Umber),
            ButtonStyle.Disabled => (new(0x6E, 0x62, 0x58), new(0x94, 0x88, 0x7C)),
            _ => (Palette.LacquerRed, Palette.Gold),
        };
        // A pressed face gets darker, but keeps its warm colour. A dark one can hardly get darker, so it glows instead.
        return (style, isPressed) switch
        {
            (_, false) => (face, edge),
            (ButtonStyle.Dark, _) => (face.Mix(Palette.Vermilion, 0.36f), Palette.GoldLight),
            _ => (face.Mix(Palette.Vermilion, 0.08f).Darker(0.2f), edge),
        };
    }
}
