using System.Globalization;
using System.Runtime.InteropServices;
using System.Text;

namespace Morvesk.Platform;

/// <summary>The letters of a text, laid out in lines. Its memory is reused, so that a changing number costs next to nothing.</summary>
sealed class TextLayout
{
    /// <summary>A text that gets exactly its preferred width must not wrap because of a rounding error.</summary>
    const float Tolerance = 0.01f;

    readonly List<Letter> letters = [];
    readonly List<Line> lines = [];
    readonly TagReader tags = new();

    public ReadOnlySpan<Letter> Letters => CollectionsMarshal.AsSpan(letters);

    public ReadOnlySpan<Line> Lines => CollectionsMarshal.AsSpan(lines);

    public float Width { get; private set; }

    public float Height { get; private set; }

    /// <param name="width">Maximum length of a line.</param>
    public void Set(string text, in TextStyle style, Fonts fonts, float width = float.PositiveInfinity)
    {
        letters.Clear();
        lines.Clear();
        (Width, Height) = (0, 0);
        Read(text, style, fonts);
        BreakLines(style, width);
    }

    void Read(string text, in TextStyle style, Fonts fonts)
    {
        tags.Reset(style.Size);
        for (var i = 0; i < text.Length;)
        {
            var rest = text.AsSpan(i);
            if (!style.IsPlain && rest[0] == '<' && tags.Read(rest) is > 0 and var tag)
            {
                i += tag;
                continue;
            }
            Rune.DecodeFromUtf16(rest, out var character, out var units);
            if (character.Value == '\n')
                letters.Add(new(i, '\n', default, tags.Size, null));
            else if (IsDrawn(character))
            {
                // The game itself uses symbols only at the end of a text. One followed by more text belongs to a name.
                var keepMeaning = style.IsPlain || i + units < text.Length;
                letters.Add(new(i, character.Value, fonts.Find(style.Face, character.Value, keepMeaning), tags.Size, tags.Colour));
            }
            i += units;
        }
    }

    static bool IsDrawn(Rune character) => character.IsAscii
        ? character.Value >= ' '
        : Rune.GetUnicodeCategory(character) is not (UnicodeCategory.Control or UnicodeCategory.Format) && character.Value is < 0xFE00 or > 0xFE0F;

    void BreakLines(in TextStyle style, float width)
    {
        var (first, next, x) = (0, 0, 0f);
        for (var i = 0; i < letters.Count; i++)
        {
            var letter = letters[i];
            if (letter.IsBreak)
            {
                Close(first, i, style);
                (first, next, x) = (i + 1, i + 1, 0);
                continue;
            }

            if (i > first && LineBreaks.CanBreakBetween(letters[i - 1].Character, letter.Character))
                next = i;
            x = PlaceLetter(i, first, x);
            if (style.BreaksLongWords && next == first && x > width + Tolerance)
                next = i;
            if (x > width + Tolerance && next > first && !LineBreaks.IsSpace(letter.Character) && !LineBreaks.IsHangingPunctuation(letter.Character))
            {
                Close(first, next, style);
                (first, x) = (next, 0);
                for (var moved = first; moved <= i; moved++)
                    x = PlaceLetter(moved, first, x);
            }
        }
        Close(first, letters.Count, style);
    }

    /// <returns>Where the next letter begins.</returns>
    float PlaceLetter(int index, int first, float x)
    {
        var letter = letters[index];
        if (index > first)
            x += GetKerning(letters[index - 1], letter);
        var width = letter.Glyph.Advance * letter.Size;
        letters[index] = letter with { X = x, Width = width };
        return x + width;
    }

    static float GetKerning(in Letter first, in Letter second) =>
        first.Character < 0x250 && second.Character < 0x250 && first.Glyph.Font == second.Glyph.Font
            ? first.Glyph.Font.GetKerning(first.Glyph.Id, second.Glyph.Id) * second.Size
            : 0;

    void Close(int first, int end, in TextStyle style)
    {
        // Spaces at the end of a wrapped line would push it out of the centre.
        var isWrapped = end < letters.Count && !letters[end].IsBreak;
        var last = end - 1;
        while (isWrapped && last > first && LineBreaks.IsSpace(letters[last].Character))
            last--;

        var size = end > first ? 0 : end < letters.Count ? letters[end].Size : tags.Size;
        for (var i = first; i < end; i++)
            size = Math.Max(size, letters[i].Size);
        var height = size * style.LineHeight;
        var width = last >= first ? letters[last].X + letters[last].Width : 0;
        lines.Add(new(first, end, width, Height + height / 2, height, size));
        Width = Math.Max(Width, width);
        Height += height;
    }
}
