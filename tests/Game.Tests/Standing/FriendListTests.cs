namespace Morvesk.Tests;

public sealed class FriendListTests
{
    const int Now = 1_800_000_000;

    [Fact]
    public void Friends_tell_when_they_have_played_last_and_opponents_when_they_were_met()
    {
        using var test = GameStage.Start();
        var stage = test.Stage;
        stage.Put(new HttpClient(new ScriptedServer { Result = _ => $$"""{"common":{"time":{{Now}},"uid":"1"} }""" }));
        stage.DefineURL.GAMESERVER_URL = "http://localhost/";
        (stage.RPCClient.nativesettionid, stage.RPCClient.SSK) = (ScriptedServer.Session, ScriptedServer.Key);
        stage.DATA.pc = new() { tutorial_id = int.MaxValue };
        int[] ago = [82_801, 82_800, 3_541, 3_540, -60];
        stage.DATA.user_follow = [.. ago.Select(seconds => new follow_list { uid = $"{seconds}", name = "<size=90>Wei", emblem = 1, title = 1, last_update_time = Now - seconds })];
        stage.DATA.opponent_history = [new() { name = "Mei", emblem = 1, title = 1, rank = 1, type = (int)BattleKind.RANK_MATCHI, time = Now }];

        test.SceneManager.SetScene("SceneOtherFriend");
        test.UntilServed(() => test.Screen is SceneOtherFriend { IsCompleteInitialize: true } && !test.SceneManager.isLock());
        Assert.Equal(["0 min ago", "59 min ago", "1 h ago", "23 h ago", "1 d ago"], test.Texts.Where(text => text.EndsWith(" ago")));
        Assert.Contains("5/50", test.Texts);

        test.Tap("Button_History");
        test.Seconds(0.5);
        Assert.Contains("2027/01/15", test.Texts);
        Assert.Contains("Ranked battle", test.Texts);
        Assert.DoesNotContain("5/50", test.Texts);
    }
}
