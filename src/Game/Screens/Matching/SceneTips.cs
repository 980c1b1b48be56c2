namespace Morvesk;

/// <summary>The way into every battle: what the menus have left goes, behind the curtain that rises only before the battle.</summary>
public sealed class SceneTips(Node node) : SceneBase(node)
{
    protected override Task BeforeInitializeScreen()
    {
        Stage.Assets.DropUnused();
        SoundManager.StopBGM();
        return Task.CompletedTask;
    }

    // Not earlier: the curtain would rise for a moment while the change to this screen is still going on.
    protected override Task InitializeScreenCoroutine()
    {
        SceneManager.SetScene(SceneName.SceneGame);
        return Task.CompletedTask;
    }
}
