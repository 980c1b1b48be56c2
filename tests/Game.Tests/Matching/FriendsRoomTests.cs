namespace Morvesk.Tests;

/// <summary>Two games on one real server, whose players meet.</summary>
public sealed class FriendsRoomTests : IDisposable
{
    const int NorthernPass = 11070;

    /// <summary>Frames a second at which a game's clock runs about as fast as the real one.</summary>
    const int RealTimeFrameRate = 600;

    readonly RealServer server = new();
    readonly LaunchedGame host, guest;

    public FriendsRoomTests() => (host, guest) = (Launch(), Launch());

    public void Dispose()
    {
        host.Dispose();
        guest.Dispose();
        server.Dispose();
    }

    [Fact]
    public void A_number_brings_friends_together_and_two_taps_lead_them_into_battle()
    {
        Meet();
        host.Tap("Button_Emotion");
        host.Tap("Button_Message_1");
        RunUntil(() => guest.Test.Texts.Contains("Good luck!"));
        host.Tap("Button_Field");
        host.Tap("Button_M");
        host.Stage.BattleSettings.StageID!.Value = NorthernPass;
        host.Tap("Button_Ok");
        RunUntil(() => guest.Test.Texts.Contains("Medium field") && guest.Test.Texts.Contains("Northern Pass"));

        foreach (var game in new[] { guest, host })
        {
            game.Tap("Button_Deck");
            game.Tap("Button_Deck_10001");
            RunUntil(() => game.Test.Screen is SceneMultiRoom);
            game.Tap("Button_Ready");
        }
        RunUntil(() => host.Test.Screen?.SceneID == "SceneGame" && guest.Test.Screen?.SceneID == "SceneGame");
        var (own, other) = (host.Stage.DATA.battleinit!, guest.Stage.DATA.battleinit!);
        Assert.Equal((own.battleId, 4, NorthernPass), (other.battleId, other.boardId, other.stageId));
    }

    [Fact]
    public void A_field_that_does_not_exist_never_reaches_the_guests_settings()
    {
        Meet();
        var (rooms, settings) = (host.Stage.Instance<RoomRx.RoomServiceManager>(), guest.Stage.BattleSettings);
        var field = settings.StageID!.Value;
        rooms.SetRoomProperty("board", 77);
        rooms.SetRoomProperty("stage", 999999);
        RunUntil(() => guest.Stage.Instance<RoomRx.RoomServiceManager>().room!.Properties.GetNumber("stage") == 999999);
        Assert.Equal((field, BattleSettings.LargeBoardType), (settings.StageID.Value, settings.boardType));
    }

    [Fact]
    public void A_guest_who_is_sent_away_hears_it_and_the_room_waits_for_somebody_else()
    {
        Meet();
        host.Tap("Button_Kick");
        host.AnswerDialog("Send away?", "Button_R");
        RunUntil(() => guest.Test.Texts.Contains("You had to leave"));
        guest.AnswerDialog("You had to leave", "Button_C");
        guest.WaitFor("SceneHomeMultiRoom");
        RunUntil(() => !host.Test.Texts.Contains("Getting ready"));

        JoinRoom();
        RunUntil(() => host.Test.Texts.Contains("Getting ready"));
        host.Tap("Button_Deru");
        host.AnswerDialog("Close the room?", "Button_R");
        RunUntil(() => guest.Test.Texts.Contains("The room is closed"));
    }

    [Fact]
    public void A_guest_can_be_sent_away_even_while_reading_about_the_host()
    {
        Meet();
        guest.Tap("Enemy");
        guest.WaitFor("ScenePlayerInformation");
        host.Tap("Button_Kick");
        host.AnswerDialog("Send away?", "Button_R");
        guest.AnswerDialog("You had to leave", "Button_C");
        guest.WaitFor("SceneHomeMultiRoom");
    }

    [Fact]
    public void A_third_player_finds_no_place_and_a_wrong_number_no_room()
    {
        Meet();
        using var third = Launch();
        third.Tap("Button_Multi");
        third.Tap("Button_Roommatch");
        EnterNumber(third, host.Stage.DATA.MatchingResponse!.matching_pass);
        third.AnswerDialog("The room is full", "Button_C");
        EnterNumber(third, "00000");
        third.AnswerDialog("No battle", "Button_C");
        third.Tap("Button_RoomCreate");
        third.AnswerDialog("Your room", "Button_C");
    }

    [Fact]
    public void A_game_can_be_closed_while_its_room_opens()
    {
        using var third = Launch(); // at its end it reports every error
        third.Tap("Button_Multi");
        third.Tap("Button_Roommatch");
        third.Tap("Button_RoomCreate");
        third.RunUntil(() => third.Stage.Instance<RoomRx.RoomServiceManager>().IsConnected);
    }

    [Fact]
    public void Two_players_who_search_for_an_opponent_find_each_other()
    {
        Search(host);
        Search(guest);
        RunUntil(() => host.Test.Screen?.SceneID == "SceneGame" && guest.Test.Screen?.SceneID == "SceneGame");
        Assert.Equal(host.Stage.DATA.battleinit!.battleId, guest.Stage.DATA.battleinit!.battleId);
    }

    [Fact]
    public void A_player_who_waits_in_vain_though_others_are_there_fights_the_computer()
    {
        Search(host);
        RunUntil(() => host.Test.Texts.Contains("If nobody comes in time, the computer plays."));
        SkipWaitingTime(30);
        RunUntil(() => host.Test.Screen?.SceneID == "SceneGame");
        Assert.Equal((BattleSettings.VS_MODE.NPC, (int)BattleKind.RANK_MATCHI), (host.Stage.BattleSettings.vsmode, host.Stage.DATA.battleinit!.battleType));
    }

    [Fact]
    public void In_a_series_the_computer_never_comes_as_long_as_others_are_there()
    {
        server.SetRank(host.Stage.DATA.common!.uid, rank: 3, points: 300);
        Search(host);
        host.AnswerDialog("The way up is open", "Button_C");
        SkipWaitingTime(65);
        Assert.Equal("SceneMatching", host.Test.Screen!.SceneID);
        Search(guest);
        RunUntil(() => host.Test.Screen?.SceneID == "SceneGame" && guest.Test.Screen?.SceneID == "SceneGame");
        Assert.Equal(host.Stage.DATA.battleinit!.battleId, guest.Stage.DATA.battleinit!.battleId);
    }

    static void Search(LaunchedGame game)
    {
        game.Tap("Button_Multi");
        game.Tap("Button_Rankmatch");
        game.Tap("Button_Deck_10001");
        game.Tap("Button_Accept");
    }

    /// <summary>Skips the time for which the host is alone in the newly opened room: nobody has to answer.</summary>
    void SkipWaitingTime(double seconds)
    {
        RunUntil(() => host.Stage.Instance<RoomRx.RoomServiceManager>().room is not null);
        host.Test.FrameRate = 60;
        host.Test.RunSeconds(seconds);
        host.Test.FrameRate = RealTimeFrameRate;
    }

    void Meet()
    {
        foreach (var game in new[] { host, guest })
        {
            game.Tap("Button_Multi");
            game.Tap("Button_Roommatch");
        }
        host.Tap("Button_RoomCreate");
        host.AnswerDialog("Your room", "Button_C");
        JoinRoom();
        RunUntil(() => host.Test.Texts.Contains("Getting ready"));
    }

    static void EnterNumber(LaunchedGame game, string number)
    {
        game.Tap("Button_RoomJoin");
        foreach (var digit in number)
            game.Tap($"Button_{digit}");
        game.Tap("Button_Accept");
    }

    LaunchedGame Launch()
    {
        var game = new LaunchedGame(server) { HasRealHome = true };
        game.Launch();
        game.PlayTo("SceneHomeMyPage");
        // From here on they have seconds to hear from each other. On a quick machine a frame is drawn at once, but an answer still takes its time.
        game.Test.FrameRate = RealTimeFrameRate;
        return game;
    }

    void JoinRoom()
    {
        EnterNumber(guest, host.Stage.DATA.MatchingResponse!.matching_pass);
        RunUntil(() => guest.Test.Screen is SceneMultiRoom { IsCompleteInitialize: true });
    }

    void RunUntil(Func<bool> condition) => host.Test.WaitForServer(condition, () => guest.Test.RunFrames());
}
