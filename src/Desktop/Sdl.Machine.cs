using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Morvesk.Desktop;

static unsafe partial class Sdl
{
    public const int OnBattery = 1, Charging = 3;

    public static string ClipboardText
    {
        get
        {
            var text = GetClipboardText();
            try
            {
                return Marshal.PtrToStringUTF8(text) ?? "";
            }
            finally
            {
                Free(text);
            }
        }
    }

    /// <summary>The screen on which the mouse is.</summary>
    public static int ScreenOfMouse
    {
        get
        {
            _ = GetMouse(out var x, out var y);
            return Math.Max(0, GetScreen(new(x, y, 1, 1)));
        }
    }

    /// <summary>What the library is to do otherwise than usual. Most hints count only before there is a window.</summary>
    [LibraryImport(Library, EntryPoint = "SDL_SetHint", StringMarshalling = StringMarshalling.Utf8)]
    [UnmanagedCallConv(CallConvs = [typeof(CallConvCdecl)])]
    public static partial void SetHint(string name, string value);

    /// <returns>One of the states above, or another number without a battery.</returns>
    [LibraryImport(Library, EntryPoint = "SDL_GetPowerInfo")]
    [UnmanagedCallConv(CallConvs = [typeof(CallConvCdecl)])]
    public static partial int GetPower(out int seconds, out int percent);

    [LibraryImport(Library, EntryPoint = "SDL_SetClipboardText", StringMarshalling = StringMarshalling.Utf8)]
    [UnmanagedCallConv(CallConvs = [typeof(CallConvCdecl)])]
    public static partial int SetClipboardText(string text);

    [LibraryImport(Library, EntryPoint = "SDL_EnableScreenSaver")]
    [UnmanagedCallConv(CallConvs = [typeof(CallConvCdecl)])]
    public static partial void EnableScreenSaver();

    [LibraryImport(Library, EntryPoint = "SDL_DisableScreenSaver")]
    [UnmanagedCallConv(CallConvs = [typeof(CallConvCdecl)])]
    public static partial void DisableScreenSaver();

    [LibraryImport(Library, EntryPoint = "SDL_OpenURL", StringMarshalling = StringMarshalling.Utf8)]
    [UnmanagedCallConv(CallConvs = [typeof(CallConvCdecl)])]
    public static partial int OpenPage(string address);

    [LibraryImport(Library, EntryPoint = "SDL_GetClipboardText")]
    [UnmanagedCallConv(CallConvs = [typeof(CallConvCdecl)])]
    private static partial nint GetClipboardText();

    [LibraryImport(Library, EntryPoint = "SDL_GetGlobalMouseState")]
    [UnmanagedCallConv(CallConvs = [typeof(CallConvCdecl)])]
    private static partial uint GetMouse(out int x, out int y);

    [LibraryImport(Library, EntryPoint = "SDL_GetRectDisplayIndex")]
    [UnmanagedCallConv(CallConvs = [typeof(CallConvCdecl)])]
    private static partial int GetScreen(in Area area);

    [LibraryImport(Library, EntryPoint = "SDL_free")]
    [UnmanagedCallConv(CallConvs = [typeof(CallConvCdecl)])]
    private static partial void Free(nint memory);
}
