namespace Morvesk;

/// <summary>Says that the server is being repaired. A tap anywhere leads back to the title.</summary>
public sealed class SceneMaintenance : SceneBase
{
    const float Shortest = 520, AroundMessage = 320;

    readonly Window window;
    readonly Text titleText;
    readonly Text messageText;

    public SceneMaintenance(Node node) : base(node, DrawingOrder.Maintenance)
    {
        window = Window("", Shortest);
        foreach (var place in (Node[])[window.Shade, window.Node])
        {
            _ = new Zone(place);
            place.OnTap(OnBack);
        }
        titleText = window.Title;
        window.Inside.Bottom(40).Note("Tap to go back to the title");
        var words = window.Inside.Rest().Column(gap: 24);
        words.Picture("seal-lamp-shadow", 80, 88);
        messageText = words.Sentence(width: 470, size: 26);
    }

    protected override Task BeforeInitializeScreen()
    {
        var row = DialogManager.GetDialogData("ERR_MAINTENANCE_MODE");
        var shown = Argument as MaintenanceParams ?? new(row?.title ?? "", row?.message ?? "");
        (titleText.Value, messageText.Value) = (shown.title, shown.message);
        window.Height = Math.Max(Shortest, AroundMessage + messageText.WantedHeight(messageText.Node.Size.X));
        return Task.CompletedTask;
    }

    public override Task OnBack()
    {
        SceneManager.SetScene(SceneName.SceneTitle);
        return Task.CompletedTask;
    }
}
