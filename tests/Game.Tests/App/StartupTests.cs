using RoomRx;

namespace Morvesk.Tests;

/// <summary>From the launch to the home screen.</summary>
public sealed class StartupTests : IDisposable
{
    readonly LaunchedGame game = new();

    TestStage Test => game.Test;

    public void Dispose() => game.Dispose();

    [Fact]
    public void The_first_launch_creates_a_player_and_the_second_finds_them()
    {
        game.Launch();
        game.PlayTo("SceneHome");
        Assert.Equal(
            ["Connection/get", "login/isUnderMaintenance", "login/getNativeToken", "login/Login", "login/Register", "Top/index"], game.Calls);
        Assert.Contains("SceneTerms", Test.SceneHistory);
        var (uuid, code) = (game.Stage.LocalStore.GetUUID(), game.Stage.DATA.pc!.user_code);

        game.Launch();
        game.PlayTo("SceneHome");
        Assert.Equal(["Connection/get", "login/getNativeToken", "login/Login", "login/userLogin", "Top/index"], game.Calls);
        Assert.DoesNotContain("SceneTerms", Test.SceneHistory);
        Assert.Equal((uuid, code), (game.Stage.LocalStore.GetUUID(), game.Stage.DATA.pc!.user_code));
    }

    [Fact]
    public void Declining_leads_back_to_the_title()
    {
        game.Launch();
        game.Tap("Button_Start");
        game.AnswerDialog("Before you play", "Button_L");
        game.WaitFor("SceneTitle");

        game.Tap("Button_Start");
        game.AnswerDialog("Before you play", "Button_R");
        game.WaitFor("SceneTerms");
        Test.Back();
        game.WaitFor("SceneTitle");
        Assert.DoesNotContain("login/Register", game.Calls);
    }

    [Fact]
    public void The_terms_can_be_read_before_they_are_accepted()
    {
        game.Launch();
        game.Tap("Button_Start");
        game.AnswerDialog("Before you play", "Button_R");
        game.Tap("Button_Terms");
        game.WaitFor("SceneWebView");
        game.RunUntil(() => Test.Texts.Contains("Fair play"));
        Test.Back();
        game.WaitFor("SceneTerms");
        game.PlayTo("SceneHome");
    }

    [Fact]
    public void Repairs_are_announced_in_the_words_of_the_server()
    {
        game.Server.Close("New lamps\nWe are back at noon.");
        game.Launch();
        game.Tap("Button_Start");
        game.RunUntil(() => Test.Texts.Contains("We are back at noon."));
        Assert.Contains("New lamps", Test.Texts);
        game.RunUntil(() => Test.Screen?.IsCompleteInitialize == true);
        Test.Tap("Window");
        game.WaitFor("SceneTitle");
    }

    [Fact]
    public void Without_a_server_the_game_says_so_and_finds_it_later()
    {
        game.Server.Stop();
        game.Launch();
        game.AnswerDialog("No connection", "Button_L");
        game.WaitFor("SceneTitle");

        game.Server.Start();
        game.PlayTo("SceneHome");
        Assert.Equal(2, Test.SceneHistory.Count(scene => scene == "SceneBoot"));
    }

    [Fact]
    public void A_server_that_has_taken_the_place_of_another_is_found_from_the_title()
    {
        game.Launch();
        game.WaitFor("SceneTitle");
        game.Server.Stop();
        using var other = new RealServer();
        game.Stage.Register<FindServer>(() => Task.FromResult(new FoundServer(new(other.Address))));
        game.Tap("Button_Start");
        game.AnswerDialog("No connection", "Button_L");
        game.PlayTo("SceneHome");
    }

    [Fact]
    public void The_player_learns_why_their_own_server_does_not_start()
    {
        game.Launch();
        game.Stage.Register<FindServer>(() => Task.FromException<FoundServer>(new Failure("The disk is full.")));
        game.RunUntil(() => Test.Texts.Contains("The disk is full."));
        game.Stage.Register<FindServer>(() => Task.FromException<FoundServer>(new NoServerException("PLAYERS_DAMAGED", "/home/ada/players.db")));
        Test.Tap("Button_C");
        game.RunUntil(() => Test.Texts.Any(text => text.Contains("/home/ada/players.db")));
        game.Stage.Register<FindServer>(() => Task.FromResult(new FoundServer(new(game.Server.Address))));
        game.PlayTo("SceneHome");
    }

    [Fact]
    public void The_title_offers_to_move_a_player_here_until_there_is_one()
    {
        game.Launch();
        game.WaitFor("SceneTitle");
        Assert.Contains($"Version: {game.Stage.Device.Version}", Test.Texts);
        Assert.DoesNotContain(Test.Texts, text => text.StartsWith("ID:"));

        game.Tap("Button_DataTransfer");
        game.WaitFor("SceneWebView");
        game.RunUntil(() => Test.Texts.Contains("Data transfer"));
        Test.Tap("Button_Close");
        game.RunUntil(() => game.Calls.Contains("login/Login"));
        game.WaitFor("SceneTitle");
        Assert.False(game.Stage.LocalStore.isUID());
        Assert.NotNull(Test.Root.Find("Button_DataTransfer"));

        game.PlayTo("SceneHome");
        game.Launch();
        game.WaitFor("SceneTitle");
        Assert.False(Test.Root.Find("Button_DataTransfer") is { ActiveInTree: true });
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)] // before it has heard of the player
    public void A_player_moves_to_another_device(bool isClosedEarly)
    {
        game.Launch();
        game.PlayTo("SceneHome");
        var player = game.Stage.DATA.pc!.user_code;
        game.Test.AddScene("SceneWebView", new WEBVIEWPARAMS("", game.Stage.DefineURL.DATATRANSFER_REGISTER_URL)
        {
            Form = new() { ["UUID"] = game.Stage.LocalStore.GetUUID() },
        });
        var code = "";
        game.RunUntil(() => (code = Test.Texts.FirstOrDefault(text => text.Length == 12 && text.All(char.IsLetterOrDigit))) is not null);

        using var other = new LaunchedGame(game.Server);
        other.Launch();
        other.Tap("Button_DataTransfer");
        other.Tap("Input");
        other.Test.Type(code);
        other.Tap("Button_Submit");
        other.RunUntil(() => other.Test.Texts.Any(text => text.StartsWith("Welcome back!")));
        if (isClosedEarly)
            other.Launch();
        else
        {
            other.WaitFor("SceneWebView");
            other.Test.Back();
            other.RunUntil(other.Stage.LocalStore.isUID);
        }
        other.PlayTo("SceneHome");
        Assert.Equal(player, other.Stage.DATA.pc!.user_code);
        Assert.DoesNotContain("login/Register", other.Calls);
    }

    [Fact]
    public void A_player_can_be_moved_here_after_the_server_was_silent()
    {
        game.Launch();
        game.WaitFor("SceneTitle");
        game.Server.Stop();
        game.Tap("Button_Start");
        game.AnswerDialog("No connection", "Button_L");
        game.WaitFor("SceneTitle");

        game.Server.Start();
        game.Tap("Button_DataTransfer");
        game.WaitFor("SceneWebView");
        game.Test.Back();
        game.RunUntil(() => game.Calls.Contains("login/Login"));
    }

    [Theory]
    [InlineData(false)] // the device has damaged its store
    [InlineData(true)]
    public void A_lost_player_is_not_replaced_without_asking(bool isLostOnServer)
    {
        game.Launch();
        game.PlayTo("SceneHome");
        if (isLostOnServer)
            game.Server.DeletePlayers();
        else
        {
            game.Stage.LocalStore.Delete("UUID");
            game.Stage.LocalStore.HasLostPlayer = true;
        }

        game.Launch();
        game.Tap("Button_Start");
        game.AnswerDialog("Begin anew?", "Button_L");
        game.WaitFor("SceneTitle");
        Assert.True(Test.Root.Find("Button_DataTransfer") is { ActiveInTree: true });
        Assert.DoesNotContain("login/Register", game.Calls);

        game.Tap("Button_Start");
        game.AnswerDialog("Begin anew?", "Button_R");
        game.PlayTo("SceneHome");
        Assert.False(game.Stage.LocalStore.HasLostPlayer);
    }

    [Fact]
    public void Only_what_has_changed_is_downloaded_and_only_if_the_player_agrees()
    {
        game.Launch();
        game.PlayTo("SceneHome");

        game.Server.ChangeBundle("2");
        game.Launch();
        game.Tap("Button_Start");
        game.AnswerDialog("New pictures", "Button_L");
        game.WaitFor("SceneHome");

        game.Launch();
        game.Tap("Button_Start");
        game.AnswerDialog("New pictures", "Button_R");
        game.RunUntil(() => Test.Texts.Contains("1/1"));
        game.WaitFor("SceneHome");
    }

    [Fact]
    public void New_data_reaches_a_player_in_the_middle_of_the_game()
    {
        game.Launch();
        game.PlayTo("SceneHome");
        game.Server.MasterData.sd_Tips[0].message = "The wind has turned.";
        game.Server.ChangeBundle("2");

        var call = game.Stage.Run(async () => await game.Stage.RPCPc.HomeIndex());
        game.RunUntil(() => game.Stage.SD.sd_Tips[0].message == "The wind has turned.", act: true);
        game.PlayTo("SceneHome");
        game.Run(() => game.Stage.RPCPc.HomeIndex());
        Assert.False(call.IsDone);
    }

    [Fact]
    public void After_the_cache_is_cleared_everything_is_fetched_again()
    {
        game.Launch();
        game.PlayTo("SceneHome");
        var version = game.Stage.LocalStore.GetStaticDataVersion();

        Test.SetScene("SceneTitle");
        game.Tap("Button_CacheClear");
        game.AnswerDialog("Refresh the game?", "Button_R");
        game.AnswerDialog("Done", "Button_C");
        game.WaitFor("SceneTitle");
        Assert.Equal("0", game.Stage.LocalStore.GetStaticDataVersion());
        Assert.Equal(2, Test.SceneHistory.Count(scene => scene == "SceneBoot"));

        game.Tap("Button_Start");
        game.AnswerDialog("New pictures", "Button_R");
        game.WaitFor("SceneHome");
        Assert.Equal(version, game.Stage.LocalStore.GetStaticDataVersion());
    }

    [Fact]
    public void The_small_menu_clears_the_cache_and_the_player_stays_on_the_same_screen()
    {
        game.Launch();
        game.PlayTo("SceneHome");
        Test.AddScene("SceneTitleMenu");
        game.Tap("Button_CacheClear");
        game.AnswerDialog("Refresh the game?", "Button_R");
        game.AnswerDialog("Done", "Button_C");
        game.Tap("Button_Close");
        game.WaitFor("SceneHome");
        Assert.Equal("0", game.Stage.LocalStore.GetStaticDataVersion());
    }

    [Fact]
    public void A_game_closed_while_it_clears_the_cache_fetches_everything_again()
    {
        game.Launch();
        game.PlayTo("SceneHome");
        game.Stage.Run(game.Stage.ClearCache);
        game.Launch();
        Assert.Equal("0", game.Stage.LocalStore.GetStaticDataVersion());
    }

    [Fact]
    public void The_game_can_be_closed_in_the_middle_of_a_login()
    {
        var accounts = new SilentAccounts();
        var closed = new LaunchedGame { Connection = accounts };
        closed.Launch();
        closed.RunUntil(() => accounts.WasCalled, act: true);
        // Errors in the log surface now.
        Assert.Null(Record.Exception(closed.Dispose));
    }

    [Fact]
    public void A_games_service_that_keeps_silent_holds_nobody_up()
    {
        game.Launch();
        game.Stage.Register<IGamesService>(new SilentService());
        game.PlayTo("SceneHome");
        Assert.False(game.Stage.LocalStore.GetAndroidSignin());
    }

    [Fact]
    public void An_invitation_leads_past_the_title_to_the_screen_that_answers_it()
    {
        game.Launch();
        game.PlayTo("SceneHome");
        game.Launch("invitation=12345=6");
        Test.Define("SceneURLMatching", node => new SampleScreen(node));
        game.RunUntil(() => Test.SceneHistory.Contains("SceneLoading"));
        Refocus();
        game.WaitFor("SceneURLMatching");
        Assert.Equal("12345", game.Stage.Instance<ApplicationManager>().urlschema);

        game.Stage.Register(new LaunchLink("invitation=7"));
        Refocus();
        game.RunUntil(() => Test.SceneHistory.Count(scene => scene == "SceneURLMatching") == 2);
        Assert.Equal("7", game.Stage.Instance<ApplicationManager>().urlschema);

        game.Stage.Instance<ApplicationManager>().SetSchemeLockOff();
        game.Stage.Instance<RoomServiceManager>().offlineMode();
        game.Stage.Register(new LaunchLink("invitation=8"));
        Refocus();
        game.RunUntil(() => Test.Texts.Contains("You are busy"));
        Assert.Equal(("", 2), (game.Stage.Instance<ApplicationManager>().urlschema, Test.SceneHistory.Count(scene => scene == "SceneURLMatching")));
    }

    [Fact]
    public void A_newcomer_who_switches_away_on_the_way_to_a_friend_still_gets_there()
    {
        game.Launch("invitation=12345");
        Test.Define("SceneURLMatching", node => new SampleScreen(node));
        game.PlayTo("SceneURLMatching");
        Refocus();
        game.WaitFor("SceneURLMatching");
        Assert.Equal(("12345", 1), (game.Stage.Instance<ApplicationManager>().urlschema, Test.SceneHistory.Count(scene => scene == "SceneTitle")));
    }

    [Fact]
    public void An_invitation_is_followed_though_the_server_was_silent_at_first()
    {
        game.Launch();
        game.PlayTo("SceneHome");
        game.Server.Stop();
        game.Launch("invitation=12345");
        Test.Define("SceneURLMatching", node => new SampleScreen(node));
        game.AnswerDialog("No connection", "Button_L");
        game.Server.Start();
        game.WaitFor("SceneURLMatching");
    }

    [Fact]
    public void An_invitation_that_cannot_be_answered_ends_at_the_title()
    {
        game.Launch();
        game.PlayTo("SceneHome");
        game.Stage.LocalStore.Set("UUID", "of nobody");
        game.Launch("invitation=12345");
        Test.Define("SceneURLMatching", node => new SampleScreen(node));
        game.WaitFor("SceneTitle");
        Assert.Equal(["SceneBoot", "SceneTitle", "SceneLoading", "SceneTitle"], Test.SceneHistory);
    }

    [Fact]
    public void A_device_that_has_lost_its_player_can_follow_an_invitation()
    {
        game.Launch();
        game.PlayTo("SceneHome");
        game.Stage.LocalStore.Delete("UUID");
        game.Stage.LocalStore.HasLostPlayer = true;
        game.Launch("invitation=12345");
        Test.Define("SceneURLMatching", node => new SampleScreen(node));
        game.AnswerDialog("Begin anew?", "Button_R");
        game.PlayTo("SceneURLMatching");
    }

    [Fact]
    public void A_player_who_finds_no_room_also_gets_home_with_the_Back_key()
    {
        game.Launch();
        game.PlayTo("SceneHome");
        game.Launch("invitation=12345");
        game.Stage.Instance<RoomServiceManager>().CreateClient = static () => new ScriptedConnection { IsDead = true };
        game.RunUntil(() => game.IsDialogOpen && Test.Texts.Contains("Not opened"));
        Test.Back();
        game.WaitFor("SceneHome");
    }

    void Refocus()
    {
        Test.Send(new(InputKind.FocusLost));
        Test.Send(new(InputKind.FocusGained));
    }

    /// <summary>The account service never answers.</summary>
    sealed class SilentAccounts() : DelegatingHandler(new SocketsHttpHandler())
    {
        public bool WasCalled { get; private set; }

        protected override async Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancellationToken)
        {
            WasCalled |= request.RequestUri!.AbsolutePath.StartsWith("/account/");
            if (WasCalled)
                await Task.Delay(Timeout.Infinite, cancellationToken);
            return await base.SendAsync(request, cancellationToken);
        }
    }

    sealed class SilentService : IGamesService
    {
        public GameServiceState SigninStatus => GameServiceState.CONNECTING;

        public void SignIn() { }

        public void ShowAchievements() { }

        public void UnlockAchievement(string id) { }
    }
}
