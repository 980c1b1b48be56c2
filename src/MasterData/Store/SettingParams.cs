namespace Morvesk;

/// <summary>The player's settings.</summary>
public sealed class SettingParams
{
    public int automessage; // not 0: adventure lines advance automatically
    public int battle; // not 0: close-up scenes in battle
    public int emotion = 1; // not 0: emotes are shown
    public int simplestage; // not 0: plain battlefield
    public int push;
    public int bgm = 10; // volumes in tenths
    public int se = 10;
    public int voice = 10;
    public int msg_speed = 1;
    public int pack_auto; // not 0: card packs open automatically
    public int framerate; // not 0: 60 frames a second, else 30
    public int resolution = 1; // 0 = low
    public int last_leader = 1;
    public int android_signin;
}
