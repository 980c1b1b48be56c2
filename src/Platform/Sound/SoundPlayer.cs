namespace Morvesk.Platform;

/// <summary>
/// Plays the sounds of one kind: music one at a time, others also together. Every request is written to the stage's log
/// under "sound".
/// </summary>
public sealed class SoundPlayer : IDisposable
{
    /// <summary>More sounds of one kind at once would only be noise.</summary>
    const int MaxVoices = 16;

    readonly Stage stage;
    readonly string kind;
    readonly List<Voice> voices = [];
    int round;
    int pending;

    internal SoundPlayer(Stage stage, string kind) => (this.stage, this.kind) = (stage, kind);

    /// <summary>From 0 to 1.</summary>
    public float Volume
    {
        get;
        set
        {
            field = Math.Clamp(value, 0, 1);
            foreach (var voice in voices)
                voice.SetVolume(OutputVolume);
        }
    } = 1;

    /// <summary>The volume at which everything is as loud as it was recorded. Higher values make nothing louder.</summary>
    public float ReferenceVolume { get; set; } = 1;

    /// <summary>Whether all requested sounds have ended.</summary>
    public bool HasEnded => pending == 0 && voices.TrueForAll(static voice => voice.IsFadingOut || voice.HasEnded);

    /// <summary>Whether a new sound replaces the previous one. The latest request wins, however long each takes to load.</summary>
    internal bool ReplacesPrevious { get; init; }

    internal float FadeOutSeconds { get; init; }

    /// <summary>The volume that the speaker gets.</summary>
    float OutputVolume => Math.Min(1, Volume / ReferenceVolume);

    public void Play(string sheet, Cue cue)
    {
        stage.Log.Write("sound", $"{kind} {sheet} {cue}");
        if (ReplacesPrevious)
            CancelLoading();
        var requestRound = round;
        pending++;
        stage.Sounds.Load(sheet, cue, clip =>
        {
            if (requestRound != round)
                return;
            pending--;
            if (ReplacesPrevious)
                FadeOutVoices();
            if (clip is not null)
                Start(clip);
        });
    }

    public void Stop()
    {
        if (!HasEnded)
            stage.Log.Write("sound", $"{kind} stops");
        CancelLoading();
        FadeOutVoices();
    }

    public void Dispose()
    {
        CancelLoading();
        foreach (var voice in voices)
            voice.Dispose();
        voices.Clear();
    }

    internal void Update()
    {
        for (var i = voices.Count - 1; i >= 0; i--)
        {
            var voice = voices[i];
            if (voice.UpdateFade(stage.Clock.RealDelta, OutputVolume) && !voice.HasEnded)
                continue;
            voice.Dispose();
            voices.RemoveAt(i);
        }
    }

    /// <summary>Cancels the sounds that are still being loaded.</summary>
    void CancelLoading()
    {
        round++;
        pending = 0;
    }

    void FadeOutVoices()
    {
        foreach (var voice in voices)
            voice.FadeOut(FadeOutSeconds);
    }

    void Start(AudioClip clip)
    {
        // The same sound twice in one frame would only be twice as loud.
        if (voices.Exists(voice => voice is { HasJustStarted: true, IsFadingOut: false } && voice.Clip == clip))
            return;
        if (voices.Count == MaxVoices)
        {
            voices[0].Dispose();
            voices.RemoveAt(0);
        }
        voices.Add(new(stage.GetOrAdd<ISpeaker>(static stage => new SilentSpeaker(stage)), clip, OutputVolume));
    }
}
