namespace Morvesk.Platform;

/// <summary>A sound that is playing. Disposing it stops the sound.</summary>
public interface IPlayback : IDisposable
{
    float Volume { set; }

    bool HasEnded { get; }
}
