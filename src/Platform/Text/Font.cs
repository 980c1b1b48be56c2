using System.Runtime.InteropServices;
using SkiaSharp;

namespace Morvesk.Platform;

/// <summary>A font of the system, measured independently of pixels, so that a text breaks its lines alike in every window.</summary>
sealed class Font(SKTypeface typeface, int number)
{
    const float MeasuredSize = 100;

    readonly SKFont measuringFont = new(typeface, MeasuredSize) { LinearMetrics = true, Subpixel = true, Hinting = SKFontHinting.None };
    // Cached, because the font library is slow and serves only one stage at a time in the whole process.
    readonly Dictionary<(ushort, ushort), float> kerning = [];
    readonly int[] adjustment = new int[1];

    public SKTypeface Typeface => typeface;

    /// <summary>Identifies the font in compact keys.</summary>
    public int Number => number;

    public Glyph? Find(int character)
    {
        var id = measuringFont.GetGlyph(character);
        if (id == 0)
            return null;
        var advance = 0f;
        measuringFont.GetGlyphWidths(new ReadOnlySpan<ushort>(in id), MemoryMarshal.CreateSpan(ref advance, 1), []);
        return new(this, id, advance / MeasuredSize);
    }

    /// <summary>Extra space between two letters, as a fraction of the font size; below 0 they move closer.</summary>
    public float GetKerning(ushort first, ushort second)
    {
        if (!kerning.TryGetValue((first, second), out var shift))
            kerning[(first, second)] = shift = ReadKerning(first, second);
        return shift;
    }

    float ReadKerning(ushort first, ushort second) =>
        typeface.GetKerningPairAdjustments([first, second], adjustment) ? adjustment[0] / (float)typeface.UnitsPerEm : 0;
}

/// <param name="Advance">Distance to the next glyph, as a fraction of the font size.</param>
readonly record struct Glyph(Font Font, ushort Id, float Advance);
