namespace Morvesk.Platform;

/// <summary>How glyphs are painted, in pixels.</summary>
/// <param name="Edge">Width of a rim around the glyph, which is then painted without its inside.</param>
/// <param name="Blur">Softness of the whole.</param>
readonly record struct Brush(float Edge, float Blur);
