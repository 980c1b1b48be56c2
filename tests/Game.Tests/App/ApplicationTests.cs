using System.Numerics;

namespace Morvesk.Tests;

public sealed class ApplicationTests
{
    [Theory]
    [InlineData(ScreenHeightType.Default, 1080, 1920)]
    [InlineData(ScreenHeightType.H_1136, 639, 1136)]
    [InlineData(ScreenHeightType.H_760, 405, 720)]
    public void The_resolution_changes_the_picture_and_not_the_window(ScreenHeightType type, int width, int height)
    {
        using var test = GameStage.Start();
        test.Send(Input.Resize(new(1080, 1920)));
        test.Stage.ChangeScreenResolution(type);
        Assert.Equal(new Vector2(width, height), test.Stage.Window.PictureSize);
        Assert.Equal(new Vector2(1080, 1920), test.Stage.Window.PixelSize);
    }

    [Fact]
    public void Loading_is_smooth_and_the_rest_keeps_the_players_frame_rate()
    {
        using var test = GameStage.Start();
        test.Stage.SetFrameRateState(FrameRateState.Loading);
        Assert.Equal(60, test.Stage.FrameRate);
        test.Stage.SetFrameRateState(FrameRateState.Battle);
        Assert.Equal(30, test.Stage.FrameRate);
        test.Stage.LocalStore.SetSetting(new() { framerate = 1 });
        test.Stage.SetFrameRateState(FrameRateState.Normal);
        Assert.Equal(60, test.Stage.FrameRate);
    }

    [Fact]
    public void The_logo_leads_to_the_title()
    {
        using var test = GameStage.Start();
        test.SceneManager.SetScene("SceneLogo");
        test.WaitFor("SceneTitle");
    }
}
