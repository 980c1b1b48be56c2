using System.Net;
using Lib;

namespace Morvesk.Tests;

public sealed class RPCClientTests : IDisposable
{
    readonly RpcStage test = new();

    RPCs RPCs => test.Stage.RPCs;

    public void Dispose() => test.Dispose();

    [Fact]
    public void A_call_says_who_sends_it()
    {
        test.Server.Result = _ => """{"common":{"uid":"U","sid":"S","scnt":8}}""";
        test.Run(async () =>
        {
            await RPCs.TopIndex();
            await test.Stage.RPCClient.Request("Home/index", new BaseParam { device = 9, uid = "somebody else" });
        });

        Assert.Equal([2, 3], test.Server.Calls.Select(call => call.Id));
        Assert.Equal("", (string?)test.Server.Calls[0].Param["dv"]);
        var (sender, keys) = (test.Server.Calls[1].Param, test.Server.Calls.Select(call => call.Key));
        Assert.Equal(("U", "S", 8, 2, "0"), ((string?)sender["uid"], (string?)sender["sid"], (int)sender["scnt"]!, (int)sender["device"]!, (string?)sender["dv"]));
        Assert.Equal(2, keys.Distinct().Count());
    }

    [Fact]
    public void Only_a_server_elsewhere_is_told_the_rules()
    {
        test.Server.Result = _ => "{}";
        test.Run(async () =>
        {
            // The player's own "./serve" ends, and the game starts its own server.
            foreach (var isBuiltIn in new[] { false, true })
            {
                test.Stage.CurrentServer.Set(new(new("http://localhost/"), isBuiltIn));
                await test.Stage.RPCClient.Request("Home/index", new BaseParam());
            }
        });

        Assert.Equal([true, false], test.Server.Calls.Select(call => ((string)call.Param["av"]!).Contains('+')));
    }

    [Fact]
    public void Answers_are_merged()
    {
        string[] answers =
        [
            """{"pc":{"name":"A"},"user_cards":[{"card_id":1},{"card_id":2}]}""",
            """{"pc":{"bp":5}}""",
            """{"user_cards":[]}""",
        ];
        test.Server.Result = number => answers[number - 1];
        test.Run(async () =>
        {
            await RPCs.TopIndex();
            await RPCs.TopIndex();
            Assert.Equal(("A", 5, 2), (test.DATA.pc!.name, test.DATA.pc.bp, test.DATA.user_cards!.Length));
            await RPCs.TopIndex();
            Assert.Empty(test.DATA.user_cards);
        });
    }

    [Theory]
    [InlineData(HttpStatusCode.OK)]
    [InlineData(HttpStatusCode.Created)]
    public void A_call_without_answer_is_repeated_under_its_key_until_the_player_gives_up(HttpStatusCode status)
    {
        test.Server.Status = status;
        test.Server.Result = _ => status == HttpStatusCode.OK ? null : "{}";
        test.TapsRightButton = notice => notice == 1;
        var isCommitted = false;
        var deck = new user_decks { deck_card_ids = [7] };

        var call = test.Stage.RPCClient.Request("deck/deckUpdate",
            new DeckUpdate { deck_card_ids = deck.deck_card_ids }, onSuccess: () => isCommitted = true);
        deck.deck_card_ids[0] = 8;
        test.RunUntil(() => test.Server.Calls.Count == 1);
        test.RunSeconds(9);
        Assert.Single(test.Server.Calls);
        Assert.Equal("NETWORK_ERROR", test.AssertFails(async () => await call));

        Assert.Equal([2, 3, 4, 5, 6, 7], test.Server.Calls.Select(call => call.Id));
        Assert.Single(test.Server.Calls.Select(call => call.Key).Distinct());
        Assert.All(test.Server.Calls, call => Assert.Equal(7, (int)call.Param["deck_card_ids"]![0]!));
        Assert.Equal(["NETWORK_ERROR", "NETWORK_ERROR"], test.Notices);
        Assert.False(isCommitted);
        Assert.Equal([true, false], test.LockChanges);
    }

    [Theory]
    [InlineData(HttpStatusCode.InternalServerError, "SERVER_ERROR")]
    [InlineData(HttpStatusCode.InsufficientStorage, "DISK_FULL")]
    public void The_player_hears_at_once_of_trouble_that_does_not_pass(HttpStatusCode status, string notice)
    {
        test.Server.Status = status;
        Assert.Equal(notice, test.AssertFails(async () => await RPCs.TopIndex()));
        Assert.Single(test.Server.Calls);
    }

    [Fact]
    public void A_server_that_keeps_silent_is_given_ten_seconds()
    {
        var clock = new ManualClock();
        test.Stage.Register(new ObservableUniWebRequest(test.Stage.Http, clock));
        test.Server.Delay = new TaskCompletionSource().Task;
        _ = test.Stage.Run(async () => await RPCs.TopIndex());

        test.RunUntil(() => test.Server.Calls.Count == 1);
        Assert.Equal(TimeSpan.FromSeconds(10), clock.DueTime);
        clock.FireTimer();
        test.Server.Delay = Task.CompletedTask;
        test.RunUntil(() => test.Server.Calls.Count == 2);
    }

    [Fact]
    public void Simultaneous_calls_fail_and_succeed_independently()
    {
        var answer = new TaskCompletionSource();
        test.Server.Delay = answer.Task;
        test.Server.Refusal = "ERR_X";
        var refused = test.Stage.Run(async () => await RPCs.TopIndex());
        test.RunUntil(() => test.Server.Calls.Count == 1);

        (test.Server.Refusal, test.Server.Delay) = (null, Task.CompletedTask);
        test.Run(async () => await RPCs.GetInformation());
        Assert.Equal([true], test.LockChanges);

        answer.SetResult();
        Assert.Equal("EXCEPTION_ERROR", test.AssertFails(async () => await refused));
        Assert.Equal([true, false], test.LockChanges);
    }

    [Theory]
    [InlineData("ERR_NONE", "EXCEPTION_ERROR", "EXCEPTION_ERROR|Error|")]
    [InlineData("ERR_GENERAL", "EXCEPTION_ERROR", "EXCEPTION_ERROR|Error12|")]
    [InlineData("ERR_NAME", "BAD_NAME", "BAD_NAME||")]
    [InlineData("ERR_PLON_VANTLE_AGE_LIMIT", "ERR_PLON_VANTLE_AGE_LIMIT", "SHOP_NG_PURCHASE||Refused: 7")]
    [InlineData("ERR_APP_VERSION", "APPLICATION_UPDATE", "APPLICATION_UPDATE")]
    public void A_refusal_becomes_a_notice(string code, string failure, string notice)
    {
        FillErrorList();
        test.Server.Refusal = code;
        test.Server.Result = _ => """{"own_rank":3}""";
        foreach (var goesToTitle in (bool[])[false, true])
        {
            test.TapsTitleButton = goesToTitle;
            Assert.Equal(failure, test.AssertFails(async () => await RPCs.TopIndex()));
        }
        Assert.Equal([notice, notice], test.Notices);
        Assert.Equal(3, test.DATA.own_rank);
    }

    [Theory]
    [InlineData("ERR_DATA_VERSION", true, "SceneDownload")]
    [InlineData("ERR_DATA_VERSION", false, "SceneTitle")]
    [InlineData("ERR_MAINTENANCE_MODE", false, "SceneMaintenance MaintenanceParams { title = Repairs, message = Until noon }")]
    public void Some_refusals_lead_to_another_screen_and_the_caller_does_not_go_on(string code, bool tapsRightButton, string screen)
    {
        test.Server.Refusal = code;
        test.TapsRightButton = _ => tapsRightButton;
        var call = test.Stage.Run(async () => await RPCs.TopIndex());
        test.RunUntil(() => test.OpenedScreens.Count > 0);
        test.RunSeconds(1);
        Assert.Equal([screen], test.OpenedScreens);
        Assert.Equal([true, false], test.LockChanges);
        Assert.False(call.IsDone);
    }

    [Fact]
    public void A_caller_can_handle_an_error_but_not_turn_it_into_a_success()
    {
        FillErrorList();
        test.Server.Refusal = "ERR_NAME";
        var disconnectCount = 0;
        test.Stage.RPCClient.DisconnectRoom = () => disconnectCount++;
        foreach (var handling in (Task?[])[Task.CompletedTask, Task.FromException(new Failure("The screen is gone.")), null])
        {
            Assert.Equal("BAD_NAME", test.AssertFails(async () =>
                await test.Stage.RPCClient.Request("Login/setName", new BaseParam(), row => row.noticeid == "BAD_NAME" ? handling : null)));
        }
        Assert.Equal(["BAD_NAME||"], test.Notices);
        Assert.Equal(1, disconnectCount);
    }

    [Fact]
    public void The_answer_counts_even_if_the_screen_that_asked_is_gone()
    {
        var answer = new TaskCompletionSource();
        test.Server.Delay = answer.Task;
        test.Server.Result = _ => """{"pc":{"name":"New"}}""";
        var screen = new Node("Screen", test.Stage.Root);
        screen.Run(async () => await test.Stage.RPCPc.UpdatePlayerName("New"));
        test.RunUntil(() => test.Server.Calls.Count == 1);
        screen.Destroy();
        answer.SetResult();
        test.RunUntil(() => test.Stage.RPCPc.GetPC().name.Value == "New");
    }

    [Fact]
    public void Nothing_of_an_earlier_login_arrives_after_the_title()
    {
        var answer = new TaskCompletionSource();
        test.Server.Delay = answer.Task;
        test.Server.Result = _ => """{"common":{"uid":"old"}}""";
        _ = test.Stage.Run(async () => await Assert.ThrowsAsync<AwaitedRoutineEndedException>(async () => await RPCs.TopIndex()));
        test.RunUntil(() => test.Server.Calls.Count == 1);
        test.Stage.RPCClient.Initialize();
        answer.SetResult();
        test.RunSeconds(1);
        Assert.Equal("", test.DATA.common!.uid);
        Assert.Equal([true, false], test.LockChanges);
    }

    void FillErrorList()
    {
        test.MasterData.sd_ErrorListData =
        [
            new() { ID = 12, error_code = "ERR_GENERAL", noticeid = "ERR_UNDEFINED" },
            new() { ID = 13, error_code = "ERR_NAME", noticeid = "BAD_NAME" },
            new() { ID = 14, error_code = "ERR_APP_VERSION", noticeid = "APPLICATION_UPDATE" },
        ];
        test.MasterData.sd_DialogCommon =
        [
            new() { noticeid = "EXCEPTION_ERROR", title = "Error" },
            new() { noticeid = "SHOP_NG_PURCHASE", message = "Refused: {0}" },
        ];
    }
}
