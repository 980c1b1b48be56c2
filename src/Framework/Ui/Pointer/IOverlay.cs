namespace Morvesk;

/// <summary>An element over all screens that gets all keys while it is open.</summary>
interface IOverlay
{
    bool IsOpen { get; }

    void Close();
}
