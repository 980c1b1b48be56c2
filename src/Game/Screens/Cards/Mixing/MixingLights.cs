using System.Numerics;

namespace Morvesk;

/// <summary>The copies that are spent, as lights around the treasure. They rise out of the fire, and dive into it in the end.</summary>
sealed class MixingLights(Node heart) : Component(heart)
{
    public const int Most = 10;

    const float Radius = 158, Turn = 0.6f, RiseTime = 0.5f, DiveTime = 0.24f;

    /// <summary>Seen from the treasure.</summary>
    static readonly Vector2 Fire = new(0, -250);

    readonly List<Light> lights = [];

    public void Show(int count)
    {
        while (lights.Count < Math.Min(count, Most))
        {
            var orb = Node.Picture("forge-orb", 72, 72);
            orb.Blend = Blend.Additive;
            lights.Add(new(orb.Node) { Angle = lights.Count * MathF.Tau * 0.382f });
        }
        while (lights.Count > Math.Min(count, Most))
        {
            var last = lights[^1];
            lights.Remove(last);
            Run(async () =>
            {
                await last.Node.Sequence().With(last.Node.Move(Fire, RiseTime, Ease.InSine)).With(last.Node.Grow(0, RiseTime, Ease.InSine));
                last.Node.Destroy();
            });
        }
    }

    /// <summary>One after the other flies into the treasure.</summary>
    /// <param name="arrived">Hears how many are in it.</param>
    public async Task Dive(Action<int> arrived)
    {
        for (var count = 1; lights.Count > 0; count++)
        {
            var light = lights[0];
            lights.RemoveAt(0);
            await light.Node.Sequence().With(light.Node.Move(Vector2.Zero, DiveTime, Ease.InCubic)).With(light.Node.Grow(0.5f, DiveTime, Ease.InCubic));
            light.Node.Destroy();
            arrived(count);
        }
    }

    public void Clear()
    {
        lights.ForEach(light => light.Node.Destroy());
        lights.Clear();
    }

    protected override void OnUpdate()
    {
        foreach (var light in lights)
        {
            light.Angle += Turn * Stage.Clock.Delta;
            light.Risen = Math.Min(1, light.Risen + Stage.Clock.Delta / RiseTime);
            var (sin, cos) = MathF.SinCos(light.Angle);
            light.Node.Position = Vector2.Lerp(Fire, new Vector2(cos, sin) * Radius, Ease.OutCubic.At(light.Risen));
        }
    }

    sealed class Light(Node node)
    {
        public Node Node => node;
        public float Angle { get; set; }
        public float Risen { get; set; }
    }
}
