namespace Morvesk.Platform;

/// <summary>Used where there is no window: reports that all is well, and does nothing.</summary>
public sealed class NoMachine : IMachine
{
    public int Battery { get; set; } = 100;

    public bool IsCharging { get; set; }

    public GraphicsCard Card { get; } = new("none", "none", 0, 0, HasVolumes: false);

    public bool StaysAwake { get; set; }

    public Uri? Opened { get; private set; }

    public bool HasQuit { get; private set; }

    public void Open(Uri page) => Opened = page;

    /// <summary>Does nothing, because many stages without a window share one program, and all of them would have to wait.</summary>
    public void FreeMemory()
    {
    }

    public void Quit() => HasQuit = true;
}
