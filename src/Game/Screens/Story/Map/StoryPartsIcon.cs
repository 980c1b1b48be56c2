using System.Numerics;
using staticdata;

namespace Morvesk;

/// <summary>A place on the map: a town, its name, and a mark for the event there.</summary>
public sealed class StoryPartsIcon : MapObject
{
    /// <summary>How the place appears to the player.</summary>
    public enum Status { Hidden, Plain, Battle, Scene, ClearedBattle, ClearedScene, Neighbour }

    /// <summary>Raises the picture of the town until its foot is at the place itself.</summary>
    const float TownPictureY = 42;

    static readonly Vector2 DefaultNamePosition = new(0, -26);

    readonly Node glowNode;
    readonly Group canvasGroup, glowGroup;
    readonly Image baseImage, symbolImage, glow;
    readonly Text areaName;
    Status status;
    float size;
    Sequence? growing;

    public StoryPartsIcon(StoryMapContorller map, StoryAreaMap area) : base(map, $"Place_{area.ID}", DataStory.GetAreaPos(area))
    {
        canvasGroup = new(Node) { Opacity = 0 };
        // Flat on the map, so that it covers no town or name.
        glowNode = new($"Glow_{area.ID}", map.GlowLayer) { LocalPosition = Node.LocalPosition };
        glowGroup = new(glowNode) { Opacity = 0 };
        glow = glowNode.Picture("map-glow", 230, 110);
        _ = new DoScale(glow.Node) { pingpong = true, looptime = 0.9f };
        baseImage = Node.Picture(150, 112);
        baseImage.Node.Position = new(0, TownPictureY);
        symbolImage = Node.Picture(76, 88);
        symbolImage.Node.Position = new(0, TownPictureY + 92);
        areaName = Node.Label(area.symbol_name, 25);
        (areaName.Node.Position, areaName.Outline) = (DefaultNamePosition, new(Colours.Ink, 4));
        // Preload the pictures for every state.
        foreach (var name in (ReadOnlySpan<string>)["map-town", "map-town-scene", "map-town-battle", "map-mark-battle", "map-mark-scene", "map-mark-clear"])
            new Image(Node) { Enabled = false }.Show("", name);
        SymbolUpdate(Status.Hidden);
    }

    public bool IsVisible => canvasGroup.Opacity > 0;

    public bool HasHiddenStatus => status == Status.Hidden;

    bool IsMarked => status is not (Status.Hidden or Status.Plain or Status.Neighbour);

    /// <summary>Without a picture, the mark would be a white box.</summary>
    float MarkSize => IsMarked ? size : 0;

    float Opacity { set => canvasGroup.Opacity = glowGroup.Opacity = value; }

    /// <summary>The visible area of town and mark, from the town's foot.</summary>
    public Rect LocalBounds => Rect.Between(new(-58 * size, -4), new(58 * size, IsMarked ? TownPictureY + 92 + 44 * size : 80 * size));

    public float NameWidth => areaName.PreferredWidth;

    public void MoveOrHideName(Vector2? position) => (areaName.Enabled, areaName.Node.Position) = (position is not null, position ?? DefaultNamePosition);

    /// <param name="isChosen">Whether the player should go there. Only then does it glow.</param>
    public void SymbolUpdate(Status newStatus, bool isChosen = false)
    {
        status = newStatus;
        glow.Enabled = isChosen;
        size = isChosen ? 1.15f : status is Status.Neighbour or Status.Plain ? 0.8f : 1;
        AnimateSize();
        baseImage.Show("", status switch
        {
            Status.Battle => "map-town-battle",
            Status.Scene => "map-town-scene",
            _ => "map-town",
        });
        if (IsMarked)
            symbolImage.Show("", status switch { Status.Battle => "map-mark-battle", Status.Scene => "map-mark-scene", _ => "map-mark-clear" });
        if (status == Status.Hidden)
            Opacity = 0;
    }

    public void SetBaseCanvasGroup(float alpha) => Opacity = alpha;

    /// <summary>Rises out of the map.</summary>
    public void Appear()
    {
        growing?.Kill();
        Opacity = 1;
        baseImage.Node.Scale = new(size, 0.1f, 1);
        symbolImage.Node.Scale = default;
        _ = this.Sequence().Then(baseImage.Node.ScaleTo(size, 0.35f, Ease.OutBack)).Then(symbolImage.Node.ScaleTo(MarkSize, 0.25f, Ease.OutBack));
    }

    /// <summary>Turns the mark over to show that the place is completed.</summary>
    public async Task SymbolMainClose()
    {
        Opacity = 1;
        await symbolImage.Node.ScaleX(0, 0.15f, Ease.InSine);
        SymbolUpdate(status == Status.Battle ? Status.ClearedBattle : Status.ClearedScene);
        growing?.Kill();
        symbolImage.Node.Scale = new(0, size, 1);
        await symbolImage.Node.ScaleX(size, 0.2f, Ease.OutBack);
    }

    protected override void OnLateUpdate()
    {
        base.OnLateUpdate();
        // Stretched, since it would look too flat on the tilted map.
        glowNode.Scale = Node.Scale * new Vector3(1, 1.2f, 1);
    }

    /// <summary>Places already visible change their size while the map moves.</summary>
    void AnimateSize()
    {
        growing?.Kill();
        growing = this.Sequence().With(baseImage.Node.ScaleTo(size, StoryMapContorller.MoveTime)).With(symbolImage.Node.ScaleTo(MarkSize, StoryMapContorller.MoveTime));
        if (!IsVisible)
            growing.Finish();
    }
}
