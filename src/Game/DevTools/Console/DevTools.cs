namespace Morvesk;

/// <summary>The developer tools that the option <c>--tools</c> adds to the game. Without it none of them exist.</summary>
public static class DevTools
{
    public static void Open(Stage stage)
    {
        stage.Register(new LogBook(stage));
        stage.Instance<SceneManager>().Define(SceneName.GetDebugClasses(typeof(DevTools).Assembly));
        // By hand: the class with the screen's name is the figure that it shows.
        stage.Scenes.Define(SceneName.ModelViewer, static root => new ModelViewerManager(root));
        stage.Scenes.Define(SceneName.DebugGameMenu, static root => new SceneGameDebugMenu(root));
        var node = new Node("Workshop", stage.Root).Fill();
        _ = new LogTicker(node);
        _ = new DebugInfo(node);
        _ = new DebugBattleViewActive(node);
        _ = new DebugConsole(node);
    }
}
