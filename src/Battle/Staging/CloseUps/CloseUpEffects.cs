using System.Numerics;

namespace Morvesk;

/// <summary>Particles of close-ups, in which everything is three times as large as on the board.</summary>
static class CloseUpEffects
{
    /// <summary>How high arrows and stones rise on their way.</summary>
    const float ArcHeight = 230;

    static readonly Color Gold = Color.Hex(0xFFD98A), Silver = Color.Hex(0xD8E0EA), Dust = Color.Hex(0xF2C88A);

    /// <param name="withSplinters">Whether armour breaks; otherwise only sparks fly off it.</param>
    public static Burst[] Sparks(bool withSplinters) =>
    [
        new("fx-spark", new()
        {
            Count = 18, Area = new(110, 110), Life = (0.25f, 0.55f), Direction = (-60, 110), Speed = (300, 900), Drag = 4, Acceleration = new(0, -500),
            Sizes = [44, 26, 0], Colors = [Color.White, Gold],
        }),
        .. withSplinters ? (Burst[])
        [
            new("fx-shard", new()
            {
                Count = 14, Area = new(150, 150), Life = (0.5f, 0.9f), Direction = (-20, 150), Speed = (260, 620), Drag = 1.5f, Acceleration = new(0, -900), Angle = (0, 360), Spin = (-500, 500),
                Sizes = [34, 26], Scale = (0.5f, 1.1f), Colors = [Silver, Silver, Silver with { A = 0 }],
            }),
        ] : [],
    ];

    /// <summary>Dust raised by many feet.</summary>
    public static Burst[] MarchDust(float seconds) =>
    [
        new("fx-dust", new()
        {
            Count = 26, Duration = seconds, Area = new(300, 240), Life = (0.5f, 0.9f), Direction = (120, 180), Speed = (40, 160), Drag = 2, Sizes = [30, 90, 110],
            Scale = (0.6f, 1.2f), Colors = [Dust with { A = 0.8f }, Dust with { A = 0.5f }, Dust with { A = 0 }],
        }),
    ];

    /// <summary>A wind from the left that carries leaves past.</summary>
    public static Burst[] Wind() =>
    [
        new("fx-gust", new()
        {
            Count = 5, Duration = 1, Area = new(60, 420), Life = (0.7f, 0.9f), Speed = (520, 720), Direction = (-4, 4), Sizes = [220, 300],
            Colors = [Dust with { A = 0 }, Dust, Dust with { A = 0 }],
        }),
        new("fx-petal", new()
        {
            Count = 16, Duration = 1.1f, Area = new(60, 460), Life = (0.8f, 1.1f), Speed = (420, 680), Direction = (-12, 8), Acceleration = new(0, -60),
            Angle = (0, 360), Spin = (-500, 500), Sizes = [34], Scale = (0.6f, 1.2f), Colors = [Dust],
        }),
    ];

    /// <summary>Many arrows, or a few stones, that rise and come down on the other side.</summary>
    public static Burst[] Volley(bool isArrow, Vector2 landingOffset, float seconds)
    {
        var speed = new Vector2(landingOffset.X, landingOffset.Y + 4 * ArcHeight) / seconds;
        var direction = float.RadiansToDegrees(MathF.Atan2(speed.Y, speed.X));
        var flight = new ParticleSettings { Life = (seconds, seconds), Direction = (direction, direction), Speed = (speed.Length(), speed.Length()), Acceleration = new(0, -8 * ArcHeight / (seconds * seconds)) };
        return
        [
            isArrow
                ? new("fx-arrow", flight with { Count = 16, Duration = 0.12f, Area = new(170, 210), AlignsToVelocity = true, Sizes = [92], Scale = (0.7f, 1.1f) })
                : new("fx-stone", flight with { Count = 3, Duration = 0.08f, Area = new(120, 90), Spin = (-500, 500), Sizes = [84], Scale = (0.6f, 1.2f) }),
        ];
    }

    /// <summary>Arrows that stick where they come down, or the dust that stones raise there.</summary>
    public static Burst[] VolleyLanding(bool isArrow) =>
    [
        isArrow
            ? new("fx-arrow", new() { Count = 14, Duration = 0.1f, Area = new(230, 300), Life = (0.7f, 1), Angle = (-62, -44), Sizes = [92], Colors = [Color.White, Color.White, Color.Clear] })
            : new("fx-dust", new()
            {
                Count = 20, Area = new(200, 120), Life = (0.5f, 0.9f), Direction = (20, 160), Speed = (120, 420), Drag = 3, Sizes = [60, 150], Colors = [Dust, Dust with { A = 0 }],
            }),
    ];
}
