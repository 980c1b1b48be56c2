using System.Numerics;

namespace Morvesk.Platform;

/// <summary>What a tour wants of a window beside what a player does in it.</summary>
public interface ITourWindow
{
    /// <summary>Soon: the stage hears of it like of a resize by hand.</summary>
    void Resize(Vector2 pixels);

    /// <summary>Saves what the last frame shows.</summary>
    void SavePicture(string path);
}
