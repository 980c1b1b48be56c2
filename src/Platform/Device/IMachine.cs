namespace Morvesk.Platform;

/// <summary>What only the window's system can tell or do.</summary>
public interface IMachine
{
    /// <summary>Percent; 100 without a battery.</summary>
    int Battery { get; }

    bool IsCharging { get; }

    GraphicsCard Card { get; }

    /// <summary>Keeps the screen on while nobody touches anything.</summary>
    bool StaysAwake { get; set; }

    /// <summary>Shows a page in the player's browser.</summary>
    void Open(Uri page);

    /// <summary>Clears away at once what nobody uses any more.</summary>
    void FreeMemory();

    /// <summary>Closes the program after this frame.</summary>
    void Quit();
}
