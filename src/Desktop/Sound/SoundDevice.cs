using System.Runtime.InteropServices;

namespace Morvesk.Desktop;

/// <summary>Replaces a sound device that was unplugged. The sound library would give up on it and stay silent.</summary>
static unsafe partial class SoundDevice
{
    /// <summary>The same name as in the drawing library, which has opened the device: both must load the same file.</summary>
    const string Library = "openal";

    const int Connected = 0x313;

    /// <summary>If the device is gone, opens the one that the machine has now. That may take longer than a frame.</summary>
    public static void ReconnectIfLost()
    {
        try
        {
            var device = GetDevice(GetContext());
            var isConnected = 1; // and it stays 1 where the device cannot say
            GetNumber(device, Connected, 1, ref isConnected);
            if (isConnected != 0)
                return;
            var reopen = (delegate* unmanaged[Cdecl]<nint, nint, nint, byte>)GetFunction(device, "alcReopenDeviceSOFT");
            if (reopen is not null)
                _ = reopen(device, 0, 0);
        }
        catch (Exception missing) when (missing is EntryPointNotFoundException or DllNotFoundException)
        {
            // Without these functions the device stays silent.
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
