namespace Morvesk;

/// <summary>Clouds that keep drifting over the map.</summary>
sealed class StoryMapCloud : Component
{
    const float cloudSpeed = 12, maxX = 620;

    static readonly (float X, float Y, float Size)[] StartPositions = [(-260, 340, 0.9f), (310, 322, 0.8f), (-250, -150, 0.9f), (410, -130, 0.8f)];

    readonly List<Node> clouds = [];

    public StoryMapCloud(Node node) : base(node)
    {
        foreach (var (x, y, size) in StartPositions)
        {
            var cloud = node.Picture("map-cloud", 280, 110).Node;
            (cloud.Position, cloud.Scale) = (new(x, y), new(size));
            clouds.Add(cloud);
        }
    }

    protected override void OnUpdate()
    {
        foreach (var cloud in clouds)
        {
            var x = cloud.Position.X + cloudSpeed * Stage.Clock.Delta;
            cloud.Position = cloud.Position with { X = x > maxX ? x - 2 * maxX : x };
        }
    }
}
