namespace Morvesk;

/// <summary>What developers find in the game when it was started with <c>--tools</c>. Without it nothing of this exists.</summary>
public static class Workshop
{
    public static void Open(Stage stage)
    {
        stage.Put(new LogBook(stage));
        stage.Instance<SceneManager>().Define(SceneName.DebugClasses(typeof(Workshop).Assembly));
        // Its name belongs to the figure that it shows.
        stage.Scenes.Define(SceneName.ModelViewer, static root => new ModelViewerManager(root));
        stage.Scenes.Define(SceneName.DebugGameMenu, static root => new SceneGameDebugMenu(root));
        var node = new Node("Workshop", stage.Root).Fill();
        _ = new LogTicker(node);
        _ = new DebugInfo(node);
        _ = new DebugBattleViewActive(node);
        _ = new DebugConsole(node);
    }
}
