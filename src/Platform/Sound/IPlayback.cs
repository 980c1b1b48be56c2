namespace Morvesk.Platform;

/// <summary>A sound on its way to the ear. Disposing it ends it.</summary>
public interface IPlayback : IDisposable
{
    float Volume { set; }

    bool HasEnded { get; }
}
