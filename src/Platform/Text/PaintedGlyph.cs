namespace Morvesk.Platform;

/// <summary>A glyph in white, for one size in pixels.</summary>
/// <param name="Picture">The visible part with an empty pixel all around; null if nothing is visible.</param>
/// <param name="Bounds">The place of the visible part, in pixels from the glyph's origin on the baseline, y up.</param>
sealed record PaintedGlyph(Picture? Picture, Rect Bounds)
{
    public long LastUsedFrame { get; set; }
}
