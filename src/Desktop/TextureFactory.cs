using Microsoft.Xna.Framework.Graphics;

namespace Morvesk.Desktop;

/// <summary>
/// Makes textures that keep their pixels as windows do, blue first. Without a graphics card only those are drawn the quick way, and
/// the drawing library makes none. Pixels are still written red first.
/// </summary>
static unsafe class TextureFactory
{
    /// <summary>A format without a number of bits: with one, the order of the colours would not count.</summary>
    const int Rgba = 0x1908;

    const uint Target = 0x0DE1, Bgra = 0x80E1, Bytes = 0x1401;

    static readonly delegate* unmanaged<uint, int, int, int, int, int, uint, uint, nint, void> SetImage =
        (delegate* unmanaged<uint, int, int, int, int, int, uint, uint, nint, void>)Sdl.GetGlFunction("glTexImage2D");

    public static Texture2D Make(GraphicsDevice device, int width, int height) => ConvertToBgra(new Texture2D(device, width, height));

    /// <summary>A texture to draw into.</summary>
    public static RenderTarget2D MakeTarget(GraphicsDevice device, int width, int height, DepthFormat depthFormat = DepthFormat.None) =>
        ConvertToBgra(new RenderTarget2D(device, width, height, false, SurfaceFormat.Color, depthFormat));

    /// <summary>Changes the format of a new texture, which is still bound.</summary>
    static T ConvertToBgra<T>(T texture) where T : Texture2D
    {
        SetImage(Target, 0, Rgba, texture.Width, texture.Height, 0, Bgra, Bytes, 0);
        return texture;
    }
}
