using System.Numerics;

namespace Morvesk;

/// <summary>The effects of blows on the board. All land half a second after the figure has begun to strike.</summary>
static class AttackEffects
{
    const float HitTime = 0.5f;

    static readonly Color Sand = Color.Hex(0xE6CFA4), Ember = Color.Hex(0xFFC24A), Fire = Color.Hex(0xE8502A), Paper = Color.Hex(0xF7EBD3);

    static readonly Vector2 Chest = new(0, 60);

    public static Burst[] Slash(Vector2 direction) =>
    [
        new("fx-slash", Stroke(direction, 150) with { Colors = [Fire, Fire with { A = 0 }] }) { Offset = Chest },
        new("fx-slash", Stroke(direction, 128) with { Colors = [Color.White, Color.White with { A = 0 }] }) { Offset = Chest + new Vector2(0, 5) },
        new("fx-spark", Sparks(direction, 12)) { Offset = Chest },
        new("fx-dust", Cloud(7)),
    ];

    public static Burst[] Pierce(Vector2 direction) =>
    [
        new("fx-spark", new() { Count = 1, Life = (0.2f, 0.2f), Sizes = [60, 150, 20], Colors = [Color.White, Ember, Fire with { A = 0 }] }) { Offset = Chest },
        new("fx-spark", Sparks(direction, 14)) { Offset = Chest },
        new("fx-dust", Cloud(7)),
    ];

    /// <summary>An arrow that stays stuck for a moment.</summary>
    public static Burst[] Arrow(Vector2 direction) =>
    [
        new("fx-arrow", new() { Count = 1, Life = (0.55f, 0.55f), Angle = (GetAngle(direction), GetAngle(direction)), Sizes = [62],
            Colors = [Color.White, Color.White, Color.Clear] }) { Offset = Chest - Normalize(direction) * 16 },
        new("fx-spark", Sparks(direction, 8)) { Offset = Chest },
        new("fx-dust", Cloud(4)),
    ];

    public static Burst[] Stone(Vector2 direction) =>
    [
        new("fx-ring", new() { Count = 1, Life = (0.28f, 0.28f), Sizes = [30, 150], Colors = [Paper, Paper with { A = 0 }] }) { Offset = Chest },
        new("fx-stone", new()
        {
            Count = 8, Life = (0.5f, 0.8f), Direction = (30, 150), Speed = (120, 260), Acceleration = new(0, -700), Spin = (-500, 500),
            Sizes = [20, 14], Scale = (0.6f, 1.2f), Colors = [Color.White, Color.White, Color.Clear],
        }) { Offset = Chest },
        new("fx-dust", Cloud(12)),
    ];

    /// <summary>Dust raised by hooves.</summary>
    public static Burst[] HoofDust(Vector2 direction) => [new("fx-dust", Cloud(6) with { Duration = 0.4f }) { Offset = -Normalize(direction) * 30 }];

    public static Burst[] FlyingArrow(Vector2 offset) =>
        [new("fx-arrow", Flight(offset, 0.14f) with { Sizes = [62] }) { Offset = Chest, Delay = HitTime - 0.14f }];

    /// <summary>A stone that comes down from above.</summary>
    public static Burst[] FlyingStone(Vector2 offset)
    {
        const float seconds = 0.2f, gravity = 3200;
        var flight = Flight(offset + new Vector2(0, gravity * seconds * seconds / 2), seconds);
        return [new("fx-stone", flight with { Acceleration = new(0, -gravity), AlignsToVelocity = false, Spin = (700, 700), Sizes = [34] })
            { Offset = Chest, Delay = HitTime - seconds }];
    }

    /// <summary>The dust and scraps of paper left by a falling unit.</summary>
    public static Burst[] Death() =>
    [
        new("fx-dust", Cloud(10)) { Delay = HitTime },
        new("fx-shard", new()
        {
            Count = 26, Duration = 0.5f, Area = new(70, 30), Life = (1.1f, 1.9f), Direction = (50, 130), Speed = (60, 230), Drag = 2.2f,
            Acceleration = new(14, -90), Angle = (0, 360), Spin = (-260, 260), Sizes = [20, 20, 14], Scale = (0.5f, 1.2f),
            Colors = [Paper, Sand, Sand, Sand with { A = 0 }],
        }) { Offset = new(0, 24), Delay = HitTime },
    ];

    /// <summary>A unit called by an ability unfolds from paper.</summary>
    public static Burst[] Unfold() =>
    [
        new("fx-dust", Cloud(8)),
        new("fx-shard", new()
        {
            Count = 16, Area = new(60, 20), Life = (0.5f, 0.9f), Direction = (30, 150), Speed = (100, 260), Drag = 2.5f, Acceleration = new(0, -240),
            Angle = (0, 360), Spin = (-400, 400), Sizes = [22, 22, 14], Colors = [Paper, Paper, Paper with { A = 0 }],
        }) { Offset = new(0, 20) },
    ];

    /// <summary>A returning unit turns back into a card.</summary>
    public static Burst[] Fold() =>
    [
        new("fx-card", new() { Count = 1, Life = (0.4f, 0.4f), Sizes = [95] }) { Offset = Chest, FlipSeconds = 0.25f },
        new("fx-shard", Sparks(Vector2.UnitY, 8)
            with { Sizes = [20, 12], Colors = [Paper, Paper with { A = 0 }], Angle = (0, 360), Spin = (-400, 400) }) { Offset = Chest },
    ];

    static ParticleSettings Stroke(Vector2 direction, float width) =>
        new() { Count = 1, Life = (0.26f, 0.26f), Angle = (GetAngle(direction) - 12, GetAngle(direction) - 12), Sizes = [width * 0.8f, width] };

    static ParticleSettings Sparks(Vector2 direction, int count) => new()
    {
        Count = count, Life = (0.22f, 0.5f), Direction = (GetAngle(direction) - 65, GetAngle(direction) + 65), Speed = (140, 460), Drag = 4,
        Acceleration = new(0, -260), Sizes = [24, 14, 0], Colors = [Color.White, Ember, Fire],
    };

    static ParticleSettings Cloud(int count) => new()
    {
        Count = count, Area = new(60, 8), Life = (0.45f, 0.9f), Direction = (8, 172), Speed = (30, 130), Drag = 3, Spin = (-50, 50),
        Sizes = [16, 40, 48], Scale = (0.7f, 1.2f), Colors = [Sand with { A = 0.95f }, Sand with { A = 0.7f }, Sand with { A = 0 }],
    };

    static ParticleSettings Flight(Vector2 offset, float seconds) =>
        new() { Count = 1, Life = (seconds, seconds), Direction = (GetAngle(offset), GetAngle(offset)),
            Speed = (offset.Length() / seconds, offset.Length() / seconds), AlignsToVelocity = true };

    static Vector2 Normalize(Vector2 direction) => direction == default ? Vector2.UnitX : Vector2.Normalize(direction);

    static float GetAngle(Vector2 direction) => float.RadiansToDegrees(MathF.Atan2(direction.Y, direction.X));
}
