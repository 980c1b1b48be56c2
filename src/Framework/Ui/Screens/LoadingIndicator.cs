namespace Morvesk;

/// <summary>Three lanterns; the light wanders from one to the next. They stand below the seal of the curtain, and below its tips.</summary>
sealed class LoadingIndicator : Component
{
    const float Interval = 0.3f, Distance = 48;

    readonly Node light;

    public LoadingIndicator(Node parent) : base(new("WaitingSign", parent) { Size = new(220, 96), Position = new(0, -346) })
    {
        Node.Board();
        for (var i = -1; i <= 1; i++)
            Node.Picture("points-out", 44, 48).Node.Position = new(i * Distance, 4);
        light = Node.Picture("points-lit", 44, 48).Node;
    }

    protected override void OnUpdate() => light.Position = new(((int)(Stage.Clock.RealNow / Interval) % 3 - 1) * Distance, 4);
}
