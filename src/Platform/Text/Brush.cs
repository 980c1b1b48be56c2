namespace Morvesk.Platform;

/// <summary>How glyphs are painted, in pixels.</summary>
/// <param name="Edge">Width of an outline around the glyph.</param>
/// <param name="Blur">Softness of the edges.</param>
readonly record struct Brush(float Edge, float Blur);
