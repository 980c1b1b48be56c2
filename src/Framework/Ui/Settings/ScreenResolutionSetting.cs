namespace Morvesk;

/// <summary>The resolution in which the game draws. It is stretched over the window, which stays as it is.</summary>
public static class ScreenResolutionSetting
{
    /// <summary>Applies the player's setting. H_1136 gives 720 lines: 1136, as many as a new window has, would save no machine any work.</summary>
    public static void ChangeScreenResolution(this Stage stage) =>
        stage.ChangeScreenResolution(stage.LocalStore.GetResolution() == (int)ScreenHeightType.H_1136 ? ScreenHeightType.H_760 : ScreenHeightType.Default);

    public static void ChangeScreenResolution(this Stage stage, ScreenHeightType type) => stage.Window.MaxPictureHeight = type switch
    {
        ScreenHeightType.Default => 0,
        ScreenHeightType.H_1136 => 1136,
        ScreenHeightType.H_1080 => 1080,
        ScreenHeightType.H_760 => 720,
        ScreenHeightType.H_480 => 480,
        _ => stage.Window.MaxPictureHeight,
    };
}
