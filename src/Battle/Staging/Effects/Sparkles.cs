using System.Numerics;

namespace Morvesk;

/// <summary>The glitter around cards, points and arriving units. Rarer cards have more of it, and each rarity has its own colour.</summary>
static class Sparkles
{
    static readonly Color Gold = Color.Hex(0xFFD060), Amber = Color.Hex(0xE89030), Smoke = Color.Hex(0x5E3820), Sand = Color.Hex(0xE6CFA4);

    /// <summary>From common to epic, then gold for anything that is not a card.</summary>
    static readonly Color[] RarityColours = [Color.Hex(0xD89A58), Color.Hex(0x4FD0A8), Color.Hex(0x5C98FF), Color.Hex(0xFF5A3C), Color.Hex(0xFFD060)];

    public static int ColourCount => RarityColours.Length;

    static readonly Vector2 CardSize = new(111, 148);

    /// <summary>For a figure that lands on its stand.</summary>
    public static Burst[] Landing(int rarity) =>
    [
        new("fx-ring", Ring(40, 190, rarity)) { Rotation = Burst.FlatRotation },
        new("fx-dust", new()
        {
            Count = 10, Area = new(80, 8), Life = (0.5f, 0.9f), Direction = (0, 180), Speed = (50, 150), Drag = 3, Spin = (-50, 50), Sizes = [18, 44, 50],
            Colors = [Sand, Sand with { A = 0 }],
        }) { Delay = 0.3f },
        new("fx-spark", Stars(8 + 5 * rarity, rarity) with { Area = new(90, 20), Direction = (60, 120), Speed = (80, 160 + 40 * rarity), Acceleration = new(0, -60), Duration = 0.3f }),
    ];

    /// <summary>For a card drawn from the deck.</summary>
    public static Burst[] CardDraw() =>
        [new("fx-spark", new() { Count = 8, Area = new(70, 90), Life = (0.3f, 0.5f), Speed = (20, 70), Sizes = [0, 18, 0], Colors = [Gold] })];

    public static Burst[] Drawn(int rarity) =>
        [new("fx-spark", Stars(6 + 5 * rarity, rarity) with { Area = CardSize, Speed = (20, 90), Duration = 0.2f })];

    /// <summary>For a card that the player plays, whatever its rarity.</summary>
    public static Burst[] Played() =>
    [
        new("fx-ember", new() { Count = 1, Life = (0.35f, 0.35f), Sizes = [120, 330], Colors = [Color.White, Gold with { A = 0 }] }),
        new("fx-shard", new()
        {
            Count = 18, Area = CardSize, Life = (0.5f, 0.9f), Speed = (120, 380), Drag = 3, Acceleration = new(0, -300), Angle = (0, 360), Spin = (-400, 400), Sizes = [24, 12],
            Scale = (0.6f, 1.2f), Colors = [Sand, Sand, Sand with { A = 0 }],
        }),
    ];

    /// <summary>For a played card, in the colour of its rarity.</summary>
    public static Burst[] Played(int rarity) =>
    [
        new("fx-ring", Ring(60, 260 + 50 * rarity, rarity)),
        new("fx-spark", Stars(14 + 10 * rarity, rarity)
            with { Area = CardSize / 2, Speed = (160, 420 + 60 * rarity), Drag = 3.5f, Acceleration = new(0, -120) }),
        .. rarity < 3 ? Array.Empty<Burst>() :
        [
            new("fx-petal", new()
            {
                Count = 12 * (rarity - 1), Life = (0.9f, 1.6f), Speed = (90, 330), Drag = 2, Acceleration = new(20, -120), Angle = (0, 360), Spin = (-200, 200), Sizes = [22, 18],
                Scale = (0.6f, 1.2f), Colors = [RarityColours[rarity - 1], RarityColours[rarity - 1], RarityColours[rarity - 1] with { A = 0 }],
            }),
        ],
    ];

    /// <summary>The flames of a card that is lost.</summary>
    public static Burst[] Destroyed() =>
    [
        new("fx-ember", new()
        {
            Count = 40, Duration = 0.35f, Area = CardSize, Life = (0.4f, 0.9f), Direction = (70, 110), Speed = (60, 240), Sizes = [46, 26, 0],
            IsAdditive = true, Colors = [Gold, Amber, Color.Hex(0xA02810)],
        }),
        new("fx-shard", new()
        {
            Count = 20, Duration = 0.35f, Area = CardSize, Life = (0.8f, 1.4f), Direction = (60, 120), Speed = (40, 170), Angle = (0, 360), Spin = (-200, 200), Sizes = [18, 6],
            Colors = [Smoke, Smoke with { A = 0 }],
        }),
    ];

    /// <summary>Over the lantern of a point that is gained or spent.</summary>
    public static Burst[] Point(bool isGained) =>
        [new("fx-spark", new() { Count = isGained ? 9 : 6, Life = (0.3f, 0.6f), Speed = (30, 130), Drag = 2, Sizes = [20, 0], Colors = [Color.White, isGained ? Gold : Amber] })];

    /// <summary>Around the lot of the side that goes first.</summary>
    public static Burst[] TurnOrder() => [new("fx-spark", Stars(30, 5) with { Area = new(300, 60), Speed = (60, 260), Drag = 2 })];

    public static Burst[] Tap() => [new("fx-spark", new() { Count = 5, Life = (0.2f, 0.4f), Speed = (40, 130), Drag = 3, Sizes = [18, 0], Colors = [Color.White, Gold] })];

    static ParticleSettings Ring(float from, float to, int rarity) =>
        new() { Count = 1, Life = (0.4f, 0.4f), Sizes = [from, to * 0.8f, to], Colors = [Color.White, RarityColours[rarity - 1], RarityColours[rarity - 1] with { A = 0 }] };

    static ParticleSettings Stars(int count, int rarity) => new()
    {
        Count = count, Life = (0.4f, 0.9f), Spin = (-90, 90), Sizes = [8, 28, 0], Scale = (0.6f, 1.3f),
        Colors = [Color.White, RarityColours[rarity - 1], RarityColours[rarity - 1]],
    };
}
