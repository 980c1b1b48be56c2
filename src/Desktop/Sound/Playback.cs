using Microsoft.Xna.Framework.Audio;
using Morvesk.Platform;

namespace Morvesk.Desktop;

/// <summary>
/// A sound that is handed to the device in pieces, so that minutes of music take no more memory than seconds, and begin without a
/// pause in the picture.
/// </summary>
sealed class Playback : IPlayback
{
    /// <summary>Pieces queued at the device. Music has pieces of a quarter of a second, so it plays on through a frame of two seconds.</summary>
    const int Ahead = 8;

    readonly Recording recording;
    readonly DynamicSoundEffectInstance instance;
    IEnumerator<byte[]>? pieces;

    /// <exception cref="InstancePlayLimitException">The device plays too many already.</exception>
    public Playback(Recording recording, float volume)
    {
        this.recording = recording;
        instance = new(recording.Rate, AudioChannels.Stereo) { Volume = volume };
        pieces = recording.Pieces.GetEnumerator();
        Feed();
        instance.Play();
    }

    public float Volume { set => instance.Volume = value; }

    public bool HasEnded => pieces is null && instance.PendingBufferCount == 0;

    public bool IsGone => instance.IsDisposed;

    /// <summary>Hands over one more piece, if there is room. Called in every frame.</summary>
    public void Feed()
    {
        if (pieces is null || instance.PendingBufferCount >= Ahead)
            return;
        if (!pieces.MoveNext())
        {
            pieces.Dispose();
            pieces = recording.Loops ? recording.Pieces.GetEnumerator() : null;
            if (pieces is null || !pieces.MoveNext())
                return;
        }
        instance.SubmitBuffer(pieces.Current);
    }

    /// <summary>Pieces that the device already has are still played.</summary>
    public void End()
    {
        pieces?.Dispose();
        pieces = null;
    }

    public void Dispose()
    {
        End();
        instance.Dispose();
    }
}
