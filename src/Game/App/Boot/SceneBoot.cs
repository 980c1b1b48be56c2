using Lib;

namespace Morvesk;

/// <summary>The first screen, and the first one again when the cache was cleared: learns from the server where everything is.</summary>
public sealed class SceneBoot(Node node) : SceneBase(node)
{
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
        while (await BootSequence() is { } trouble)
        {
            await DialogManager.SetCommonAsync("SERVERLIST_DOWNLOAD_ERROR", message: trouble);
            LocalStore.SetServerListVersion("0");
        }
        SceneManager.SetScene(SceneName.SceneTitle);
    }

    /// <summary>Nobody shall wait in the dark. A usual launch is over before.</summary>
    async Task ShowCurtain()
    {
        await Seconds(1);
        var size = WindowArea.LargestCanvas;
        await new Group(Node.Picture("curtain", size.X, size.Y).Node) { Opacity = 0 }.Fade(1, 0.3f);
    }

    /// <returns>None if all is well. Otherwise what the player may be able to mend, or an empty text.</returns>
    async Task<string?> BootSequence()
    {
        try
        {
            DefineURL.UpdateURL(new() { gameserverurl = await For(Stage.One<FindServer>()()) });
        }
        catch (Failure failure)
        {
            Stage.Log.Write("boot", failure.Message);
            return failure.Message;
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
            return "";
        }
    }
}
