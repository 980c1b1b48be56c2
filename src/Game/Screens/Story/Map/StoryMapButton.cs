namespace Morvesk;

/// <summary>A land on a map, as a button: hidden, open or completed.</summary>
public sealed class StoryMapButton : GameComponent
{
    readonly Group canvasGroup;
    readonly Node openButton, clearButton;
    Tween? tween;

    public StoryMapButton(Node node) : base(node)
    {
        canvasGroup = new(node) { Opacity = 0 };
        (openButton, clearButton) = (node.Picture("map-town-battle", 150, 112).Node, node.Picture("map-town", 150, 112).Node);
        SetStatus(0);
    }

    /// <param name="mapid">The id of a land in <see cref="staticdata.StoryMap"/>. An unknown one stays hidden.</param>
    public void Initialize(int mapid)
    {
        canvasGroup.Opacity = 0;
        if (Data.Story.GetStoryMap(mapid) is not { } map)
            return;
        (Node.Position, Node.Name) = (new(map.posx, -map.posy), $"Button_Map_{mapid}");
        Node.Show();
    }

    /// <param name="status">0 hidden, 1 open, 2 completed.</param>
    public void SetStatus(int status)
    {
        if (status is < 0 or > 2)
            return;
        (openButton.Active, clearButton.Active) = (status != 2, status == 2);
        canvasGroup.Opacity = status == 0 ? 0 : 1;
    }

    public async Task OpenMapAsync()
    {
        canvasGroup.Opacity = 0;
        await (tween = canvasGroup.Fade(1, 0.5f));
    }

    /// <summary>Shows it at once.</summary>
    public void OnOpenMap()
    {
        tween?.Kill();
        canvasGroup.Opacity = 1;
    }
}
