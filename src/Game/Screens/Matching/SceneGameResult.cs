namespace Morvesk;

/// <summary>After a battle. The banner has said how it has ended, so it only leads home.</summary>
public sealed class SceneGameResult(Node node) : SceneBase(node)
{
    protected override Task InitializeScreenCoroutine()
    {
        SceneManager.SetScene(SceneName.SceneHome, new PartsMenu.MENUPARAM(PartsMenu.PARTSMENUTYPE.MULTI));
        return Task.CompletedTask;
    }
}
