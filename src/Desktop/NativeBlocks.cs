using System.Runtime.InteropServices;

namespace Morvesk.Desktop;

/// <summary>
/// Pictures are large blocks outside the collector's reach, painted and freed by many threads. As it stands, the system's C library
/// would keep most of what they have freed.
/// </summary>
static partial class NativeBlocks
{
    const int TrimThreshold = -1, OwnMapThreshold = -3, MostArenas = -8;

    /// <summary>Works only before they are used.</summary>
    public static void GiveBackFreed()
    {
        if (!OperatingSystem.IsLinux())
            return;
        try
        {
            _ = SetOption(OwnMapThreshold, 128 << 10);
            _ = SetOption(TrimThreshold, 1 << 20);
            _ = SetOption(MostArenas, 1);
        }
        catch (Exception missing) when (missing is EntryPointNotFoundException or DllNotFoundException)
        {
            // Other C libraries have no such options, and less need of them.
        }
    }

    [LibraryImport("libc", EntryPoint = "mallopt")]
    private static partial int SetOption(int option, int value);
}
