namespace Morvesk;

/// <summary>Something that lies over all screens and, while it is open, has the keys for itself.</summary>
interface IOverlay
{
    bool IsOpen { get; }

    void Close();
}
