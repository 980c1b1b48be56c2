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
        while (!await BootSequence())
        {
            await DialogManager.SetCommonAsync("SERVERLIST_DOWNLOAD_ERROR");
            LocalStore.SetServerListVersion("0");
        }
        SceneManager.SetScene(SceneName.SceneTitle);
    }

    async Task<bool> BootSequence()
    {
        try
        {
            DefineURL.UpdateURL(new() { gameserverurl = await For(Stage.One<FindServer>()()) });
            await RPCs.GetConnection();
            DefineURL.UpdateURL(ServerParam.From(DATA));
            return true;
        }
        catch (Failure failure) when (failure is not SceneTitleException)
        {
            Stage.Log.Write("boot", failure.Message);
            return false;
        }
    }
}
