namespace Morvesk;

/// <summary>Plays the animations of a login bonus in time with each other.</summary>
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

    /// <summary>Once, when everything stands on its layers.</summary>
    public void Initialize()
    {
        foreach (var player in (AEPlayer?[])[wiggle, main, balloontoday, balloontomorrow, .. todaybonus, nextbonus, changesheets, stamp])
            player?.Initialize();
    }

    /// <summary>Today: the sheet, the seal, the gift.</summary>
    public void Play()
    {
        Speak(balloontoday, delay: 1);
        stamp?.Play();
        foreach (var player in (AEPlayer[])[wiggle, main, changesheets])
            PlayTo(player, LoginBonusClips.Today);
        foreach (var player in (AEPlayer[])[.. todaybonus, nextbonus])
            player.LoopPlay();
    }

    /// <param name="change">Whether tomorrow begins a new sheet.</param>
    public void PlayTomorrow(bool change)
    {
        balloontoday.Node.Hide();
        Speak(balloontomorrow, delay: 1.3333334f);
        foreach (var player in (AEPlayer[])[wiggle, main])
            PlayTo(player, LoginBonusClips.Tomorrow);
        if (change)
            PlayTo(changesheets, LoginBonusClips.Tomorrow);
    }

    static void Speak(AEPlayer balloon, float delay)
    {
        balloon.SetLoop(2, 4);
        balloon.SetDelayTime(delay);
        balloon.Play();
    }

    /// <summary>Begins, or goes on where it has paused.</summary>
    static void PlayTo(AEPlayer player, float time)
    {
        player.SetPause(time);
        player.Play();
    }
}
