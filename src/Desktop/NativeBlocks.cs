using System.Runtime.InteropServices;

namespace Morvesk.Desktop;

/// <summary>
/// Pictures are large blocks outside the collector's reach, painted and freed by many threads. By default, the system's C library
/// would keep most of what they have freed.
/// </summary>
static partial class NativeBlocks
{
    const int TrimThreshold = -1, OwnMapThreshold = -3, MostArenas = -8;

    static bool isSupported;

    /// <summary>Takes full effect only for blocks allocated later.</summary>
    public static void GiveBackFreed()
    {
        if (!OperatingSystem.IsLinux())
            return;
        try
        {
            _ = SetOption(OwnMapThreshold, 128 << 10);
            _ = SetOption(TrimThreshold, 1 << 20);
            _ = SetOption(MostArenas, 1);
            isSupported = true;
        }
        catch (Exception missing) when (missing is EntryPointNotFoundException or DllNotFoundException)
        {
            // Other C libraries have no such options, and less need of them.
        }
    }

    /// <summary>Gives back the free pages between used ones as well, which the C library never does by itself.</summary>
    public static void GiveBackNow()
    {
        if (isSupported)
            _ = Trim(0);
    }

    /// <summary>Gives back free pages a second later, for memory that is dropped now but not freed at once.</summary>
    public static void Tidy() => Task.Delay(1000).ContinueWith(static _ => GiveBackNow(), TaskScheduler.Default);

    [LibraryImport("libc", EntryPoint = "malloc_trim")]
    private static partial int Trim(nint remaining);

    [LibraryImport("libc", EntryPoint = "mallopt")]
    private static partial int SetOption(int option, int value);
}
