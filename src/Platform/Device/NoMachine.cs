namespace Morvesk.Platform;

/// <summary>Used where there is no window: reports that all is well, and does nothing.</summary>
public sealed class NoMachine : IMachine
{
    public int BatteryPercent { get; set; } = 100;

    public bool IsCharging { get; set; }

    public GraphicsCard GraphicsCard { get; } = new("none", "none", 0, 0, Supports3DTextures: false);

    public bool KeepScreenOn { get; set; }

    public Uri? OpenedPage { get; private set; }

    public bool HasQuit { get; private set; }

    public void Open(Uri page) => OpenedPage = page;

    /// <summary>Does nothing, because many stages without a window share one program, and all of them would have to wait.</summary>
    public void CollectGarbage()
    {
    }

    public void Quit() => HasQuit = true;
}
