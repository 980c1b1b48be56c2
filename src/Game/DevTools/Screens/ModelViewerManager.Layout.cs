namespace Morvesk;

partial class ModelViewerManager
{
    readonly ModelViewer modelViewer;
    readonly Text unitNameText;

    public ModelViewerManager(Node node) : base(node)
    {
        var page = Layer().Inset(0, 0, 0, 0).Board();
        var top = page.Top(92);
        unitNameText = top.Label("", 24);
        top.RoundButton("CloseButton", "close", CloseViewer, style: ButtonStyle.Red, size: 64).At(Anchor.TopRight);

        var stage = page.Box(560, 620, "Stage");
        stage.Position = new(0, 90);
        _ = new HitArea(stage);
        // The tallest rider stays below the caption, even when enlarged.
        modelViewer = new(stage.Box(560, 620, "Model")) { isHorizontal = true, unitScale = 0.8f };
        _ = new HitArea(modelViewer.Node);
        modelViewer.Node.Position = new(0, -300);

        var buttons = page.Bottom(190).Grid(136, 56, columns: 4, gap: 8);
        foreach (var type in Enum.GetValues<AnimeType>())
        {
            var name = $"{type}"[..1] + $"{type}"[1..].ToLowerInvariant();
            Add(name, () => UnitAnimationPlay(type));
        }
        for (var i = 0; i < PresetViews.Length; i++)
        {
            var position = i;
            Add($"Home{i + 1}", () => SetHomePosition(position));
        }

        var turning = page.Bottom(84).Row(40);
        turning.RoundButton("LeftButton", "back", PrevModel, size: 76);
        turning.RoundButton("CenterButton", "retry", modelViewer.RotateReset, size: 76);
        turning.RoundButton("RightButton", "next", NextModel, size: 76);

        void Add(string name, Action onTap) => buttons.FlatButton(name, name, "", onTap, 136, 56);
    }

    public override Task OnBack()
    {
        CloseViewer();
        return Task.CompletedTask;
    }
}
