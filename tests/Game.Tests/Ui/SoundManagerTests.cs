namespace Morvesk.Tests;

public sealed class SoundManagerTests : IDisposable
{
    readonly TestStage test = GameStage.Start(allowErrors: true);

    SoundManager Sound => test.Stage.Instance<SoundManager>();

    public void Dispose() => test.Dispose();

    [Fact]
    public void The_latest_music_wins_and_goes_on()
    {
        Sound.PlayBGM(BGM.Menus);
        Sound.PlayBGM(BGM.Cards);
        WaitForAssets();
        Sound.PlayBGM(BGM.Cards);
        Sound.PlayLeaderBGM(100981);
        WaitForAssets();
        Assert.Equal(["music 11000", "music 12001"], test.Sounds);

        Sound.StopBGM();
        Sound.PlayBGM(BGM.Menus);
        Sound.StopBGM();
        WaitForAssets();
        Assert.Equal("music stops", test.Sounds.Last());
    }

    [Fact]
    public void Music_goes_on_when_another_was_asked_for_but_is_not_here_yet()
    {
        using var test = GameStage.Start(data => data.sd_Bgm = [new() { ID = 1, cuesheet = "near" }, new() { ID = 2, cuesheet = "far" }]);
        var sound = test.Stage.Instance<SoundManager>();
        sound.PlayBGM(1);
        test.RunUntil(() => test.Sounds.Any());
        sound.PlayBGM(2);
        sound.PlayBGM(1);
        test.RunSeconds(1);
        test.RunUntil(() => !test.Stage.Assets.IsLoading);
        test.RunFrames(2);
        Assert.Single(test.Sounds);
    }

    [Fact]
    public void Music_after_the_title_call_does_not_replace_that_of_the_next_screen()
    {
        Sound.PlayTitleCall();
        Sound.PlayBGM(BGM.Cards);
        WaitForAssets();
        Assert.DoesNotContain("music 10000", test.Sounds);
    }

    [Fact]
    public void Unknown_sounds_are_named_in_the_log_but_0_is_silence()
    {
        Sound.PlaySE(0);
        Sound.PlaySE(99999);
        Assert.Equal(["**none sound data id:99999"], test.Journal.Select(entry => entry.Error?.Message).OfType<string>());
        Assert.Empty(test.Sounds);
    }

    [Theory]
    [InlineData(150, "before_cues ID7_Voice150")]
    [InlineData(305, "7_title_cues ID7_Voice305")]
    public void A_cards_voice_comes_from_the_sheet_for_the_situation(int line, string expected)
    {
        using var test = GameStage.Start(data =>
        {
            data.sd_Card = [new() { ID = 1, voice = 3 }, new() { ID = 2 }];
            data.sd_Voice = [new() { ID = 3, before_cue = "before", title_cue = "7_title" }];
        });
        var sound = test.Stage.Instance<SoundManager>();
        // The first line is cut off before its sheet has come.
        sound.PlayVoice(1, 120);
        sound.StopVoice();
        sound.PlayVoice(2, line);
        sound.PlayVoice(1, line);
        test.RunUntil(() => test.Journal.Any(entry => entry.Text == $"voice {expected}"));
        Assert.Single(test.Journal, entry => entry.Kind == "sound");
    }

    [Fact]
    public void A_sequence_plays_one_effect_a_frame_and_stops_where_it_is_told()
    {
        _ = new AudioSequencer(
            test.Root, new(CutSceneSoundID.DRAW_SE, 0.5f), new(CutSceneSoundID.TAP_SE, 0), new(CutSceneSoundID.ACCEPT_SE, 0),
            new(CutSceneSoundID.WIN_SE, 0.6f, one_shot: false), new(CutSceneSoundID.LOSE_SE, 0.7f));
        test.RunFrames();
        Assert.Equal(["effect 20000"], test.Sounds);
        test.RunFrames();
        Assert.Equal(["effect 20000", "effect 20001"], test.Sounds);
        test.RunSeconds(1);
        Assert.Equal("effect 20007", test.Sounds.Last());
    }

    void WaitForAssets() => test.RunUntil(() =>
    {
        test.RunFrames(2);
        return !test.Stage.Assets.IsLoading;
    });
}
