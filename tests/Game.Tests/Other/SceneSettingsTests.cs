namespace Morvesk.Tests;

public sealed class SceneSettingsTests : IDisposable
{
    readonly TestStage test = GameStage.Start();

    public void Dispose() => test.Dispose();

    /// <summary>What the next start would find.</summary>
    SettingParams StoredSettings => new LocalStore(Path.Combine(test.Stage.Device.Folder, "store")).GetSetting();

    [Fact]
    public void The_frame_rate_changes_at_once_and_is_stored_at_the_end()
    {
        Open(new());
        test.Tap("Button_FPS_On");
        Assert.Equal((60, 0), (test.Stage.FrameRate, StoredSettings.framerate));
        test.Tap("Button_Close");
        Assert.Equal(1, StoredSettings.framerate);
    }

    [Fact]
    public void Each_choice_has_its_own_setting()
    {
        Open(new() { battle = 0, emotion = 1, simplestage = 0 });
        foreach (var button in (string[])["Button_Battle_On", "Button_Emo_Off", "Button_Stage_On"])
            test.Tap(button);
        test.Back();
        Assert.Equal((1, 0, 1), (StoredSettings.battle, StoredSettings.emotion, StoredSettings.simplestage));
    }

    [Fact]
    public void No_two_choices_change_the_same_setting()
    {
        Open(new());
        var buttons = test.Root.DescendantsAndSelf().Select(node => node.Name).Where(name => name.StartsWith("Button_") && name.EndsWith("_On")).ToArray();
        test.Back();
        var settings = buttons.Select(on => (Button: on, Setting: Assert.Single(ToggleAndGetChanges(on)))).ToArray();
        Assert.All(settings.GroupBy(choice => choice.Setting, choice => choice.Button), same => Assert.Single(same));
    }

    [Fact]
    public void All_settings_have_room_in_their_window_and_in_the_menu_of_a_battle()
    {
        Open(new());
        using var battle = InteractiveBattle.PlayToFirstTurn();
        battle.Test.Tap("Button_Menu");
        battle.Test.WaitFor(SceneName.SceneGameMenu);
        Assert.All([test.Root, battle.Test.Root], root =>
        {
            var panel = root.GetAllInChildren<SettingsPanel>().Single().Node;
            Assert.InRange(panel.Children[0].Size.Y, 1, panel.Size.Y);
        });
    }

    [Fact]
    public void Sliders_stay_where_the_player_has_left_them()
    {
        test.Stage.Instance<SoundManager>().SetBGMVolume(1);
        var volume = test.Stage.Instance<SoundManager>().GetBGMVolume();
        Open(new() { bgm = 3, se = 0, voice = 7 });
        Assert.Equal(["3", "0", "7"], test.Texts.Where(text => int.TryParse(text, out _)).Take(3));
        Assert.Equal(volume, test.Stage.Instance<SoundManager>().GetBGMVolume());
        Assert.Empty(test.Sounds);
    }

    [Fact]
    public void The_knob_of_a_full_slider_can_be_taken_on_both_sides()
    {
        Open(new() { voice = 10 });
        var end = test.Find("VOICE").Bounds;
        test.Send(Input.Press(test.Stage.Window.ToPixels(new(end.Right + 16, end.Center.Y))));
        test.Move(new(-end.Width, 0));
        test.Release();
        test.Back();
        Assert.InRange(StoredSettings.voice, 0, 1);
    }

    [Fact]
    public void What_was_silenced_is_silent_after_the_next_start()
    {
        test.Stage.LocalStore.SetSetting(new() { bgm = 0, se = 0, voice = 0 });
        test.SetScene("SceneTitle");
        var sound = test.Stage.Instance<SoundManager>();
        Assert.Equal((0, 0, 0), (sound.GetBGMVolume(), sound.GetSEVolume(), sound.GetVoiceVolume()));
    }

    [Fact]
    public void Changing_the_voice_volume_plays_a_voice()
    {
        Open(new() { voice = 7 });
        test.Find("VOICE").Get<Slider>()!.Value.Value = 4;
        Assert.Equal(["voice 0", "effect 20000"], test.Sounds);
        test.Back();
        Assert.Equal(4, StoredSettings.voice);
    }

    [Fact]
    public void Nobody_leaves_while_the_resolution_changes()
    {
        Open(new() { resolution = 1 });
        test.Tap("Button_Resolution_On");
        Assert.Equal(["effect 20000"], test.Sounds);
        Assert.DoesNotContain(test.Root.DescendantsAndSelf(), node => node is { Name: "ResolutionMask", ActiveInTree: true });

        test.Tap("Button_Resolution_Off");
        Assert.Equal(0, StoredSettings.resolution);
        test.Back();
        test.RunSeconds(0.5);
        test.Back();
        Assert.Equal(SceneName.SceneSettings, test.Screen?.SceneID);
        test.RunSeconds(0.5);
        Assert.Equal(720, test.Stage.Window.MaxPictureHeight);
        test.Back();
        test.RunFrames(3);
        Assert.Null(test.Screen);
    }

    /// <summary>The settings that are not the same after "on" as after "off".</summary>
    string[] ToggleAndGetChanges(string onButton)
    {
        var stored = new[] { onButton, onButton.Replace("_On", "_Off") }.Select(button =>
        {
            Open(new());
            test.Tap(button);
            test.RunSeconds(1); // the resolution takes its time
            test.Back();
            return StoredSettings;
        }).ToArray();
        return [.. typeof(SettingParams).GetFields().Where(field => !Equals(field.GetValue(stored[0]), field.GetValue(stored[1]))).Select(field => field.Name)];
    }

    void Open(SettingParams settings)
    {
        test.Stage.LocalStore.SetSetting(settings);
        test.AddScene(SceneName.SceneSettings);
    }
}
