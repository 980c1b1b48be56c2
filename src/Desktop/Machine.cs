using Morvesk.Platform;

namespace Morvesk.Desktop;

/// <summary>The machine that the game runs on.</summary>
sealed class Machine : IMachine, IClipboard
{
    readonly StageWindow window;

    public Machine(StageWindow window)
    {
        this.window = window;
        StaysAwake = false;
    }

    public int Battery => Sdl.GetPower(out _, out var percent) is Sdl.OnBattery or Sdl.Charging && percent >= 0 ? percent : 100;

    public bool IsCharging => Sdl.GetPower(out _, out _) == Sdl.Charging;

    public GraphicsCard Card => DrawingSystem.Card;

    /// <summary>Whether the screen stays on. By default, the window system's library always keeps it on.</summary>
    public bool StaysAwake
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

    public void Open(Uri page) => _ = Sdl.OpenPage(page.AbsoluteUri);

    public void FreeMemory()
    {
        GC.Collect();
        GC.WaitForPendingFinalizers();
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Aggressive, blocking: true, compacting: true);
        NativeBlocks.GiveBackNow();
    }

    public void Quit() => window.Exit();
}
