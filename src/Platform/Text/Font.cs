using System.Runtime.InteropServices;
using SkiaSharp;

namespace Morvesk.Platform;

/// <summary>A font of the system, measured without regard to pixels: a text breaks its lines alike in every window.</summary>
sealed class Font(SKTypeface typeface, int number)
{
    const float MeasuredSize = 100;

    readonly SKFont measure = new(typeface, MeasuredSize) { LinearMetrics = true, Subpixel = true, Hinting = SKFontHinting.None };
    // The font library answers slowly, and one stage after the other in the whole process.
    readonly Dictionary<(ushort, ushort), float> kerning = [];
    readonly int[] adjustment = new int[1];

    public SKTypeface Typeface => typeface;

    /// <summary>Tells fonts apart in small keys.</summary>
    public int Number => number;

    public Glyph? Find(int character)
    {
        var id = measure.GetGlyph(character);
        if (id == 0)
            return null;
        var advance = 0f;
        measure.GetGlyphWidths(new ReadOnlySpan<ushort>(in id), MemoryMarshal.CreateSpan(ref advance, 1), []);
        return new(this, id, advance / MeasuredSize);
    }

    /// <summary>How much farther the second letter stands from the first, in shares of the size; below 0 it stands nearer.</summary>
    public float Kerning(ushort first, ushort second)
    {
        if (!kerning.TryGetValue((first, second), out var shift))
            kerning[(first, second)] = shift = AskForKerning(first, second);
        return shift;
    }

    float AskForKerning(ushort first, ushort second) =>
        typeface.GetKerningPairAdjustments([first, second], adjustment) ? adjustment[0] / (float)typeface.UnitsPerEm : 0;
}

/// <param name="Advance">To the next one, in shares of the size.</param>
readonly record struct Glyph(Font Font, ushort Id, float Advance);
