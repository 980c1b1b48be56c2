using System.Numerics;
using System.Runtime.InteropServices;

namespace Morvesk.Platform;

/// <summary>A vertex in the window's format. The colour is premultiplied, with red in the lowest byte.</summary>
[StructLayout(LayoutKind.Sequential, Pack = 1)]
public readonly record struct Vertex(Vector3 Position, uint Color, Vector2 Texture)
{
    /// <summary>
    /// Everything is drawn as "source + (1 − its opacity) × target", so a source with an opacity of 0 is simply added. That is why both
    /// blends fit in one batch.
    /// </summary>
    public static uint Pack(Color color, Blend blend)
    {
        var alpha = Math.Clamp(color.A, 0, 1);
        return ToByte(color.R * alpha) | ToByte(color.G * alpha) << 8 | ToByte(color.B * alpha) << 16
            | (blend == Blend.Additive ? 0 : ToByte(alpha) << 24);
    }

    static uint ToByte(float fraction) => (uint)(Math.Clamp(fraction, 0, 1) * 255 + 0.5f);
}
