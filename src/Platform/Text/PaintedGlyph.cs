namespace Morvesk.Platform;

/// <summary>A glyph in white, for one size in pixels.</summary>
/// <param name="Picture">The ink with an empty pixel all around; none without ink.</param>
/// <param name="Place">Of the ink, in pixels from the point where the glyph stands on its line, y up.</param>
sealed record PaintedGlyph(Picture? Picture, Rect Place)
{
    public long LastFrame { get; set; }
}
