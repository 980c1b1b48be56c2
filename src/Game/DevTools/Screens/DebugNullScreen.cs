namespace Morvesk;

/// <summary>An empty screen that frees all the memory it can, for measuring.</summary>
sealed class DebugNullScreen : SceneBase
{
    public DebugNullScreen(Node node) : base(node) =>
        Page(hasMenu: false).Bottom(92).DarkButton("Button_Back", "To the title", "back", () => SceneManager.SetScene(SceneName.SceneTitle), width: 320);

    protected override Task BeforeInitializeScreen()
    {
        SceneManager.RemovePartsAll();
        GC.Collect();
        Stage.Assets.UnloadUnused();
        GC.Collect();
        return Task.CompletedTask;
    }

    protected override Task InitializeScreenCoroutine()
    {
        GC.Collect();
        return Task.CompletedTask;
    }
}
