namespace Morvesk;

/// <summary>Shows nothing and frees what memory can be freed, for those who measure it.</summary>
sealed class DebugNullScreen : SceneBase
{
    public DebugNullScreen(Node node) : base(node) =>
        Page(hasMenu: false).Bottom(92).DarkButton("Button_Back", "To the title", "back", () => SceneManager.SetScene(SceneName.SceneTitle), width: 320);

    protected override Task BeforeInitializeScreen()
    {
        SceneManager.RemovePartsAll();
        GC.Collect();
        Stage.Assets.DropUnused();
        GC.Collect();
        return Task.CompletedTask;
    }

    protected override Task InitializeScreenCoroutine()
    {
        GC.Collect();
        return Task.CompletedTask;
    }
}
