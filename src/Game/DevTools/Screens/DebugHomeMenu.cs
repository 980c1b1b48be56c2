namespace Morvesk;

/// <summary>The menu of the developer screens. It can also show all dialogs one after another.</summary>
sealed class DebugHomeMenu : SceneBase
{
    staticdata.DialogCommon[] dialogCommons = [];
    int dialogCount;

    public DebugHomeMenu(Node node) : base(node)
    {
        var window = Window("Workshop", 900);
        window.CloseButton(Cancel, "Button_Back");
        var list = window.Content.ScrollList();
        Add("Button_Null", "Empty screen", () => SceneManager.SetScene(SceneName.DebugNullScreen));
        Add("Button_CheckDialog", "Next dialog", ShowNextDialog);
        Add("Debug_FPS", "Frames", () => Stage.Instance<DebugInfo>().ViewFps());
        Add("Debug_SYSTEM", "System", () => Stage.Instance<DebugInfo>().ViewInfo());
        Add("ModelViewer", "Models", OpenModelViewer);
        Add("Button_Movies", "Movies", () => SceneManager.AddScene(SceneName.DebugMoviePlayer));

        void Add(string name, string label, Action onTap) => list.FlatButton(name, label, "", onTap, 480, 84);
    }

    protected override Task BeforeInitializeScreen()
    {
        dialogCommons = SD.sd_DialogCommon;
        return Task.CompletedTask;
    }

    void ShowNextDialog()
    {
        var dialog = dialogCommons[dialogCount];
        dialogCount = (dialogCount + 1) % dialogCommons.Length;
        // All buttons just close it: some would open the title screen.
        DialogManager.SetCommon(dialog.noticeid, buttonL: DialogManager.Close, buttonC: DialogManager.Close, buttonR: DialogManager.Close);
    }

    void OpenModelViewer()
    {
        SceneManager.RemovePartsAll();
        SceneManager.SetScene(SceneName.ModelViewer);
    }
}
