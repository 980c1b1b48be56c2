using System.Reflection;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Morvesk.Desktop;

/// <summary>The few functions of the window system's library that the drawing library doesn't expose, though it ships the file.</summary>
static unsafe partial class Sdl
{
    public const uint WindowEvent = 0x200, KeyDown = 0x300, KeyUp = 0x301, TextComposition = 0x302, TextInput = 0x303;
    public const uint MouseMotion = 0x400, MouseDown = 0x401, MouseUp = 0x402, MouseWheel = 0x403;
    public const byte FocusGained = 12, FocusLost = 13;
    public const uint Minimised = 0x40;

    const string Library = "SDL2";

    static Sdl() => NativeLibrary.SetDllImportResolver(typeof(Sdl).Assembly, ResolveLibrary);

    /// <summary>Events share their first twelve bytes; the rest overlaps by type.</summary>
    [StructLayout(LayoutKind.Explicit, Size = 56)]
    public struct Event
    {
        [FieldOffset(0)] public uint Type;
        [FieldOffset(12)] public byte WindowChange;
        [FieldOffset(13)] public byte KeyRepeat;
        [FieldOffset(16)] public int Scancode;
        [FieldOffset(20)] public int KeyCode;
        [FieldOffset(12)] public fixed byte Text[32];
        [FieldOffset(20)] public int MovePointX;
        [FieldOffset(24)] public int MovePointY;
        [FieldOffset(16)] public byte Button;
        [FieldOffset(20)] public int PressX;
        [FieldOffset(24)] public int PressY;
        [FieldOffset(32)] public float WheelNotches;
        [FieldOffset(36)] public int WheelPointX;
        [FieldOffset(40)] public int WheelPointY;
    }

    public readonly record struct Area(int X, int Y, int Width, int Height);

    [LibraryImport(Library, EntryPoint = "SDL_AddEventWatch")]
    [UnmanagedCallConv(CallConvs = [typeof(CallConvCdecl)])]
    public static partial void AddEventWatch(delegate* unmanaged[Cdecl]<nint, Event*, int> filter, nint data);

    [LibraryImport(Library, EntryPoint = "SDL_DelEventWatch")]
    [UnmanagedCallConv(CallConvs = [typeof(CallConvCdecl)])]
    public static partial void RemoveEventWatch(delegate* unmanaged[Cdecl]<nint, Event*, int> filter, nint data);

    /// <summary>How the library reaches the screen, such as "x11"; null before it has started.</summary>
    public static string? VideoDriver => Marshal.PtrToStringUTF8(GetCurrentVideoDriver());

    [LibraryImport(Library, EntryPoint = "SDL_GetCurrentVideoDriver")]
    [UnmanagedCallConv(CallConvs = [typeof(CallConvCdecl)])]
    private static partial nint GetCurrentVideoDriver();

    /// <summary>Changes how the library behaves. Most hints must be set before there is a window.</summary>
    [LibraryImport(Library, EntryPoint = "SDL_SetHint", StringMarshalling = StringMarshalling.Utf8)]
    [UnmanagedCallConv(CallConvs = [typeof(CallConvCdecl)])]
    public static partial void SetHint(string name, string value);

    [LibraryImport(Library, EntryPoint = "SDL_GetWindowFlags")]
    [UnmanagedCallConv(CallConvs = [typeof(CallConvCdecl)])]
    public static partial uint GetWindowState(nint window);

    public static int MouseScreenIndex
    {
        get
        {
            _ = GetMousePosition(out var x, out var y);
            return Math.Max(0, GetScreenIndex(new(x, y, 1, 1)));
        }
    }

    [LibraryImport(Library, EntryPoint = "SDL_GetGlobalMouseState")]
    [UnmanagedCallConv(CallConvs = [typeof(CallConvCdecl)])]
    private static partial uint GetMousePosition(out int x, out int y);

    [LibraryImport(Library, EntryPoint = "SDL_GetRectDisplayIndex")]
    [UnmanagedCallConv(CallConvs = [typeof(CallConvCdecl)])]
    private static partial int GetScreenIndex(in Area area);

    /// <summary>The part of a screen that no bar of the system covers.</summary>
    /// <returns>0 on success.</returns>
    [LibraryImport(Library, EntryPoint = "SDL_GetDisplayUsableBounds")]
    [UnmanagedCallConv(CallConvs = [typeof(CallConvCdecl)])]
    public static partial int GetUsableArea(int display, out Area area);

    /// <returns>0 on success.</returns>
    [LibraryImport(Library, EntryPoint = "SDL_GetDisplayBounds")]
    [UnmanagedCallConv(CallConvs = [typeof(CallConvCdecl)])]
    public static partial int GetScreenArea(int display, out Area area);

    /// <returns>0 on success.</returns>
    [LibraryImport(Library, EntryPoint = "SDL_GetDisplayDPI")]
    [UnmanagedCallConv(CallConvs = [typeof(CallConvCdecl)])]
    public static partial int GetDotsPerInch(int display, out float diagonal, out float horizontal, out float vertical);

    [LibraryImport(Library, EntryPoint = "SDL_StartTextInput")]
    [UnmanagedCallConv(CallConvs = [typeof(CallConvCdecl)])]
    public static partial void StartTextInput();

    [LibraryImport(Library, EntryPoint = "SDL_StopTextInput")]
    [UnmanagedCallConv(CallConvs = [typeof(CallConvCdecl)])]
    public static partial void StopTextInput();

    /// <summary>Sets the field beside which the system offers Chinese or Japanese words to choose from.</summary>
    [LibraryImport(Library, EntryPoint = "SDL_SetTextInputRect")]
    [UnmanagedCallConv(CallConvs = [typeof(CallConvCdecl)])]
    public static partial void SetTextInputArea(in Area area);

    /// <summary>Address of an OpenGL function. There must be a window already.</summary>
    [LibraryImport(Library, EntryPoint = "SDL_GL_GetProcAddress", StringMarshalling = StringMarshalling.Utf8)]
    [UnmanagedCallConv(CallConvs = [typeof(CallConvCdecl)])]
    public static partial nint GetGlFunction(string name);

    static nint ResolveLibrary(string name, Assembly assembly, DllImportSearchPath? path)
    {
        if (name != Library)
            return 0;
        var file = OperatingSystem.IsWindows() ? "SDL2.dll" : OperatingSystem.IsMacOS() ? "libSDL2-2.0.0.dylib" : "libSDL2-2.0.so.0";
        return NativeLibrary.Load(file, assembly, path);
    }
}
