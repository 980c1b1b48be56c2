using System.Runtime.InteropServices;
using Morvesk.Platform;

namespace Morvesk.Desktop;

/// <summary>Functions of OpenGL that the drawing library doesn't expose. They need a window.</summary>
static unsafe class DrawingSystem
{
    const uint Vendor = 0x1F00, Renderer = 0x1F01, LargestTexture = 0x0D33, LargestVolume = 0x8073, RenderTargets = 0x8824;

    static readonly delegate* unmanaged<void> Begin = (delegate* unmanaged<void>)Sdl.GetDrawingFunction("glFlush");

    public static GraphicsCard Card => new(Text(Renderer), Text(Vendor), Number(LargestTexture), Number(RenderTargets), HasVolumes: Number(LargestVolume) > 0);

    /// <summary>Starts all pending drawing now, without waiting for more.</summary>
    public static void Flush() => Begin();

    static string Text(uint name) => Marshal.PtrToStringUTF8(((delegate* unmanaged<uint, nint>)Sdl.GetDrawingFunction("glGetString"))(name)) ?? "";

    static int Number(uint name)
    {
        var number = 0;
        ((delegate* unmanaged<uint, int*, void>)Sdl.GetDrawingFunction("glGetIntegerv"))(name, &number);
        return number;
    }
}
