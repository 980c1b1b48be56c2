namespace Morvesk;

/// <summary>
/// F1 opens it above everything: dialogs, masks and screens that hang. Its buttons work even while the game has locked input. It has no power
/// over a server: any client could send the same.
/// </summary>
sealed class DebugConsole : SingletonComponent<DebugConsole>, IOverlay
{
    readonly Node panel;
    readonly Toggle[] tabs;
    readonly Node[] pages;

    public DebugConsole(Node parent) : base(new Node("Console", parent).Fill())
    {
        _ = new AlwaysClickable(Node);
        panel = new Node("Panel", Node).Fill();
        _ = new Canvas(panel) { Order = DrawingOrder.Console };
        _ = new HitArea(panel);
        var board = panel.Inset(4, 4, 4, 4).Board();
        var top = board.Top(62);
        var row = top.Row();
        row.At(Anchor.Left);
        tabs = [row.Tab("Tab_Tools", "Tools", () => Show(0)), row.Tab("Tab_Log", "Log", () => Show(1))];
        top.RoundButton("Button_CloseConsole", "close", Close, style: ButtonStyle.Red, size: 62).At(Anchor.Right);

        var page = board.RemainingSpace();
        pages = [new Node("Tools", page).Fill(), new Node("Log", page).Fill()];
        _ = new OptionsPage(pages[0], new DebugOptions(Node));
        _ = new LogView(pages[1]);
        Show(0);
        panel.Hide();
        ButtonManager.Overlay = this;
    }

    public bool IsOpen => panel.Active;

    public void Close() => panel.Hide();

    protected override void OnUpdate()
    {
        foreach (var input in Stage.Inputs.ThisFrame)
        {
            if (input is { Kind: InputKind.KeyPressed, Key: Key.F1, IsRepeat: false })
                ToggleVisibility();
        }
    }

    void ToggleVisibility()
    {
        if (!IsOpen && SceneManager.GetCurrentScene() is { IsCompleteInitialize: false } hanging)
            Stage.Log.Write("console", $"{hanging} is not open yet: {GetWaitReason(hanging)}");
        panel.Active = !panel.Active;
    }

    string GetWaitReason(SceneBase screen) => string.Join(", ", ((string?[])
    [
        screen.IsActive ? "it can be seen, but is still coming in" : "it waits for its load step",
        Stage.Assets.IsLoading ? "pictures are on their way" : null,
        SceneManager.isLock() ? "the screens are locked" : null,
    ]).OfType<string>());

    void Show(int page)
    {
        for (var i = 0; i < pages.Length; i++)
            tabs[i].IsOn.Value = pages[i].Active = i == page;
    }
}
