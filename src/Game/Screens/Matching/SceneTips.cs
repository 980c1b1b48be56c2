namespace Morvesk;

/// <summary>Comes before every battle and frees what the menus loaded. The curtain stays closed until the battle.</summary>
public sealed class SceneTips(Node node) : SceneBase(node)
{
    protected override Task BeforeInitializeScreen()
    {
        Stage.Assets.UnloadUnused();
        SoundManager.StopBGM();
        return Task.CompletedTask;
    }

    // Not earlier: the change to this screen would still be going on, and the curtain would open for a moment.
    protected override Task InitializeScreenCoroutine()
    {
        SceneManager.SetScene(SceneName.SceneGame);
        return Task.CompletedTask;
    }
}
