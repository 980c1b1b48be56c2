namespace Morvesk.Platform;

/// <summary>One character of a text in its line.</summary>
/// <param name="Index">Its position in the text as it was written, tags included.</param>
/// <param name="Colour">Null for the colour of the text.</param>
readonly record struct Letter(int Index, int Character, Glyph Glyph, float Size, Color? Colour)
{
    /// <summary>From the start of the line.</summary>
    public float X { get; init; }

    public float Width { get; init; }

    public bool IsBreak => Character == '\n';

    public bool IsVisible => !IsBreak && !LineBreaks.IsSpace(Character);
}

/// <summary>A line of letters.</summary>
/// <param name="Middle">From the top of the text down to the middle of the line.</param>
/// <param name="Size">Font size of its largest letters.</param>
readonly record struct Line(int First, int End, float Width, float Middle, float Height, float Size)
{
    /// <summary>
    /// Distance from the middle of the line down to the baseline, as a fraction of the font size. It centres Chinese and Japanese
    /// characters and Latin capitals alike, whatever height the font reports.
    /// </summary>
    const float BaselineDrop = 0.37f;

    public float Baseline => Middle + BaselineDrop * Size;
}
