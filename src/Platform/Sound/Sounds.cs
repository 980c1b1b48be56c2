namespace Morvesk.Platform;

/// <summary>All sound of a stage. A sheet or cue that doesn't exist is silent, and so is a machine without sound.</summary>
public sealed class Sounds : IDisposable
{
    /// <summary>Shorter sounds stay in memory, since they come often and must come at once.</summary>
    const double MaxCachedSeconds = 5;

    readonly Stage stage;
    readonly Dictionary<string, ICueSheet> sheets = [];
    readonly Dictionary<(ICueSheet, Cue), AudioClip> cache = [];

    /// <summary>Callbacks that wait for a sound being loaded.</summary>
    readonly Dictionary<(ICueSheet, Cue), Action<AudioClip?>> callbacks = [];

    readonly SoundPlayer[] players;

    internal Sounds(Stage stage)
    {
        this.stage = stage;
        Music = new(stage, "music") { ReplacesPrevious = true, FadeOutSeconds = 0.5f };
        Effects = new(stage, "effect");
        Voices = new(stage, "voice");
        CutScenes = new(stage, "cut-scene");
        players = [Music, Effects, Voices, CutScenes];
        stage.RunEachFrame(FramePhase.LateUpdate, () =>
        {
            foreach (var player in players)
                player.Update();
        });
    }

    public SoundPlayer Music { get; }

    public SoundPlayer Effects { get; }

    public SoundPlayer Voices { get; }

    public SoundPlayer CutScenes { get; }

    /// <summary>Whether any sound is still being read from its sheet.</summary>
    public bool IsLoadingClips => callbacks.Count > 0;

    public void Add(string name, ICueSheet sheet) => sheets[name] = sheet;

    public bool HasSheet(string name) => sheets.ContainsKey(name);

    public void Dispose()
    {
        foreach (var player in players)
            player.Dispose();
    }

    /// <summary>Passes a clip on: at once if it is in memory, otherwise when it is loaded.</summary>
    internal void Load(string name, Cue cue, Action<AudioClip?> onLoaded)
    {
        if (!sheets.TryGetValue(name, out var sheet))
        {
            onLoaded(null);
            return;
        }
        if (cache.TryGetValue((sheet, cue), out var cached))
        {
            onLoaded(cached);
            return;
        }

        callbacks.TryGetValue((sheet, cue), out var others);
        callbacks[(sheet, cue)] = others + onLoaded;
        if (others is not null)
            return;
        Task.Run(() =>
        {
            AudioClip? clip = null;
            Exception? error = null;
            try
            {
                clip = sheet.Find(cue);
            }
            catch (Exception caught)
            {
                error = caught;
            }
            stage.Dispatch(() => Receive(clip, error));
        });

        void Receive(AudioClip? clip, Exception? error)
        {
            callbacks.Remove((sheet, cue), out var all);
            if (error is not null)
                stage.Log.Error($"loading the sound {name} {cue}", error);
            if (clip?.Seconds < MaxCachedSeconds && sheets.GetValueOrDefault(name) == sheet)
                cache[(sheet, cue)] = clip;
            all?.Invoke(clip);
        }
    }
}

public static class SoundsStageExtensions
{
    extension(Stage stage)
    {
        public Sounds Sounds => stage.GetOrAdd(static stage => new Sounds(stage));
    }
}
