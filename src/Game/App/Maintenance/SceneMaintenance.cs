namespace Morvesk;

/// <summary>Says that the server is being repaired. A tap anywhere leads back to the title.</summary>
public sealed class SceneMaintenance : SceneBase
{
    const float MinHeight = 520, ExtraHeight = 320;

    readonly Window window;
    readonly Text titleText;
    readonly Text messageText;

    public SceneMaintenance(Node node) : base(node, DrawingOrder.Maintenance)
    {
        window = Window("", MinHeight);
        foreach (var place in (Node[])[window.Shade, window.Node])
        {
            _ = new HitArea(place);
            place.OnTap(OnBack);
        }
        titleText = window.Title;
        window.Content.Bottom(40).Note("Tap to go back to the title");
        var body = window.Content.RemainingSpace().Column(gap: 24);
        body.Picture("seal-lamp-shadow", 80, 88);
        messageText = body.Paragraph(width: 470, size: 26);
    }

    protected override Task BeforeInitializeScreen()
    {
        var row = DialogManager.GetDialogData("ERR_MAINTENANCE_MODE");
        var shown = Argument as MaintenanceParams ?? new(row?.title ?? "", row?.message ?? "");
        (titleText.Value, messageText.Value) = (shown.title, shown.message);
        window.Height = Math.Max(MinHeight, ExtraHeight + messageText.GetPreferredHeight(messageText.Node.Size.X));
        return Task.CompletedTask;
    }

    public override Task OnBack()
    {
        SceneManager.SetScene(SceneName.SceneTitle);
        return Task.CompletedTask;
    }
}
