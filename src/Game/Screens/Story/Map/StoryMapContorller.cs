using System.Numerics;
using staticdata;

namespace Morvesk;

/// <summary>
/// The story map: a large hide, tilted away from the player. A normalised position selects the visible part, with (0, 0) at the
/// lower left. The camera doesn't move; the map moves below it.
/// </summary>
public sealed class StoryMapContorller : GameComponent
{
    /// <summary>Distance and scale when the whole map is shown, and the tilt unless a stage sets its own.</summary>
    const float MAP_MODE_OFFSET = 35, MapModeScale = 0.7f;
    const float DEFAULT_MAP_ROTATE = 33, DEFAULT_MAP_OFFSET_Y = -13;

    const float East = 13.5f, West = -13.5f, North = 10;
    const float FieldOfView = 40;

    /// <summary>Seconds to move to another stage.</summary>
    public const float MoveTime = 0.5f;

    /// <summary>The heights between which the map's edges stay outside the window, seen from afar.</summary>
    const float MinY = -2, MaxY = 3;

    /// <summary>Height of the dimmed area at the bottom.</summary>
    const float DuskHeight = 505;

    static readonly Vector2 QuarterSize = new(20, 17);

    static readonly float BaseUnitSize = MathF.Tan(float.DegreesToRadians(FieldOfView) / 2) / (WindowArea.MinCanvasSize.Y / 2);

    readonly ScrollView mapScroll;
    readonly Group dusk;
    readonly Image[] mapMesh;
    float zOffset = 10, rotateX = DEFAULT_MAP_ROTATE, south = DEFAULT_MAP_OFFSET_Y;
    (float Tilt, float Scale) goal;
    Tween? moving;

    public StoryMapContorller(Node node) : base(node)
    {
        var world = new Node("World", node);
        _ = new Camera(world) { FieldOfView = FieldOfView };
        map3dobject = new("Land", world);
        mapMesh = [.. Enumerable.Range(0, 4).Select(quarter => new Image(new($"Quarter{quarter + 1}", map3dobject)
        {
            Size = QuarterSize, LocalPosition = new((quarter % 2 - 0.5f) * QuarterSize.X, (0.5f - quarter / 2) * QuarterSize.Y, 0),
        }) { TakesInput = false })];

        // Above the map but below the moving objects, so that map and light don't have to be redrawn in every frame.
        CreateLayer("Light").Picture("map-light", WindowArea.MaxCanvasSize.X, WindowArea.MaxCanvasSize.Y);
        var duskLayer = CreateLayer("Dusk");
        duskLayer.Picture("map-dusk", WindowArea.MaxCanvasSize.X, DuskHeight).Node.Position = new(0, (DuskHeight - WindowArea.MaxCanvasSize.Y) / 2);
        dusk = new(duskLayer);
        GlowLayer = new("Glows", world);
        SkyLayer = CreateLayer("Sky");

        mapScroll = new(new Node("MapScroll", node).Fill()) { Horizontal = true, IsElastic = false, Enabled = false };
        (mapScroll.Content.Anchor, mapScroll.Content.Size) = (Anchor.TopLeft, new(1600, 2300));
        mapScroll.Node.Active = false;
        PlaceMap(GetMapLocation(NormalizedPosition));

        Node CreateLayer(string name) => new(name, world) { LocalPosition = Vector3.UnitZ, Scale = new(BaseUnitSize) };
    }

    /// <summary>Objects on the map use its units: 1.23 for a degree of longitude, 1.43 for one of latitude.</summary>
    public Node map3dobject { get; }

    /// <summary>A layer on the map, in the same units. Changes here don't redraw the map itself.</summary>
    public Node GlowLayer { get; }

    /// <summary>A layer above the map and below the objects on it. Positions are those of the canvas.</summary>
    public Node SkyLayer { get; }

    /// <summary>The normalised position that is visible, or will be after the current move.</summary>
    public Vector2 NormalizedPosition { get; private set; } = new(0.5f, 0.5f);

    /// <summary>Whether the map is moving to a stage.</summary>
    public bool IsMoving => moving is { IsDone: false };

    /// <summary>How large objects on the map look, at any distance: 1, or less while the whole map is shown.</summary>
    public float ObjectScale { get; private set; } = 1;

    public Task Init() => All(mapMesh.Select((quarter, index) => (Task<bool>)quarter.Load("story-map@v1", $"img_mapmat_0{index + 1}")));

    /// <summary>Dims the bottom, so that the list of stages stands out.</summary>
    public void SetBottomDimmed(bool isDimmed) => _ = dusk.Fade(isDimmed ? 1 : 0, 0.3f);

    public float GetCanvasUnitSize(Vector3 worldPosition) => worldPosition.Z * BaseUnitSize;

    /// <summary>Where a place will be after the current move, from the middle of the window, in the units of objects on the map.</summary>
    public Vector2 GetFinalWindowPosition(Vector2 position)
    {
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(goal.Tilt));
        var worldPosition = GetMapLocation(NormalizedPosition) + new Vector3(position.X, position.Y * cos, position.Y * sin);
        return new Vector2(worldPosition.X, worldPosition.Y) / (GetCanvasUnitSize(worldPosition) * goal.Scale);
    }

    /// <summary>Moves the map until a place is above the list of stages.</summary>
    public void MoveTo(SingleStage stage, Vector2 area)
    {
        var offset = DataStory.GetSingleStageOffsetY(stage);
        south = offset < 0 ? offset : DEFAULT_MAP_OFFSET_Y;
        var tilt = DataStory.GetSingleStageMapRotate(stage);
        Move(Vector2.One - GetMapNormalizedPos(area), stage.map_scale / 100f, tilt > 0 ? tilt : DEFAULT_MAP_ROTATE, scale: 1);
    }

    /// <summary>Shows the map from afar and lets the player scroll it. It starts at a height where it fills the window.</summary>
    public void MapScrollEnabled()
    {
        var height = Math.Clamp(map3dobject.LocalPosition.Y, MinY, MaxY);
        var start = NormalizedPosition with { Y = InverseLerp(height, North, south) };
        (mapScroll.Node.Active, mapScroll.Enabled) = (true, true);
        (mapScroll.FractionFromLeft, mapScroll.FractionFromBottom) = (start.X, start.Y);
        Move(start, MAP_MODE_OFFSET, rotateX, MapModeScale);
    }

    public void MapScrollDisabled() => (mapScroll.Node.Active, mapScroll.Enabled) = (false, false);

    /// <summary>The normalised position for a location of the map: the reverse of <see cref="GetMapLocation"/>.</summary>
    public Vector2 GetMapNormalizedPos(Vector2 area) =>
        new(InverseLerp(area.X, East, West), InverseLerp(area.Y, North, south));

    /// <summary>The map's location for a normalised position.</summary>
    public Vector3 GetMapLocation(Vector2 position) => new(
        float.Lerp(East, West, Math.Clamp(position.X, 0, 1)),
        float.Lerp(North, south, Math.Clamp(position.Y, 0, 1)),
        float.Lerp(North, 0, Math.Clamp(position.Y, 0, 1)) + zOffset);

    protected override void OnUpdate()
    {
        if (!mapScroll.Enabled || IsMoving)
            return;
        NormalizedPosition = new(mapScroll.FractionFromLeft, mapScroll.FractionFromBottom);
        PlaceMap(GetMapLocation(NormalizedPosition));
    }

    /// <summary>Replaces a move that is still running.</summary>
    void Move(Vector2 position, float distance, float tilt, float scale)
    {
        moving?.Kill();
        (NormalizedPosition, zOffset, goal) = (position, distance, (tilt, scale));
        var (from, to) = (map3dobject.LocalPosition, GetMapLocation(position));
        var (startTilt, startScale) = (rotateX, ObjectScale);
        moving = this.Tween(0, 1, MoveTime, progress =>
        {
            (rotateX, ObjectScale) = (float.Lerp(startTilt, tilt, progress), float.Lerp(startScale, scale, progress));
            PlaceMap(Vector3.Lerp(from, to, progress));
        });
    }

    void PlaceMap(Vector3 position)
    {
        (map3dobject.LocalPosition, map3dobject.Rotation) = (position, new(rotateX, 0, 0));
        (GlowLayer.LocalPosition, GlowLayer.Rotation) = (position, map3dobject.Rotation);
    }

    static float InverseLerp(float value, float from, float to) => from == to ? 0 : Math.Clamp((value - from) / (to - from), 0, 1);
}
