namespace Morvesk;

/// <summary>The music tracks by their numbers in the sound table: <c>SoundManager.PlayBGM(BGM.Menus)</c>.</summary>
public static class BGM
{
    public const int
        Menus = 10000, // also on the title screen
        Cards = 11000,
        Shop = 11001;

    // The leaders' themes.
    public const int
        XiangYu = 12000,
        LiuBang = 12001,
        ZhugeLiang = 12002,
        CaoCao = 12003,
        YuJi = 12004,
        WangJian = 12005,
        SimaYi = 12007;

    public const int
        FirstBattles = 12006,
        QuietScene = 12010,
        TenseScene = 12011,
        Defeat = 12012,
        Victory = 12013;
}
