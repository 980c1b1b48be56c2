using System.Runtime.InteropServices;
using Morvesk.Platform;

namespace Morvesk.Desktop;

/// <summary>Functions of OpenGL that the drawing library doesn't expose. They need a window.</summary>
static unsafe class OpenGl
{
    const uint Vendor = 0x1F00, Renderer = 0x1F01, MaxTextureSize = 0x0D33, Max3DTextureSize = 0x8073, MaxRenderTargets = 0x8824;

    static readonly delegate* unmanaged<void> GlFlush = (delegate* unmanaged<void>)Sdl.GetGlFunction("glFlush");

    public static GraphicsCard GraphicsCard =>
        new(Text(Renderer), Text(Vendor), Number(MaxTextureSize), Number(MaxRenderTargets), Supports3DTextures: Number(Max3DTextureSize) > 0);

    /// <summary>Starts all pending drawing now, without waiting for more.</summary>
    public static void Flush() => GlFlush();

    static string Text(uint name) => Marshal.PtrToStringUTF8(((delegate* unmanaged<uint, nint>)Sdl.GetGlFunction("glGetString"))(name)) ?? "";

    static int Number(uint name)
    {
        var number = 0;
        ((delegate* unmanaged<uint, int*, void>)Sdl.GetGlFunction("glGetIntegerv"))(name, &number);
        return number;
    }
}
