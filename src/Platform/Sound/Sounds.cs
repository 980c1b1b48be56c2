namespace Morvesk.Platform;

/// <summary>All sound of a stage. A sheet or cue that doesn't exist is silent, and so is a machine without sound.</summary>
public sealed class Sounds : IDisposable
{
    /// <summary>Shorter sounds stay in memory, since they come often and must come at once.</summary>
    const double LongestKept = 5;

    readonly Stage stage;
    readonly Dictionary<string, ICueSheet> sheets = [];
    readonly Dictionary<(ICueSheet, Cue), Recording> kept = [];

    /// <summary>Callbacks that wait for a sound being loaded.</summary>
    readonly Dictionary<(ICueSheet, Cue), Action<Recording?>> awaited = [];

    readonly SoundPlayer[] players;

    internal Sounds(Stage stage)
    {
        this.stage = stage;
        Music = new(stage, "music") { PlaysOne = true, FadeOut = 0.5f };
        Effects = new(stage, "effect");
        Voices = new(stage, "voice");
        CutScenes = new(stage, "cut-scene");
        players = [Music, Effects, Voices, CutScenes];
        stage.During(Phase.LateUpdate, () =>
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
    public bool IsLoading => awaited.Count > 0;

    public void Add(string name, ICueSheet sheet) => sheets[name] = sheet;

    public bool Has(string name) => sheets.ContainsKey(name);

    public void Dispose()
    {
        foreach (var player in players)
            player.Dispose();
    }

    /// <summary>Passes a recording on: at once if it is in memory, otherwise when it is loaded.</summary>
    internal void Find(string name, Cue cue, Action<Recording?> found)
    {
        if (!sheets.TryGetValue(name, out var sheet))
        {
            found(null);
            return;
        }
        if (kept.TryGetValue((sheet, cue), out var known))
        {
            found(known);
            return;
        }

        awaited.TryGetValue((sheet, cue), out var others);
        awaited[(sheet, cue)] = others + found;
        if (others is not null)
            return;
        Task.Run(() =>
        {
            Recording? recording = null;
            Exception? error = null;
            try
            {
                recording = sheet.Find(cue);
            }
            catch (Exception caught)
            {
                error = caught;
            }
            stage.Deliver(() => Receive(recording, error));
        });

        void Receive(Recording? recording, Exception? error)
        {
            awaited.Remove((sheet, cue), out var all);
            if (error is not null)
                stage.Log.Error($"loading the sound {name} {cue}", error);
            if (recording?.Seconds < LongestKept && sheets.GetValueOrDefault(name) == sheet)
                kept[(sheet, cue)] = recording;
            all?.Invoke(recording);
        }
    }
}

public static class SoundsOfStage
{
    extension(Stage stage)
    {
        public Sounds Sounds => stage.One(static stage => new Sounds(stage));
    }
}
