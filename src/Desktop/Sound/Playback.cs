using Microsoft.Xna.Framework.Audio;
using Morvesk.Platform;

namespace Morvesk.Desktop;

/// <summary>
/// A sound that is handed to the device in chunks, so that minutes of music take no more memory than seconds, and begin without a
/// pause in the picture.
/// </summary>
sealed class Playback : IPlayback
{
    /// <summary>Music has chunks of a quarter of a second, so it plays on through a frame of two seconds.</summary>
    const int MaxQueuedChunks = 8;

    readonly AudioClip clip;
    readonly DynamicSoundEffectInstance instance;
    IEnumerator<byte[]>? chunks;

    /// <exception cref="InstancePlayLimitException">The device plays too many already.</exception>
    public Playback(AudioClip clip, float volume)
    {
        this.clip = clip;
        instance = new(clip.SampleRate, AudioChannels.Stereo) { Volume = volume };
        chunks = clip.Chunks.GetEnumerator();
        Feed();
        instance.Play();
    }

    public float Volume { set => instance.Volume = value; }

    public bool HasEnded => chunks is null && instance.PendingBufferCount == 0;

    public bool IsDisposed => instance.IsDisposed;

    /// <summary>Hands over one more piece, if there is room. Called in every frame.</summary>
    public void Feed()
    {
        if (chunks is null || instance.PendingBufferCount >= MaxQueuedChunks)
            return;
        if (!chunks.MoveNext())
        {
            chunks.Dispose();
            chunks = clip.Loops ? clip.Chunks.GetEnumerator() : null;
            if (chunks is null || !chunks.MoveNext())
                return;
        }
        instance.SubmitBuffer(chunks.Current);
    }

    /// <summary>Chunks that the device already has are still played.</summary>
    public void StopFeeding()
    {
        chunks?.Dispose();
        chunks = null;
    }

    public void Dispose()
    {
        StopFeeding();
        instance.Dispose();
    }
}
