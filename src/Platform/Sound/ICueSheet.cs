namespace Morvesk.Platform;

/// <summary>A set of sounds.</summary>
public interface ICueSheet
{
    /// <summary>Runs on worker threads and may take its time. None for what it doesn't have.</summary>
    Recording? Find(Cue cue);
}
