namespace Morvesk;

/// <summary>A land on a map, as a button: it can be hidden, open or done.</summary>
public sealed class StoryMapButton : GameComponent
{
    readonly Group canvasgroup;
    readonly Node buttonopen, buttonclear;
    Tween? tween;

    public StoryMapButton(Node node) : base(node)
    {
        canvasgroup = new(node) { Opacity = 0 };
        (buttonopen, buttonclear) = (node.Picture("map-town-battle", 150, 112).Node, node.Picture("map-town", 150, 112).Node);
        SetStatus(0);
    }

    /// <param name="mapid">Of a land in <see cref="staticdata.StoryMap"/>. One that does not exist stays hidden.</param>
    public void Initialize(int mapid)
    {
        canvasgroup.Opacity = 0;
        if (Data.Story.GetStoryMap(mapid) is not { } map)
            return;
        (Node.Position, Node.Name) = (new(map.posx, -map.posy), $"Button_Map_{mapid}");
        Node.Show();
    }

    /// <param name="status">0 hidden, 1 open, 2 done.</param>
    public void SetStatus(int status)
    {
        if (status is < 0 or > 2)
            return;
        (buttonopen.Active, buttonclear.Active) = (status != 2, status == 2);
        canvasgroup.Opacity = status == 0 ? 0 : 1;
    }

    public async Task OpenMapAsync()
    {
        canvasgroup.Opacity = 0;
        await (tween = canvasgroup.Fade(1, 0.5f));
    }

    /// <summary>It is there at once.</summary>
    public void OnOpenMap()
    {
        tween?.Kill();
        canvasgroup.Opacity = 1;
    }
}
