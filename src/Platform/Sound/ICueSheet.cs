namespace Morvesk.Platform;

/// <summary>A set of sounds.</summary>
public interface ICueSheet
{
    /// <summary>Runs on worker threads and may take its time. Null if there is no such sound.</summary>
    AudioClip? Find(Cue cue);
}
