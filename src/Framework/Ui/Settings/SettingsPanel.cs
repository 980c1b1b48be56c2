namespace Morvesk;

/// <summary>
/// The player's settings, to be changed by hand: in a window of their own and in the menu of a battle. What can be heard or seen
/// changes at once. The panel's owner saves when the player is done.
/// </summary>
public sealed partial class SettingsPanel : GameComponent
{
    const int MaxVolume = 10;
    const float FadeTime = 0.34f;

    SettingParams settings = new();
    bool initialized;

    /// <summary>Whether the resolution is changing right now. The panel must not be closed meanwhile.</summary>
    public bool IsChangingResolution { get; private set; }

    public void Load()
    {
        settings = LocalStore.GetSetting();
        foreach (var volume in volumes)
            volume.Slider.Value.Value = volume.Setting(settings);
        foreach (var choice in choices)
            choice.Show(settings);
    }

    /// <summary>From now on, moving a slider changes the setting.</summary>
    public void EnableEditing() => initialized = true;

    public void Save() => LocalStore.SetSetting(settings);

    /// <summary>A battle may end behind its menu, and take the panel away before the player is done.</summary>
    protected override void OnDestroy()
    {
        if (initialized)
            Save();
    }

    void Choose(Choice choice, int value)
    {
        SoundManager.PlaySE(SE.Tap);
        if (choice.Setting(settings) == value)
            return;
        choice.Setting(settings) = value;
        choice.Show(settings);
        choice.OnChange?.Invoke();
    }

    void OnUpdateSlider(Volume volume)
    {
        var value = (int)volume.Slider.Value.Value;
        volume.Number.Value = $"{value}";
        if (!initialized)
            return;
        volume.Setting(settings) = value;
        volume.Set((float)value / MaxVolume);
        SoundManager.PlaySE(SE.Tap);
    }

    /// <summary>Sets the volume, and plays a voice as a sample.</summary>
    void SetVoiceVolume(float volume)
    {
        SoundManager.SetVoiceVolume(volume);
        SoundManager.StopVoice();
        SoundManager.PlayOptionCall();
    }

    void SetFrameRate() => Stage.SetFrameRateState(FrameRateState.Normal);

    /// <summary>Saves all settings first: the new resolution is read from the saved ones.</summary>
    async Task ChangeResolution()
    {
        IsChangingResolution = true;
        Save();
        blackScreen.Node.Show();
        await blackScreen.Fade(1, FadeTime);
        await NextFrame;
        Stage.ChangeScreenResolution();
        await NextFrame;
        await blackScreen.Fade(0, FadeTime);
        blackScreen.Node.Hide();
        IsChangingResolution = false;
    }

    /// <summary>Selects one setting in the record.</summary>
    delegate ref int Setting(SettingParams settings);

    sealed record Volume(Setting Setting, Slider Slider, Text Number, Action<float> Set);

    /// <param name="OnChange">Applies the new value at once.</param>
    sealed record Choice(Setting Setting, Toggle On, Toggle Off, Action? OnChange)
    {
        public void Show(SettingParams settings) => (Setting(settings) != 0 ? On : Off).IsOn.Value = true;
    }
}
