namespace Morvesk.Tests;

public sealed class FriendListTests : IDisposable
{
    const int Now = 1_800_000_000;

    readonly TestStage test = GameStage.Start();

    public void Dispose() => test.Dispose();

    [Fact]
    public void Friends_show_when_they_last_played_and_opponents_when_they_were_met()
    {
        int[] secondsAgo = [82_801, 82_800, 3_541, 3_540, -60];
        test.Stage.DATA.user_follow = [.. secondsAgo.Select(seconds => new follow_list { uid = $"{seconds}", name = "<size=90>Wei", emblem = 1, title = 1, last_update_time = Now - seconds })];
        test.Stage.DATA.opponent_history = [new() { name = "Mei", emblem = 1, title = 1, rank = 1, type = (int)BattleKind.RANK_MATCHI, time = Now }];
        Open();
        Assert.Equal(["just now", "59 min ago", "1 h ago", "23 h ago", "1 d ago"], test.Texts.Where(text => text.EndsWith(" ago") || text is "just now"));
        Assert.Contains("5/50", test.Texts);

        test.Tap("Button_History");
        test.RunSeconds(0.5);
        Assert.Contains("2027/01/15", test.Texts);
        Assert.Contains("Ranked battle", test.Texts);
        Assert.DoesNotContain("5/50", test.Texts);
    }

    [Fact]
    public void A_player_who_knows_nobody_is_led_to_a_battle()
    {
        test.Define("SceneHome", static node => new SampleScreen(node));
        Open();
        test.Tap("Button_Opponents");
        test.Tap("Button_Versus");
        test.RunUntil(() => test.Root.Find("SceneHome") is not null);
        Assert.Equal(new PartsMenu.MENUPARAM(PartsMenu.PARTSMENUTYPE.MULTI), test.Root.Find("SceneHome")!.Get<SceneBase>()!.Argument);
    }

    void Open()
    {
        var stage = test.Stage;
        stage.Register(new HttpClient(new ScriptedServer { Result = _ => $$"""{"common":{"time":{{Now}},"uid":"1"} }""" }));
        stage.DefineURL.GAMESERVER_URL = "http://localhost/";
        (stage.RPCClient.nativesettionid, stage.RPCClient.SSK) = (ScriptedServer.Session, ScriptedServer.Key);
        stage.DATA.pc = new() { tutorial_id = int.MaxValue };
        test.SceneManager.SetScene("SceneOtherFriend");
        test.WaitForServer(() => test.Screen is SceneOtherFriend { IsCompleteInitialize: true } && !test.SceneManager.isLock());
    }
}
