using System.Runtime.InteropServices;
using Morvesk.Platform;

namespace Morvesk.Desktop;

/// <summary>Asks OpenGL what the drawing library doesn't tell. There must be a window already.</summary>
static unsafe class DrawingSystem
{
    const uint Vendor = 0x1F00, Renderer = 0x1F01, LargestTexture = 0x0D33, LargestVolume = 0x8073, RenderTargets = 0x8824;

    public static GraphicsCard Card => new(Text(Renderer), Text(Vendor), Number(LargestTexture), Number(RenderTargets), HasVolumes: Number(LargestVolume) > 0);

    static string Text(uint name) => Marshal.PtrToStringUTF8(((delegate* unmanaged<uint, nint>)Sdl.GetDrawingFunction("glGetString"))(name)) ?? "";

    static int Number(uint name)
    {
        var number = 0;
        ((delegate* unmanaged<uint, int*, void>)Sdl.GetDrawingFunction("glGetIntegerv"))(name, &number);
        return number;
    }
}
