using R3;

namespace Morvesk;

/// <summary>The window with the battle log.</summary>
sealed class BattleLogTableViewController : BattlePart
{
    const float AnimationSeconds = 0.1f;

    readonly Node battleLogBack, rect;
    readonly BattleLogTableView tableView;
    readonly Text emptyText;
    Tween? tween;
    bool isShow;

    public BattleLogTableViewController(Node node) : base(node)
    {
        Stage.Register(this);
        battleLogBack = new Node("BattleLogVeil", node) { Active = false, Size = WindowArea.MaxCanvasSize };
        _ = new Image(battleLogBack) { Tint = Colours.Lacquer with { A = 0.5f } };
        battleLogBack.OnTap(Toggle);

        rect = new Node("BattleLog", node) { Size = new(612, 700), Position = new(0, 40), Scale = new(0) };
        var board = rect.Board();
        board.Heading("What has happened").At(Anchor.Top, 0, -6);
        tableView = new(board.Inset(8, 52, 8, 4).Box(0, 0, "Lines").Fill());
        emptyText = board.Paragraph("Nothing has happened yet.", 400);
        tableView.Close();
        rect.RoundButton("Button_BattleLogClose", "close", Close, style: ButtonStyle.Red, size: 72).At(Anchor.TopRight, 6, 10);
    }

    public bool IsOpen => tableView.Node.Active;

    /// <summary>Called once the battle exists.</summary>
    public void Initialize() => BattleLoopManager.ObservableBattleLog().Subscribe(tableView.AddTableData).DisposeWith(this);

    /// <summary>Opens the window, or closes it.</summary>
    public void Toggle()
    {
        if (!IsOpen)
            Stage.Get<BattleInput>().Reset();
        SoundManager.PlaySE(SE.Tap);
        ShowOrHide();
    }

    public void ShowOrHide()
    {
        if (Stage.Pointer.IsStray)
            return; // the buttons that open and close it lie in the same place
        tween?.Finish();
        isShow = !isShow;
        battleLogBack.Active = isShow;
        if (!isShow)
            tableView.Close();
        tween = rect.ScaleTo(isShow ? 1 : 0, AnimationSeconds);
        if (isShow)
            _ = Run(Open);
    }

    void Close()
    {
        SoundManager.PlaySE(SE.Cancel);
        ShowOrHide();
    }

    async Task Open()
    {
        if (!await tween! || !isShow)
            return;
        tableView.UpdateTableView();
        emptyText.Node.Active = tableView.IsEmpty;
        tableView.Open();
    }
}
