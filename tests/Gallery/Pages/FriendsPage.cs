using Morvesk.Tests;

namespace Morvesk.Gallery;

/// <summary>Friends and past opponents: nobody, a few, and as many as there can be.</summary>
static class FriendsPage
{
    const int SecondsPerMinute = 60;

    static readonly string[] Names = ["Mei of Wu", "Old Crane", "Tarek", "<size=90>Wei", "諸葛亮", "Wwwwwwwwwwww", "Nine Reeds"];

    public static void Build(Node page)
    {
        var stage = page.Stage;
        stage.Scenes.Define(SceneName.SceneHome, static node => new Redirect(node, "Friends"));
        stage.Register(new HttpClient(new ScriptedServer { Result = static _ => "{}" }));
        stage.DefineURL.GAMESERVER_URL = "http://localhost/";
        (stage.RPCClient.nativesettionid, stage.RPCClient.SSK) = (ScriptedServer.Session, ScriptedServer.Key);
        var column = page.Column(gap: 20);
        foreach (var count in (int[])[0, 7, 50])
            column.DarkButton($"Button_{count}", $"{count} friends", "", () => Open(stage, count), width: 420);
    }

    static void Open(Stage stage, int count)
    {
        var now = stage.TimeUtil.GetCurrentTime();
        stage.DATA.pc = new() { tutorial_id = int.MaxValue };
        stage.DATA.user_follow = [.. Enumerable.Range(0, count).Select(i => new follow_list
        {
            uid = $"{i}", name = Names[i % Names.Length], emblem = 1 + i % 24, title = 1 + i % 14, rank = 1 + i % 16, last_update_time = now - i * i * 7 * SecondsPerMinute,
        })];
        stage.Instance<SceneManager>().SetScene(SceneName.SceneOtherFriend);
    }
}
