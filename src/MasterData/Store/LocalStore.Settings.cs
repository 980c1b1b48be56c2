using System.Text.Json;

namespace Morvesk;

public sealed partial class LocalStore
{
    SettingParams? currentsettings;

    SettingParams Settings => currentsettings ?? GetSetting();

    /// <summary>Reloads the settings, or the defaults if none are stored yet.</summary>
    public SettingParams GetSetting() => currentsettings = ReadOrDefault("SETTINGS", new SettingParams { push = IsPushRegistered ? 1 : 0 });

    public void SetSetting(SettingParams settings)
    {
        currentsettings = settings;
        Set("SETTINGS", Json.Write(settings));
    }

    /// <summary>Volumes from 0 to 1.</summary>
    public float GetBGM() => Settings.bgm / 10f;

    public float GetSE() => Settings.se / 10f;
    public float GetVoice() => Settings.voice / 10f;

    public bool GetAutoMessage() => Settings.automessage != 0;
    public bool GetBattleScene() => Settings.battle != 0;
    public bool GetEmotion() => Settings.emotion != 0;
    public bool GetSimpleStage() => Settings.simplestage != 0;
    public bool GetPackAutoPerform() => Settings.pack_auto != 0;
    public bool GetAndroidSignin() => Settings.android_signin != 0;

    public int GetMessageSpeed() => Settings.msg_speed;
    public int GetLastLeader() => Settings.last_leader;

    /// <summary>Frames per second.</summary>
    public int GetFPS() => Settings.framerate != 0 ? 60 : 30;

    /// <summary>1 = high, 2 = low.</summary>
    public int GetResolution() => Settings.resolution == 0 ? 2 : 1;

    /// <summary>The record stored under a key, or the given one if it is missing or unreadable.</summary>
    T ReadOrDefault<T>(string key, T defaultValue) where T : class, new()
    {
        try
        {
            return Get(key) is { Length: > 0 } text ? Json.Read<T>(text) : defaultValue;
        }
        catch (JsonException)
        {
            return defaultValue;
        }
    }
}
