namespace Morvesk.Platform;

/// <summary>The sound output of the machine.</summary>
public interface ISpeaker
{
    /// <param name="volume">From 0 to 1.</param>
    IPlayback Play(AudioClip clip, float volume);
}
