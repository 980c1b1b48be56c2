namespace Morvesk;

public enum AEState { Delay, Play, Pause, Finish }

/// <summary>
/// Plays a keyframe animation. It makes a node for each layer, on which pictures, texts and other players are put:
/// <code>
/// var banner = new AEPlayer(page.Box(0, 0, "Banner"), settings);
/// banner.GetLayer("ribbon").Picture("ribbon-red", 560, 110);
/// banner.Initialize();
/// banner.Play();
/// await Until(() => !banner.CheckPlay());
/// </code>
/// </summary>
public sealed class AEPlayer : Component
{
    public const float AE_FPS = 30;

    readonly AEParts[] parts;

    /// <summary>Indices of the events that have already happened in this play.</summary>
    readonly List<int> playedEvents = [];

    float delayTime;
    float runningTime;
    float loopStart;
    float loopEnd;
    float pauseTime;
    Action? OnComplete;
    Action? OnPause;

    /// <param name="settings">Null for a missing animation, which is over at once.</param>
    public AEPlayer(Node node, AESettings? settings) : base(node)
    {
        this.settings = settings ?? new();
        node.Size = new(this.settings.width, this.settings.height);
        parts = [.. this.settings.layerdetail.Select(detail => new AEParts(new Node(detail.layername, node), detail))];
    }

    internal AESettings settings { get; }

    public AEState state { get; private set; }

    /// <summary>The node for the content of a layer.</summary>
    public Node GetLayer(string layername) => FindPart(layername)?.Node ?? throw new ArgumentException($"{this} has no layer {layername}.");

    /// <summary>Call it once, when everything is on its layers.</summary>
    public void Initialize()
    {
        foreach (var part in parts)
            part.Initialize();
    }

    /// <summary>Jumps back to the start time whenever the end time is reached. A start of 0 turns this off.</summary>
    public void SetLoop(float timeS, float timeE)
    {
        (loopStart, loopEnd) = (timeS, timeE);
        foreach (var part in parts)
            part.player?.SetLoop(timeS, timeE);
    }

    /// <summary>Pauses at this time, until it is played again with a later one. 0 means never.</summary>
    public void SetPause(float timeP) => pauseTime = timeP;

    public void SetDelayTime(float dtime) => delayTime = dtime;

    /// <summary>Jumps to a time and shows it.</summary>
    public void SetTime(float stime)
    {
        runningTime = stime;
        var time = stime - delayTime;
        if (time < 0)
            return;
        Pose(time);
        foreach (var part in parts)
            part.player?.SetTime(time);
    }

    /// <summary>Rewinds, so that the next play starts at the beginning.</summary>
    public void Reset()
    {
        runningTime = 0;
        foreach (var part in parts)
            part.player?.Reset();
    }

    /// <summary>Plays on from the current time. After the end, <see cref="Reset"/> must come first.</summary>
    public void Play(Action? onComplete = null, Action? onPause = null)
    {
        (OnComplete, OnPause, state) = (onComplete, onPause, AEState.Play);
        playedEvents.Clear();
        foreach (var part in parts)
            part.player?.Play();
    }

    /// <summary>Shows the animation, plays it from its beginning and hides it again.</summary>
    public async Task PlayAndHide()
    {
        Node.Show();
        Reset();
        Play();
        await Until(() => !CheckPlay());
        Node.Hide();
    }

    /// <summary>Plays again and again.</summary>
    public void LoopPlay() => Play(() =>
    {
        SetTime(0);
        LoopPlay();
    });

    public void Pause()
    {
        state = AEState.Pause;
        foreach (var part in parts)
            part.player?.Pause();
        OnPause?.Invoke();
    }

    /// <summary>Ends the animation and leaves it as it looks now.</summary>
    public void Finish()
    {
        state = AEState.Finish;
        foreach (var part in parts)
            part.player?.Finish();
        OnComplete?.Invoke();
    }

    /// <summary>Ends the animation and returns it to its beginning.</summary>
    public void Stop()
    {
        (state, runningTime) = (AEState.Finish, 0);
        foreach (var part in parts)
            part.player?.Stop();
        UpdateEvent(0);
        Pose(0);
        OnComplete?.Invoke();
    }

    /// <summary>Includes the delay at the start.</summary>
    public float GetRunnningTime() => runningTime;

    public float GetPlayTime() => settings.playtime;

    public bool CheckPlay() => state == AEState.Play;

    protected override void OnUpdate()
    {
        if (state != AEState.Play)
            return;
        runningTime += Stage.Clock.Delta;
        if (loopStart != 0 && loopEnd != 0 && runningTime >= loopEnd)
            (delayTime, runningTime) = (0, loopStart);

        var time = runningTime - delayTime;
        if (time < 0)
            return;
        UpdateEvent(time);
        Pose(time);
        if (pauseTime != 0 && time > pauseTime)
            Pause();
        if (time > settings.playtime)
            Finish();
    }

    void UpdateEvent(float time)
    {
        for (var i = 0; i < settings.layerevent.Count; i++)
        {
            var layerEvent = settings.layerevent[i];
            if (layerEvent.starttime > time || playedEvents.Contains(i))
                continue;
            playedEvents.Add(i);
            if (layerEvent is { eventname: "wiggle", eventparams: [_, var pixel, ..] })
                FindPart(layerEvent.layername)?.UpdateWiggle(pixel);
        }
    }

    void Pose(float time)
    {
        foreach (var part in parts)
            part.AEUpdate(time);
    }

    AEParts? FindPart(string layername) => Array.Find(parts, part => part.GetLayerName() == layername);
}
