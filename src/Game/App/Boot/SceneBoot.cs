namespace Morvesk;

/// <summary>The first screen, shown again after the cache is cleared: finds the server and gets all addresses from it.</summary>
public sealed class SceneBoot(Node node) : SceneBase(node)
{
    const string NotFound = "SERVERLIST_DOWNLOAD_ERROR";

    protected override Task BeforeInitializeScreen()
    {
        var client = Stage.RPCClient;
        (client.nativesettionid, client.SSK) = ("", "");
        if (DATA.common is { } common)
            common.sid = "";
        return Task.CompletedTask;
    }

    protected override async Task InitializeScreenCoroutine()
    {
        _ = Run(ShowCurtain);
        while (await BootSequence() is { } error)
        {
            await DialogManager.SetCommonAsync(error.NoticeId, message: error.Message);
            LocalStore.SetServerListVersion("0");
        }
        SceneManager.SetScene(SceneName.SceneTitle);
    }

    /// <summary>Covers the black screen if the launch takes longer than usual.</summary>
    async Task ShowCurtain()
    {
        await Seconds(1);
        var size = WindowArea.MaxCanvasSize;
        await new Group(Node.Picture("curtain", size.X, size.Y).Node) { Opacity = 0 }.Fade(1, 0.3f);
    }

    /// <returns>Null if all is well, else the notice for the player, with a message of its own if it has one.</returns>
    async Task<(string NoticeId, string Message)?> BootSequence()
    {
        try
        {
            var server = await For(Stage.Get<FindServer>()());
            Stage.CurrentServer.Set(server);
            DefineURL.UpdateURL(new() { gameserverurl = server.Line.Address });
        }
        catch (NoServerException error)
        {
            Stage.Log.Write("boot", error.Message);
            var message = DialogManager.GetDialogMessage(error.NoticeId, Markup.Escape(error.DamagedFile));
            return (error.NoticeId, message);
        }
        catch (Failure failure)
        {
            Stage.Log.Write("boot", failure.Message);
            return (NotFound, failure.Message);
        }

        try
        {
            await RPCs.GetConnection();
            DefineURL.UpdateURL(ServerParam.From(DATA));
            return null;
        }
        catch (Failure failure) when (failure is not SceneTitleException)
        {
            Stage.Log.Write("boot", failure.Message);
            return (NotFound, "");
        }
    }
}
