using System.Numerics;

namespace Morvesk;

/// <summary>The light of a spent copy. It rises out of the fire, circles the treasure, and finally dives into it.</summary>
sealed class CardGousei_Orb_Particle(Node node, float angle) : Component(node)
{
    const float MoveSpeed = 0.7f, RandomValue = 0.1f, WaitTime = 1, RandomWaitTime = 0.5f, MoveToPointTime = 0.9f;

    /// <summary>In canvas units. The speeds are meant for distances in metres.</summary>
    const float UnitsPerMetre = 100;

    const float Radius = 158, RiseTime = 0.5f, OrbitSpeed = 0.6f, FastOrbitSpeed = 5;

    static readonly ParticleSettings Tail = new()
    {
        Count = 60, Duration = 1, Life = (0.2f, 0.4f), Sizes = [30, 4], IsAdditive = true, IsTrail = true,
        Colors = [Color.Hex(0xFFD080) with { A = 0.7f }, Color.Hex(0xFF7A20) with { A = 0 }],
    };

    /// <summary>Positions are relative to the treasure.</summary>
    static readonly Vector2 FirePosition = new(0, -250);

    /// <summary>A light flies past one of them on its way into the treasure.</summary>
    static readonly Vector2[] SecondPoint = [new(-190, 130), new(190, 130), new(-215, -20), new(215, -20), new(-160, -170), new(160, -170)];

    float riseProgress;
    float speed = OrbitSpeed;
    bool isFlying;

    /// <summary>Completes when the light has reached the treasure.</summary>
    public async Task Fly()
    {
        _ = this.Tween(OrbitSpeed, FastOrbitSpeed, WaitTime, value => speed = value, Ease.InQuad);
        await Seconds(WaitTime + Stage.Random.Between(0, RandomWaitTime));
        isFlying = true;

        var (pos, point, scale) = (Node.Position, SecondPoint[Stage.Random.Next(SecondPoint.Length)], Node.Scale.X);
        var distance = pos.Length() / UnitsPerMetre;
        for (var move = 0f; move <= MoveToPointTime + RandomValue; await NextFrame)
        {
            move += Stage.Clock.Delta * distance * MoveSpeed * 2;
            Node.Position = Vector2.Lerp(pos, point, Ease.OutSine.At(Math.Min(move, 1)));
        }
        for (var move = 0f; move <= 1; await NextFrame)
        {
            move += Stage.Clock.Delta * (RandomValue + 1) * MoveSpeed * (2 / distance);
            Node.Position = Vector2.Lerp(point, default, Ease.InQuad.At(Math.Min(move, 1)));
            Node.Scale = new(move > 1 ? 0 : scale - move);
        }
    }

    public async Task ReturnToFire()
    {
        isFlying = true;
        await Node.Sequence().With(Node.Move(FirePosition, RiseTime, Ease.InSine)).With(Node.ScaleTo(0, RiseTime, Ease.InSine));
        Node.Destroy();
    }

    protected override void OnStart() => Run(async () =>
    {
        var tail = new Particles(Node, Tail with { Sprite = await Stage.Assets.Load<Sprite>("", "fx-ember") });
        for (; ; await Seconds(Tail.Duration))
            tail.Emit();
    });

    protected override void OnUpdate()
    {
        if (isFlying)
            return;
        angle += speed * Stage.Clock.Delta;
        riseProgress = Math.Min(1, riseProgress + Stage.Clock.Delta / RiseTime);
        var (sin, cos) = MathF.SinCos(angle);
        Node.Position = Vector2.Lerp(FirePosition, new Vector2(cos, sin) * Radius, Ease.OutCubic.At(riseProgress));
    }
}
