using System.Numerics;

namespace Morvesk.Platform;

/// <summary>A shadow below the letters. Without an offset it is a glow.</summary>
/// <param name="Blur">How far it fades, in units.</param>
public readonly record struct Shadow(Color Color, Vector2 Offset, float Blur = 0);
