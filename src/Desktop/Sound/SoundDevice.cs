using System.Runtime.InteropServices;

namespace Morvesk.Desktop;

/// <summary>What sounds come from. The sound library gives up a device that was pulled out, and would stay silent for good.</summary>
static unsafe partial class SoundDevice
{
    /// <summary>As the drawing library calls it, which has opened the device: both must mean the same file.</summary>
    const string Library = "openal";

    const int Connected = 0x313;

    /// <summary>Opens what the machine has now, if the device is gone. That may take longer than a frame.</summary>
    public static void Return()
    {
        try
        {
            var device = GetDevice(GetContext());
            var isConnected = 1; // and so it stays where nobody can tell
            GetNumber(device, Connected, 1, ref isConnected);
            if (isConnected != 0)
                return;
            var reopen = (delegate* unmanaged[Cdecl]<nint, nint, nint, byte>)GetFunction(device, "alcReopenDeviceSOFT");
            if (reopen is not null)
                _ = reopen(device, 0, 0);
        }
        catch (Exception missing) when (missing is EntryPointNotFoundException or DllNotFoundException)
        {
            // Then it stays as silent as it is.
        }
    }

    [LibraryImport(Library, EntryPoint = "alcGetCurrentContext")]
    private static partial nint GetContext();

    [LibraryImport(Library, EntryPoint = "alcGetContextsDevice")]
    private static partial nint GetDevice(nint context);

    [LibraryImport(Library, EntryPoint = "alcGetIntegerv")]
    private static partial void GetNumber(nint device, int what, int count, ref int value);

    [LibraryImport(Library, EntryPoint = "alcGetProcAddress", StringMarshalling = StringMarshalling.Utf8)]
    private static partial nint GetFunction(nint device, string name);
}
