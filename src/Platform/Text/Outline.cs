namespace Morvesk.Platform;

/// <summary>A rim around the letters, for text over pictures.</summary>
/// <param name="Width">In units.</param>
public readonly record struct Outline(Color Color, float Width);
