namespace Morvesk.Platform;

/// <summary>One character of a text in its line.</summary>
/// <param name="Index">Where it stands in the text as it was written, tags included.</param>
/// <param name="Colour">None where the text has its own colour.</param>
readonly record struct Letter(int Index, int Character, Glyph Glyph, float Size, Color? Colour)
{
    /// <summary>From the start of the line.</summary>
    public float X { get; init; }

    public float Width { get; init; }

    public bool IsBreak => Character == '\n';

    public bool IsSeen => !IsBreak && !LineBreaks.IsSpace(Character);
}

/// <summary>A line of letters.</summary>
/// <param name="Middle">From the top of the text down to the middle of the line.</param>
/// <param name="Size">Of its largest letters.</param>
readonly record struct Line(int First, int End, float Width, float Middle, float Height, float Size)
{
    /// <summary>
    /// Down from the middle of the line, in shares of the size. Chinese and Japanese characters and Latin capitals then both stand
    /// in the middle, whatever a font says of its own height.
    /// </summary>
    const float BaselineDrop = 0.37f;

    public float Baseline => Middle + BaselineDrop * Size;
}
