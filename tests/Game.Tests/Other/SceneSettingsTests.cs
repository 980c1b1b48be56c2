namespace Morvesk.Tests;

public sealed class SceneSettingsTests : IDisposable
{
    readonly TestStage test = GameStage.Start();

    public void Dispose() => test.Dispose();

    /// <summary>What the next start would find.</summary>
    SettingParams Stored => new LocalStore(Path.Combine(test.Stage.Device.Folder, "store")).GetSetting();

    [Fact]
    public void The_frame_rate_changes_at_once_and_is_stored_at_the_end()
    {
        Open(new());
        test.Tap("Button_FPS_On");
        Assert.Equal((60, 0), (test.Stage.FrameRate, Stored.framerate));
        test.Tap("Button_Close");
        Assert.Equal(1, Stored.framerate);
    }

    [Fact]
    public void Each_choice_has_its_own_setting()
    {
        Open(new() { battle = 0, emotion = 1, simplestage = 0, push = 1 });
        foreach (var button in (string[])["Button_Battle_On", "Button_Emo_Off", "Button_Stage_On", "Button_Push_Off"])
            test.Tap(button);
        test.Back();
        Assert.Equal((1, 0, 1, 0), (Stored.battle, Stored.emotion, Stored.simplestage, Stored.push));
    }

    [Fact]
    public void Sliders_stand_where_the_player_has_left_them()
    {
        test.Stage.Instance<SoundManager>().SetBGMVolume(1);
        var loudness = test.Stage.Instance<SoundManager>().GetBGMVolume();
        Open(new() { bgm = 3, se = 0, voice = 7 });
        Assert.Equal(["3", "0", "7"], test.Texts.Where(text => int.TryParse(text, out _)).Take(3));
        Assert.Equal(loudness, test.Stage.Instance<SoundManager>().GetBGMVolume());
        Assert.Empty(test.Sounds);
    }

    [Fact]
    public void Who_sets_the_voices_hears_one()
    {
        Open(new() { voice = 7 });
        test.Find("VOICE").Get<Slider>()!.Value.Value = 4;
        Assert.Equal(["voice 0", "effect 20000"], test.Sounds);
        test.Back();
        Assert.Equal(4, Stored.voice);
    }

    [Fact]
    public void Nobody_leaves_while_the_resolution_changes()
    {
        Open(new() { resolution = 1 });
        test.Tap("Button_Resolution_On");
        Assert.Equal(["effect 20000"], test.Sounds);
        Assert.DoesNotContain(test.Root.AndBelow(), node => node is { Name: "ResolutionMask", ActiveInTree: true });

        test.Tap("Button_Resolution_Off");
        Assert.Equal(0, Stored.resolution);
        test.Back();
        test.Seconds(0.5);
        test.Back();
        Assert.Equal(SceneName.SceneSettings, test.Screen?.SceneID);
        test.Seconds(0.5);
        Assert.Equal(1136, test.Stage.Window.PictureHeight);
        test.Back();
        test.Frames(3);
        Assert.Null(test.Screen);
    }

    void Open(SettingParams settings)
    {
        test.Stage.LocalStore.SetSetting(settings);
        test.AddScene(SceneName.SceneSettings);
    }
}
