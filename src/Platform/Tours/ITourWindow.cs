using System.Numerics;

namespace Morvesk.Platform;

/// <summary>Functions of a window that a tour needs besides the player's input.</summary>
public interface ITourWindow
{
    /// <summary>Takes effect soon: the stage is notified as if the player had resized the window.</summary>
    void Resize(Vector2 pixels);

    /// <summary>Saves what the last frame shows.</summary>
    void SavePicture(string path);
}
