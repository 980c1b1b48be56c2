namespace Morvesk.Platform;

/// <summary>One sound with its fades.</summary>
sealed class Voice : IDisposable
{
    /// <summary>A loop starts with its last notes still ringing, which would click without a fade-in.</summary>
    const float LoopFadeIn = 0.03f;

    readonly IPlayback playback;
    float strength = 1;
    float change;

    public Voice(ISpeaker speaker, Recording recording, float volume)
    {
        Recording = recording;
        if (recording.Loops)
            (strength, change) = (0, 1 / LoopFadeIn);
        playback = speaker.Play(recording, volume * strength);
    }

    public Recording Recording { get; }

    /// <summary>Started in this frame.</summary>
    public bool IsNew { get; private set; } = true;

    public bool IsLeaving => change < 0;

    public bool HasEnded => playback.HasEnded;

    public void Leave(float seconds)
    {
        if (!IsLeaving)
            change = seconds > 0 ? -1 / seconds : float.NegativeInfinity;
    }

    /// <returns>Whether it can still be heard.</returns>
    public bool Fade(float seconds, float volume)
    {
        // The time of this frame passed before the fade began, so it doesn't count.
        if (IsNew || change == 0 || seconds <= 0)
        {
            IsNew = false;
            return true;
        }
        strength = Math.Clamp(strength + change * seconds, 0, 1);
        if (strength == 1)
            change = 0;
        Follow(volume);
        return strength > 0;
    }

    public void Follow(float volume) => playback.Volume = volume * strength;

    public void Dispose() => playback.Dispose();
}
