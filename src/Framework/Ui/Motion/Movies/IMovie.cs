using System.Numerics;

namespace Morvesk;

/// <summary>A movie that was opened, or a figure inside it.</summary>
public interface IMovie
{
    /// <summary>Names of the pictures that it needs.</summary>
    IEnumerable<string> Textures { get; }

    int CurrentFrame { get; }

    int TotalFrames { get; }

    /// <summary>Its place in the movie around it. y runs down.</summary>
    Vector2 Position { get; }

    /// <summary>The first figure with this name, however deep inside.</summary>
    IMovie? Find(string name);

    void Play(string label);

    void Play(int frame);

    void ShowFrame(int frame);

    void Stop();

    /// <summary>Runs an action whenever the movie reaches an event.</summary>
    void On(string eventlabel, Action action);

    void Replace(string texture, Sprite picture);
}

/// <summary>A movie as an asset.</summary>
public interface IMovieData
{
    /// <summary>Draws the movie on a node from now on.</summary>
    IMovie Open(Node node);
}
