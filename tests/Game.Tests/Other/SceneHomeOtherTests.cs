using static Morvesk.PartsMenu;

namespace Morvesk.Tests;

public sealed class SceneHomeOtherTests : IDisposable
{
    const string RegistrationMethod = "Login/makeSureVanleFormalRegistry";

    readonly HomeGame game = new();
    readonly GamesService service = new();
    readonly TestStage test;

    public SceneHomeOtherTests()
    {
        test = game.Test;
        test.Stage.Register<IGamesService>(service);
        game.GoHome(new MENUPARAM(PARTSMENUTYPE.OTHER));
    }

    public void Dispose() => game.Dispose();

    [Theory]
    [InlineData("Button_Settings", SceneName.SceneSettings)]
    [InlineData("Button_Help", SceneName.SceneHelpTop)]
    [InlineData("Button_Information", SceneName.SceneInformation)]
    [InlineData("Button_Term", SceneName.SceneMenuList)]
    [InlineData("Button_Support", SceneName.SceneWebView)]
    public void Buttons_open_windows_over_the_tab(string button, string screen)
    {
        test.Tap(button);
        test.WaitFor(screen);
        test.Back();
        test.WaitFor(SceneName.SceneHomeOther);
        Assert.DoesNotContain(RegistrationMethod, game.Calls);
    }

    [Theory]
    [InlineData("Button_Profile", SceneName.SceneOtherProfile)]
    [InlineData("Button_Present", SceneName.SceneItemHistory)]
    [InlineData("Button_Ranking", SceneName.SceneOtherRanking)]
    public void Full_screens_know_the_way_back(string button, string screen)
    {
        test.Define(screen, node => new SampleScreen(node));
        test.Tap(button);
        test.WaitFor(screen);
        var back = button == "Button_Ranking" ? test.Stage.CommonParams.RankingBackMenuParams : test.Screen!.Argument;
        Assert.Equal(new MENUPARAM(PARTSMENUTYPE.OTHER), back);
    }

    [Theory]
    [InlineData("Button_Title", "Back to the title?")]
    [InlineData("Button_Achievement", "No games service")]
    public void Some_buttons_only_show_a_message(string button, string title)
    {
        test.Tap(button);
        test.WaitForDialog();
        Assert.Contains(title, test.Texts);
    }

    [Fact]
    public void The_server_is_asked_once_whether_the_account_can_move()
    {
        game.Answers[RegistrationMethod] = """{"is_formal_registered":1}""";
        test.Tap("Button_DataTransfer");
        test.WaitFor(SceneName.SceneWebView);
        test.Back();
        test.WaitForDialog();
        Assert.Contains("You can now bring your account to another device.", test.Texts);
        test.DialogManager.Close();

        test.WaitFor(SceneName.SceneHomeOther);
        test.Tap("Button_Settings");
        test.WaitFor(SceneName.SceneSettings);
        test.Back();
        test.WaitFor(SceneName.SceneHomeOther);
        Assert.Single(game.Calls, RegistrationMethod);

        test.Tap("Button_DataTransfer");
        test.WaitForDialog();
        Assert.Contains("Already done", test.Texts);
    }

    [Fact]
    public void A_device_without_a_games_service_offers_none()
    {
        using var plain = new HomeGame();
        plain.GoHome(new MENUPARAM(PARTSMENUTYPE.OTHER));
        Assert.DoesNotContain(plain.Test.Root.DescendantsAndSelf(), node => node.Name is "Button_Achievement" or "Button_Android_Signin");
    }

    [Fact]
    public void Signing_in_and_out_is_remembered()
    {
        test.Tap("Button_Android_Signin");
        test.WaitForDialog();
        Assert.Contains("No games service", test.Texts);
        test.DialogManager.Close();
        test.WaitFor(SceneName.SceneHomeOther);

        service.NextStatus = GameServiceState.SIGNIN;
        test.Tap("Button_Android_Signin");
        test.RunUntil(test.Stage.LocalStore.GetAndroidSignin);
        test.Tap("Button_Achievement");
        Assert.True(service.HasShownAchievements);

        service.SigninStatus = GameServiceState.SIGNOUT;
        test.Send(new(InputKind.FocusLost));
        test.Send(new(InputKind.FocusGained));
        Assert.False(test.Stage.LocalStore.GetAndroidSignin());
    }

    [Fact]
    public void Settings_changed_while_the_games_service_is_connecting_are_kept()
    {
        service.NextStatus = GameServiceState.CONNECTING;
        test.Tap("Button_Android_Signin");
        test.Tap("Button_Settings");
        test.WaitFor(SceneName.SceneSettings);
        test.Tap("Button_FPS_On");
        test.Back();
        test.WaitFor(SceneName.SceneHomeOther);
        service.SigninStatus = GameServiceState.SIGNIN;
        test.RunFrames(2);
        Assert.Equal((1, 1), test.Stage.LocalStore.GetSetting() is var stored ? (stored.framerate, stored.android_signin) : default);
    }

    sealed class GamesService : IGamesService
    {
        public GameServiceState SigninStatus { get; set; }

        /// <summary>How the next attempt ends.</summary>
        public GameServiceState NextStatus { get; set; }

        public bool HasShownAchievements { get; private set; }

        public void SignIn() => SigninStatus = NextStatus;

        public void ShowAchievements() => HasShownAchievements = true;

        public void UnlockAchievement(string id) { }
    }
}
