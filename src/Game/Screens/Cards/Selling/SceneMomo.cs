namespace Morvesk;

/// <summary>The player's merit by the month in which it was earned, with its expiry dates. Any tap closes it.</summary>
public sealed class SceneMomo : SceneBase
{
    const float VerticalPadding = 204, RowHeight = 104, MaxHeight = 820;

    readonly Window window;
    readonly Text countText;
    readonly Node partParent;

    public SceneMomo(Node node) : base(node)
    {
        window = Window("Merit");
        window.Shade.OnTap(Close);
        window.Node.OnTap(Close);
        window.CloseButton(Cancel);
        countText = window.Content.Top(56).Counter("ingot", 240);
        partParent = window.Content.RemainingSpace().ScrollList(gap: 8);
    }

    protected override Task BeforeInitializeScreen()
    {
        countText.Value = ShopTextController.EpText(RPCPc.GetCurrentEP());
        var entries = RPCPc.GetMomoList().OrderByDescending(points => points.limit).ToArray();
        window.Height = Math.Min(MaxHeight, VerticalPadding + entries.Length * RowHeight);
        foreach (var points in entries)
            new PartsMomo(partParent).SetText(points.month, points.num, points.limit);
        return Task.CompletedTask;
    }

    void Close() => SceneManager.RemoveScene(SceneID);
}
