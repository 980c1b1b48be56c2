namespace Morvesk;

/// <summary>Plays the animations of a login bonus in sync.</summary>
public sealed class LoginBonusPlayer(Node node) : Component(node)
{
    public required AEPlayer wiggle { get; init; }
    public required AEPlayer main { get; init; }
    public required AEPlayer balloontoday { get; init; }
    public required AEPlayer balloontomorrow { get; init; }
    public required AEPlayer[] todaybonus { get; init; }
    public required AEPlayer nextbonus { get; init; }
    public required AEPlayer changesheets { get; init; }
    public AEPlayer? stamp { get; set; }

    /// <summary>Call it once, after all layers are filled.</summary>
    public void Initialize()
    {
        foreach (var player in (AEPlayer?[])[wiggle, main, balloontoday, balloontomorrow, .. todaybonus, nextbonus, changesheets, stamp])
            player?.Initialize();
    }

    /// <summary>Shows the sheet, the seal and today's gift.</summary>
    public void Play()
    {
        ShowBalloon(balloontoday, delay: 1);
        stamp?.Play();
        foreach (var player in (AEPlayer[])[wiggle, main, changesheets])
            PlayUntil(player, LoginBonusClips.TodayEndTime);
        foreach (var player in (AEPlayer[])[.. todaybonus, nextbonus])
            player.LoopPlay();
    }

    /// <param name="change">Whether a new sheet begins tomorrow.</param>
    public void PlayTomorrow(bool change)
    {
        balloontoday.Node.Hide();
        ShowBalloon(balloontomorrow, delay: 1.3333334f);
        foreach (var player in (AEPlayer[])[wiggle, main])
            PlayUntil(player, LoginBonusClips.TomorrowEndTime);
        if (change)
            PlayUntil(changesheets, LoginBonusClips.TomorrowEndTime);
    }

    static void ShowBalloon(AEPlayer balloon, float delay)
    {
        balloon.SetLoop(2, 4);
        balloon.SetDelayTime(delay);
        balloon.Play();
    }

    /// <summary>Starts or resumes, and pauses at the given time.</summary>
    static void PlayUntil(AEPlayer player, float time)
    {
        player.SetPause(time);
        player.Play();
    }
}
