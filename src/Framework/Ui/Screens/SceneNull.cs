namespace Morvesk;

/// <summary>An empty stage on the way to another screen: nothing of the old one stays in memory.</summary>
public sealed class SceneNull(Node node) : SceneBase(node)
{
    protected override Task BeforeInitializeScreen()
    {
        Stage.Assets.UnloadUnused();
        return Task.CompletedTask;
    }

    protected override void InitializeScreen() => SceneManager.SetScene(SceneManager.nextscene);
}
