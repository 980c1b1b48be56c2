using System.Globalization;

namespace Morvesk;

/// <summary>Plays the game's keyframe animations, pauses them anywhere, and can lower the frame rate.</summary>
sealed partial class DebugAEPlayer : SceneBase
{
    const int DefaultFps = 30;

    int chosen;
    bool isPlaying;

    AEPlayer Chosen => players[chosen];

    protected override async Task BeforeInitializeScreen()
    {
        await LoadPartsAsync();
        SceneManager.SetParts(SceneManager.PARTSTYPE.NO_MENU, SceneID);
        PartsTitle?.SetTitle("AE PLAYER");
        fpsSlider.Value.Value = DefaultFps;
        Choose(0);
    }

    protected override void OnUpdate()
    {
        if (isPlaying)
            ShowTime(Chosen.GetRunnningTime());
    }

    public override bool AcceptTap(Node element)
    {
        Stage.Log.Write("debug", element.Name);
        return true;
    }

    public override Task OnBack()
    {
        Stage.SetFrameRateState(FrameRateState.Normal);
        SceneManager.SetScene(SceneName.SceneHome);
        return Task.CompletedTask;
    }

    /// <summary>Resumes or pauses.</summary>
    void Play()
    {
        if (isPlaying)
        {
            Chosen.Pause();
            return;
        }
        if (Chosen.GetRunnningTime() > Chosen.GetPlayTime())
            Chosen.Reset();
        SetPlaying(true);
        Chosen.Play(OnComplete, OnPause);
    }

    void Stop()
    {
        Chosen.Stop();
        OnComplete();
        ShowTime(0);
    }

    void OnComplete() => SetPlaying(false);

    void OnPause() => SetPlaying(false);

    void OnUpdateSlider(float time)
    {
        if (isPlaying)
            return;
        Chosen.SetTime(time);
        timeText.Value = FormatTime(time);
    }

    void Choose(int clip)
    {
        Chosen.Stop();
        chosen = clip;
        foreach (var player in players)
            player.Node.Active = player == Chosen;
        slider.Max = Chosen.GetPlayTime();
        Stop();
    }

    void OnUpdateFPSSlider(float frames)
    {
        Stage.FrameRate = (int)frames;
        fpsText.Value = $"FPS {(int)frames:00}";
    }

    void SetPlaying(bool plays)
    {
        isPlaying = plays;
        (playButton.Node.Active, pauseButton.Node.Active) = (!plays, plays);
    }

    void ShowTime(float time)
    {
        slider.Value.Value = time;
        timeText.Value = FormatTime(time);
    }

    /// <summary>3.5 seconds are "03:50".</summary>
    internal static string FormatTime(float time) => time.ToString("00.00", CultureInfo.InvariantCulture).Replace('.', ':');
}
