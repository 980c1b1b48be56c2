using SkiaSharp;

namespace Morvesk.Content.Art.Basics;

public enum FontFace { Title, Text }

/// <summary>
/// Draws all text: a serif for names and numbers, a plain face for longer text. Glyphs that the font lacks are left out, since boxes
/// in their place would look broken.
/// </summary>
public static class Lettering
{
    static readonly SKTypeface TitleFace =
        Find(SKFontStyle.Bold, "Noto Serif CJK SC", "Noto Serif CJK JP", "Source Han Serif SC", "Songti SC", "Yu Mincho", "SimSun");
    static readonly SKTypeface TextFace =
        Find(SKFontStyle.Normal, "Noto Sans CJK SC", "Noto Sans CJK JP", "Source Han Sans SC", "PingFang SC", "Yu Gothic", "Microsoft YaHei");

    /// <summary>The font of nearly all text in pictures. With another one, they look different.</summary>
    public static string TitleFamily => TitleFace.FamilyName;

    public static void Write(this SKCanvas canvas, string text, float x, float y, float size, SKColor colour,
        SKTextAlign align = SKTextAlign.Left, FontFace face = FontFace.Title)
    {
        using var font = CreateFont(face, size);
        using var paint = new SKPaint { IsAntialias = true, Color = colour };
        canvas.DrawText(RemoveMissingGlyphs(text, font), x, y, align, font, paint);
    }

    /// <summary>Text with a rim, for writing over pictures.</summary>
    public static void WriteOutlined(this SKCanvas canvas, string text, float x, float y, float size, SKColor colour,
        SKColor outlineColour, float outlineWidth, SKTextAlign align = SKTextAlign.Center)
    {
        using var font = CreateFont(FontFace.Title, size);
        text = RemoveMissingGlyphs(text, font);
        using var outlinePaint = new SKPaint
        {
            IsAntialias = true, Color = outlineColour, Style = SKPaintStyle.Stroke, StrokeWidth = outlineWidth * 2, StrokeJoin = SKStrokeJoin.Round,
        };
        canvas.DrawText(text, x, y, align, font, outlinePaint);
        using var paint = new SKPaint { IsAntialias = true, Color = colour };
        canvas.DrawText(text, x, y, align, font, paint);
    }

    /// <summary>Writes characters one under the other, as on a sign board.</summary>
    public static void WriteColumn(this SKCanvas canvas, string text, float x, float top, float size, SKColor colour, float spacing = 1.12f)
    {
        for (var i = 0; i < text.Length; i++)
            canvas.Write(text[i].ToString(), x, top + size * (0.88f + i * spacing), size, colour, SKTextAlign.Center);
    }

    public static float MeasureWidth(string text, float size, FontFace face = FontFace.Title)
    {
        using var font = CreateFont(face, size);
        return font.MeasureText(text);
    }

    /// <summary>
    /// How much wider this machine's font is than the one for which all texts are written. Whether a text fits must not depend on the machine.
    /// </summary>
    public static float GetWidthRatioToReference(FontFace face = FontFace.Text)
    {
        const string Sentence = "Lower with the lamp. They must see him before he speaks.";
        const float FontSize = 1000, TitleWidth = 29833, TextWidth = 27155; // at small sizes, letter widths are rounded to whole pixels

        return MeasureWidth(Sentence, FontSize, face) / (face == FontFace.Title ? TitleWidth : TextWidth);
    }

    static string RemoveMissingGlyphs(string text, SKFont font) =>
        font.ContainsGlyphs(text) ? text : string.Concat(text.Where(sign => font.ContainsGlyph(sign)));

    static SKFont CreateFont(FontFace face, float size) =>
        new(face == FontFace.Title ? TitleFace : TextFace, size) { Subpixel = true, Edging = SKFontEdging.Antialias };

    /// <summary>If none of the families is installed, any system font that has Chinese characters, or at least letters and digits.</summary>
    static SKTypeface Find(SKFontStyle style, params ReadOnlySpan<string> families)
    {
        foreach (var family in families)
            if (SKFontManager.Default.MatchFamily(family, style) is { } face)
                return face;
        // Without a language some systems search only their own fonts.
        return SKFontManager.Default.MatchCharacter(null, style, ["ja"], '軍')
            ?? SKFontManager.Default.MatchFamily("Arial", style) // where only free replacements for it exist, the next line would find a monospaced font
            ?? SKFontManager.Default.MatchCharacter(null, style, ["en"], 'A') ?? SKTypeface.Default;
    }
}
