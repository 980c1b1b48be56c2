using System.Text;
using SkiaSharp;

namespace Morvesk.Platform;

/// <summary>Finds a glyph for every character: in the face itself, else in whatever font of the system has it.</summary>
public sealed class Fonts(Log log, SystemFonts system)
{
    // Japanese fonts come first: they draw shared characters as Japanese readers know them, and have good Latin letters too.
    static readonly string[] PlainFamilies =
    [
        "Noto Sans CJK JP", "Noto Sans JP", "Source Han Sans JP", "Yu Gothic", "Hiragino Sans", "Meiryo", "PingFang SC", "Microsoft YaHei",
        "Noto Sans", "Segoe UI", "Helvetica Neue", "DejaVu Sans", "Arial",
    ];
    static readonly string[] SerifFamilies =
    [
        "Noto Serif CJK JP", "Noto Serif JP", "Source Han Serif JP", "Yu Mincho", "Hiragino Mincho ProN", "Songti SC",
        "Noto Serif", "Georgia", "SimSun", "DejaVu Serif", "Times New Roman",
    ];

    /// <summary>Full-width letters and symbols. For fonts without them, the normal ones are used.</summary>
    const int FirstWideCodePoint = '！', LastWideCodePoint = '～';

    /// <summary>
    /// Replacements for characters that no font has: usual numerals and dots, the nearest accents, and nothing for large ornamental symbols.
    /// </summary>
    static readonly Dictionary<int, char> Replacements = new()
    {
        ['壱'] = '1', ['弐'] = '2', ['参'] = '3', ['先'] = '1', ['後'] = '2', ['・'] = '•', ['斬'] = ' ', ['伏'] = ' ',
        ['ǎ'] = 'ă', ['ǐ'] = 'ĭ', ['ǒ'] = 'ŏ', ['ǔ'] = 'ŭ', ['ǚ'] = 'ü',
    };

    readonly Dictionary<(FontFace, int, bool), Glyph> glyphs = [];
    readonly Dictionary<SKTypeface, Font> fonts = [];
    readonly Dictionary<FontFace, Font> faces = [];
    bool hasReported;

    /// <summary>For measuring texts that aren't shown.</summary>
    internal TextLayout Scratch { get; } = new();

    /// <param name="keepMeaning">Rules out replacing the character by a number or by nothing, as for names that players typed.</param>
    internal Glyph Find(FontFace face, int character, bool keepMeaning = false)
    {
        if (!glyphs.TryGetValue((face, character, keepMeaning), out var glyph))
            glyphs[(face, character, keepMeaning)] = glyph = Search(face, character, keepMeaning);
        return glyph;
    }

    Glyph Search(FontFace face, int character, bool keepMeaning)
    {
        if (!faces.TryGetValue(face, out var font))
            faces[face] = font = GetFont(Open(face));
        if (font.Find(character) is { } own)
            return own;
        if (system.MatchCharacter(character, GetStyle(face)) is { } other && GetFont(other).Find(character) is { } borrowed)
            return borrowed;
        if (character is >= FirstWideCodePoint and <= LastWideCodePoint)
            return Find(face, character - FirstWideCodePoint + '!');
        if (Replacements.TryGetValue(character, out var replacement) && !(keepMeaning && (char.IsDigit(replacement) || replacement == ' ')))
            return Find(face, replacement);

        ReportMissing(character);
        return font.Find('□') ?? font.Find('?') ?? new(font, 0, 0.5f);
    }

    SKTypeface Open(FontFace face)
    {
        foreach (var family in face == FontFace.Serif ? SerifFamilies : PlainFamilies)
        {
            if (system.MatchFamily(family, GetStyle(face)) is { } found)
                return found;
        }
        // The default typeface may be an empty one, though the system has fonts.
        return system.MatchCharacter('A', GetStyle(face)) ?? SKTypeface.Default;
    }

    Font GetFont(SKTypeface typeface)
    {
        if (!fonts.TryGetValue(typeface, out var font))
            fonts[typeface] = font = new(typeface, fonts.Count);
        return font;
    }

    void ReportMissing(int character)
    {
        if (hasReported)
            return;
        hasReported = true;
        log.Write("text", $"No font of this system has the character {new Rune(character)}. Such characters are shown as boxes until a font with "
            + "Japanese characters is installed, such as Noto Sans CJK.");
    }

    static SKFontStyle GetStyle(FontFace face) => face == FontFace.Serif ? SKFontStyle.Bold : SKFontStyle.Normal;
}

public static class FontsStageExtensions
{
    extension(Stage stage)
    {
        public Fonts Fonts => stage.GetOrAdd(static stage => new Fonts(stage.Log, new()));
    }
}
