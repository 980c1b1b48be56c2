namespace Morvesk.Platform;

/// <summary>One sound with its fades.</summary>
sealed class Voice : IDisposable
{
    /// <summary>A loop starts with its last notes still ringing, which would click without a fade-in.</summary>
    const float LoopFadeIn = 0.03f;

    readonly IPlayback playback;
    float strength = 1;
    float change;

    public Voice(ISpeaker speaker, AudioClip clip, float volume)
    {
        Clip = clip;
        if (clip.Loops)
            (strength, change) = (0, 1 / LoopFadeIn);
        playback = speaker.Play(clip, volume * strength);
    }

    public AudioClip Clip { get; }

    /// <summary>Started in this frame.</summary>
    public bool HasJustStarted { get; private set; } = true;

    public bool IsFadingOut => change < 0;

    public bool HasEnded => playback.HasEnded;

    public void FadeOut(float seconds)
    {
        if (!IsFadingOut)
            change = seconds > 0 ? -1 / seconds : float.NegativeInfinity;
    }

    /// <returns>Whether it can still be heard.</returns>
    public bool UpdateFade(float seconds, float volume)
    {
        // The time of this frame passed before the fade began, so it doesn't count.
        if (HasJustStarted || change == 0 || seconds <= 0)
        {
            HasJustStarted = false;
            return true;
        }
        strength = Math.Clamp(strength + change * seconds, 0, 1);
        if (strength == 1)
            change = 0;
        SetVolume(volume);
        return strength > 0;
    }

    public void SetVolume(float volume) => playback.Volume = volume * strength;

    public void Dispose() => playback.Dispose();
}
