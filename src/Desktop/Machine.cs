using Morvesk.Platform;

namespace Morvesk.Desktop;

/// <summary>The machine that the game runs on.</summary>
sealed class Machine : IMachine, IClipboard
{
    readonly StageWindow window;

    public Machine(StageWindow window)
    {
        this.window = window;
        KeepScreenOn = false;
    }

    public int BatteryPercent => Sdl.GetPower(out _, out var percent) is Sdl.OnBattery or Sdl.Charging && percent >= 0 ? percent : 100;

    public bool IsCharging => Sdl.GetPower(out _, out _) == Sdl.Charging;

    public GraphicsCard GraphicsCard => OpenGl.GraphicsCard;

    /// <summary>Left alone, the window system's library always keeps the screen on.</summary>
    public bool KeepScreenOn
    {
        get;
        set
        {
            field = value;
            if (value)
                Sdl.DisableScreenSaver();
            else
                Sdl.EnableScreenSaver();
        }
    }

    public string Text { get => Sdl.ClipboardText; set => _ = Sdl.SetClipboardText(value); }

    public void Open(Uri page) => _ = Sdl.OpenUrl(page.AbsoluteUri);

    public void CollectGarbage()
    {
        GC.Collect();
        GC.WaitForPendingFinalizers();
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Aggressive, blocking: true, compacting: true);
        NativeHeap.TrimNow();
    }

    public void Quit() => window.Exit();
}
