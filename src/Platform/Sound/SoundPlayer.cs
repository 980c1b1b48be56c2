namespace Morvesk.Platform;

/// <summary>
/// Plays the sounds of one kind: music one at a time, others also together. Every request is written to the stage's log
/// under "sound".
/// </summary>
public sealed class SoundPlayer : IDisposable
{
    /// <summary>More sounds of one kind at once would only be noise.</summary>
    const int Most = 16;

    readonly Stage stage;
    readonly string kind;
    readonly List<Voice> voices = [];
    int round;
    int coming;

    internal SoundPlayer(Stage stage, string kind) => (this.stage, this.kind) = (stage, kind);

    /// <summary>From 0 to 1.</summary>
    public float Volume
    {
        get;
        set
        {
            field = Math.Clamp(value, 0, 1);
            foreach (var voice in voices)
                voice.Follow(Strength);
        }
    } = 1;

    /// <summary>The volume at which everything is as loud as it was recorded. Higher values make nothing louder.</summary>
    public float Full { get; set; } = 1;

    /// <summary>Whether all requested sounds have ended.</summary>
    public bool HasEnded => coming == 0 && voices.TrueForAll(static voice => voice.IsLeaving || voice.HasEnded);

    /// <summary>Whether a new sound replaces the previous one. The latest request wins, however long each takes to load.</summary>
    internal bool PlaysOne { get; init; }

    /// <summary>Seconds.</summary>
    internal float FadeOut { get; init; }

    /// <summary>The volume that the speaker gets.</summary>
    float Strength => Math.Min(1, Volume / Full);

    public void Play(string sheet, Cue cue)
    {
        stage.Log.Write("sound", $"{kind} {sheet} {cue}");
        if (PlaysOne)
            Forget();
        var asked = round;
        coming++;
        stage.Sounds.Find(sheet, cue, recording =>
        {
            if (asked != round)
                return;
            coming--;
            if (PlaysOne)
                Leave();
            if (recording is not null)
                Start(recording);
        });
    }

    public void Stop()
    {
        if (!HasEnded)
            stage.Log.Write("sound", $"{kind} stops");
        Forget();
        Leave();
    }

    public void Dispose()
    {
        Forget();
        foreach (var voice in voices)
            voice.Dispose();
        voices.Clear();
    }

    internal void Update()
    {
        for (var i = voices.Count - 1; i >= 0; i--)
        {
            var voice = voices[i];
            if (voice.Fade(stage.Clock.RealDelta, Strength) && !voice.HasEnded)
                continue;
            voice.Dispose();
            voices.RemoveAt(i);
        }
    }

    /// <summary>Cancels the sounds that are still being loaded.</summary>
    void Forget()
    {
        round++;
        coming = 0;
    }

    void Leave()
    {
        foreach (var voice in voices)
            voice.Leave(FadeOut);
    }

    void Start(Recording recording)
    {
        // The same sound twice in one frame would only be twice as loud.
        if (voices.Exists(voice => voice is { IsNew: true, IsLeaving: false } && voice.Recording == recording))
            return;
        if (voices.Count == Most)
        {
            voices[0].Dispose();
            voices.RemoveAt(0);
        }
        voices.Add(new(stage.One<ISpeaker>(static stage => new Silence(stage)), recording, Strength));
    }
}
