using System.Numerics;

namespace Morvesk;

/// <summary>The effects of blows on the board. All land half a second after the figure has begun to strike.</summary>
static class Blows
{
    const float Landing = 0.5f;

    static readonly Color Sand = Color.Hex(0xE6CFA4), Ember = Color.Hex(0xFFC24A), Fire = Color.Hex(0xE8502A), Paper = Color.Hex(0xF7EBD3);

    static readonly Vector2 Chest = new(0, 60);

    public static Burst[] Slash(Vector2 way) =>
    [
        new("fx-slash", Stroke(way, 150) with { Colors = [Fire, Fire with { A = 0 }] }) { At = Chest },
        new("fx-slash", Stroke(way, 128) with { Colors = [Color.White, Color.White with { A = 0 }] }) { At = Chest + new Vector2(0, 5) },
        new("fx-spark", Sparks(way, 12)) { At = Chest },
        new("fx-dust", Cloud(7)),
    ];

    public static Burst[] Pierce(Vector2 way) =>
    [
        new("fx-spark", new() { Count = 1, Life = (0.2f, 0.2f), Sizes = [60, 150, 20], Colors = [Color.White, Ember, Fire with { A = 0 }] }) { At = Chest },
        new("fx-spark", Sparks(way, 14)) { At = Chest },
        new("fx-dust", Cloud(7)),
    ];

    /// <summary>An arrow that stays stuck for a moment.</summary>
    public static Burst[] Arrow(Vector2 way) =>
    [
        new("fx-arrow", new() { Count = 1, Life = (0.55f, 0.55f), Angle = (Degrees(way), Degrees(way)), Sizes = [62], Colors = [Color.White, Color.White, Color.Clear] }) { At = Chest - Heading(way) * 16 },
        new("fx-spark", Sparks(way, 8)) { At = Chest },
        new("fx-dust", Cloud(4)),
    ];

    public static Burst[] Stone(Vector2 way) =>
    [
        new("fx-ring", new() { Count = 1, Life = (0.28f, 0.28f), Sizes = [30, 150], Colors = [Paper, Paper with { A = 0 }] }) { At = Chest },
        new("fx-stone", new()
        {
            Count = 8, Life = (0.5f, 0.8f), Direction = (30, 150), Speed = (120, 260), Pull = new(0, -700), Spin = (-500, 500), Sizes = [20, 14], Scale = (0.6f, 1.2f),
            Colors = [Color.White, Color.White, Color.Clear],
        }) { At = Chest },
        new("fx-dust", Cloud(12)),
    ];

    /// <summary>Dust raised by hooves.</summary>
    public static Burst[] Dust(Vector2 way) => [new("fx-dust", Cloud(6) with { Duration = 0.4f }) { At = -Heading(way) * 30 }];

    public static Burst[] FlyingArrow(Vector2 way) => [new("fx-arrow", Flight(way, 0.14f) with { Sizes = [62] }) { At = Chest, Delay = Landing - 0.14f }];

    /// <summary>A stone that comes down from above.</summary>
    public static Burst[] FlyingStone(Vector2 way)
    {
        const float seconds = 0.2f, fall = 3200;
        var flight = Flight(way + new Vector2(0, fall * seconds * seconds / 2), seconds);
        return [new("fx-stone", flight with { Pull = new(0, -fall), IsAimed = false, Spin = (700, 700), Sizes = [34] }) { At = Chest, Delay = Landing - seconds }];
    }

    /// <summary>The dust and scraps of paper left by a falling unit.</summary>
    public static Burst[] Fall() =>
    [
        new("fx-dust", Cloud(10)) { Delay = Landing },
        new("fx-shard", new()
        {
            Count = 26, Duration = 0.5f, Area = new(70, 30), Life = (1.1f, 1.9f), Direction = (50, 130), Speed = (60, 230), Drag = 2.2f, Pull = new(14, -90), Angle = (0, 360),
            Spin = (-260, 260), Sizes = [20, 20, 14], Scale = (0.5f, 1.2f), Colors = [Paper, Sand, Sand, Sand with { A = 0 }],
        }) { At = new(0, 24), Delay = Landing },
    ];

    /// <summary>A unit called by an ability unfolds from paper.</summary>
    public static Burst[] Unfold() =>
    [
        new("fx-dust", Cloud(8)),
        new("fx-shard", new()
        {
            Count = 16, Area = new(60, 20), Life = (0.5f, 0.9f), Direction = (30, 150), Speed = (100, 260), Drag = 2.5f, Pull = new(0, -240), Angle = (0, 360), Spin = (-400, 400),
            Sizes = [22, 22, 14], Colors = [Paper, Paper, Paper with { A = 0 }],
        }) { At = new(0, 20) },
    ];

    /// <summary>A returning unit turns back into a card.</summary>
    public static Burst[] Fold() =>
    [
        new("fx-card", new() { Count = 1, Life = (0.4f, 0.4f), Sizes = [95] }) { At = Chest, Turning = 0.25f },
        new("fx-shard", Sparks(Vector2.UnitY, 8) with { Sizes = [20, 12], Colors = [Paper, Paper with { A = 0 }], Angle = (0, 360), Spin = (-400, 400) }) { At = Chest },
    ];

    static Recipe Stroke(Vector2 way, float width) =>
        new() { Count = 1, Life = (0.26f, 0.26f), Angle = (Degrees(way) - 12, Degrees(way) - 12), Sizes = [width * 0.8f, width] };

    static Recipe Sparks(Vector2 way, int count) => new()
    {
        Count = count, Life = (0.22f, 0.5f), Direction = (Degrees(way) - 65, Degrees(way) + 65), Speed = (140, 460), Drag = 4, Pull = new(0, -260),
        Sizes = [24, 14, 0], Colors = [Color.White, Ember, Fire],
    };

    static Recipe Cloud(int count) => new()
    {
        Count = count, Area = new(60, 8), Life = (0.45f, 0.9f), Direction = (8, 172), Speed = (30, 130), Drag = 3, Spin = (-50, 50), Sizes = [16, 40, 48], Scale = (0.7f, 1.2f),
        Colors = [Sand with { A = 0.95f }, Sand with { A = 0.7f }, Sand with { A = 0 }],
    };

    static Recipe Flight(Vector2 way, float seconds) =>
        new() { Count = 1, Life = (seconds, seconds), Direction = (Degrees(way), Degrees(way)), Speed = (way.Length() / seconds, way.Length() / seconds), IsAimed = true };

    static Vector2 Heading(Vector2 way) => way == default ? Vector2.UnitX : Vector2.Normalize(way);

    static float Degrees(Vector2 way) => float.RadiansToDegrees(MathF.Atan2(way.Y, way.X));
}
