namespace Morvesk.Platform;

/// <summary>Functions of the operating system that only the window can reach.</summary>
public interface IMachine
{
    /// <summary>100 without a battery.</summary>
    int BatteryPercent { get; }

    bool IsCharging { get; }

    GraphicsCard GraphicsCard { get; }

    /// <summary>Keeps the screen on even while the player does nothing.</summary>
    bool KeepScreenOn { get; set; }

    /// <summary>Opens a page in the player's browser.</summary>
    void Open(Uri page);

    /// <summary>Frees unused memory at once.</summary>
    void CollectGarbage();

    /// <summary>Closes the program after this frame.</summary>
    void Quit();
}
