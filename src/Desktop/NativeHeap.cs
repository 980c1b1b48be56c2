using System.Runtime.InteropServices;

namespace Morvesk.Desktop;

/// <summary>
/// Pictures are large blocks outside the collector's reach, painted and freed by many threads. By default, the system's C library
/// would keep most of what they have freed.
/// </summary>
static partial class NativeHeap
{
    const int TrimThreshold = -1, MmapThreshold = -3, MaxArenas = -8;

    static bool isSupported;

    /// <summary>Takes full effect only for blocks allocated later.</summary>
    public static void EnableTrimming()
    {
        if (!OperatingSystem.IsLinux())
            return;
        try
        {
            _ = SetOption(MmapThreshold, 128 << 10);
            _ = SetOption(TrimThreshold, 1 << 20);
            _ = SetOption(MaxArenas, 1);
            isSupported = true;
        }
        catch (Exception missing) when (missing is EntryPointNotFoundException or DllNotFoundException)
        {
            // Other C libraries have no such options, and less need of them.
        }
    }

    /// <summary>Gives back the free pages between used ones as well, which the C library never does by itself.</summary>
    public static void TrimNow()
    {
        if (isSupported)
            _ = Trim(0);
    }

    /// <summary>Gives back free pages a second later, for memory that is dropped now but not freed at once.</summary>
    public static void TrimLater() => Task.Delay(1000).ContinueWith(static _ => TrimNow(), TaskScheduler.Default);

    [LibraryImport("libc", EntryPoint = "malloc_trim")]
    private static partial int Trim(nint remaining);

    [LibraryImport("libc", EntryPoint = "mallopt")]
    private static partial int SetOption(int option, int value);
}
