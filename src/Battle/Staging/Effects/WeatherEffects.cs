namespace Morvesk;

/// <summary>The weather that passes over the field. At most 60 particles fly at a time, or the battle would slow down.</summary>
static class WeatherEffects
{
    /// <summary>Seconds in which new particles appear; the last ones fly on for a while.</summary>
    public const float PlaySeconds = 7;

    /// <summary>An area around the middle of the canvas: all of a wide window, down to the hand.</summary>
    const float Width = 852, Top = 600, CenterY = 150, Height = 800;

    static readonly Color Ember = Color.Hex(0xFF9A3C), Sand = Color.Hex(0xE8B878), Straw = Color.Hex(0xD8C070), Water = Color.Hex(0xC8DCF4);

    /// <param name="weather">The weather's id.</param>
    public static Burst[] Create(int weather) => weather switch
    {
        20 => [Rain(30)],
        21 => [Rain(55)],
        30 => [Snow],
        40 => [Mist(Color.White, 0.26f)],
        50 => [Fireflies],
        60 => [Embers],
        61 => [Leaves, Gusts(Color.White, 0.3f)],
        70 => [Grains, Gusts(Sand, 0.5f)],
        10 => [Mist(Color.White, 0.16f)],
        _ => [],
    };

    static Burst Rain(int drops) => new("fx-streak", CreateSettings(drops, 0.9f) with
    {
        Area = new(Width * 1.3f, 40), Direction = (255, 257), Speed = (1300, 1500), AlignsToVelocity = true, Sizes = [70], Scale = (0.6f, 1), Colors = [Water with { A = 0.55f }],
    }) { Offset = new(120, Top) };

    static Burst Snow => new("fx-ember", CreateSettings(55, 6) with
    {
        Area = new(Width * 1.2f, Height), Direction = (250, 280), Speed = (60, 130), Acceleration = new(12, 0),
        Sizes = [0, 14, 14, 14, 0], Scale = (0.6f, 1.5f),
    }) { Offset = new(0, CenterY + 120) };

    /// <summary>Few but large particles, since each covers a good part of the picture.</summary>
    static Burst Mist(Color colour, float opacity) => new("fx-dust", CreateSettings(5, 6) with
    {
        Area = new(Width, 200), Direction = (-3, 3), Speed = (45, 80), Sizes = [230, 270], Scale = (0.7f, 1.1f),
        Colors = [colour with { A = 0 }, colour with { A = opacity }, colour with { A = opacity }, colour with { A = 0 }],
    }) { Offset = new(-160, CenterY + 310) };

    static Burst Fireflies => new("fx-ember", CreateSettings(16, 3.5f) with
    {
        Area = new(Width, Height), Speed = (12, 40), Acceleration = new(0, 8), IsAdditive = true, Sizes = [0, 20, 8, 22, 0], Colors = [Color.Hex(0xFFE890)],
    }) { Offset = new(0, CenterY) };

    static Burst Embers => new("fx-ember", CreateSettings(40, 4) with
    {
        Area = new(Width, Height), Direction = (60, 100), Speed = (60, 170), Acceleration = new(30, 10), IsAdditive = true, Sizes = [0, 16, 11, 0], Scale = (0.6f, 1.4f),
        Colors = [Ember, Ember, Color.Hex(0xC03818)],
    }) { Offset = new(0, CenterY - 60) };

    static Burst Leaves => new("fx-petal", CreateSettings(24, 1.6f) with
    {
        Area = new(60, Height), Direction = (-14, 8), Speed = (560, 860), Acceleration = new(0, -60), Angle = (0, 360), Spin = (-500, 500), Sizes = [18], Scale = (0.6f, 1.2f),
        Colors = [Straw],
    }) { Offset = new(-Width / 2 - 40, CenterY + 60) };

    static Burst Grains => new("fx-streak", CreateSettings(40, 1) with
    {
        Area = new(60, Height), Direction = (-8, 3), Speed = (900, 1300), AlignsToVelocity = true,
        Sizes = [36], Scale = (0.5f, 1.2f), Colors = [Sand with { A = 0.8f }],
    }) { Offset = new(-Width / 2 - 40, CenterY) };

    static Burst Gusts(Color colour, float opacity) => new("fx-dust", CreateSettings(4, 2) with
    {
        Area = new(100, Height), Direction = (-4, 4), Speed = (420, 560), Sizes = [120, 210], Scale = (0.7f, 1.1f),
        Colors = [colour with { A = 0 }, colour with { A = opacity }, colour with { A = 0 }],
    }) { Offset = new(-Width / 2, CenterY) };

    /// <param name="count">Number of particles visible at a time.</param>
    static ParticleSettings CreateSettings(int count, float life) =>
        new() { Count = (int)(count * PlaySeconds / life), Duration = PlaySeconds, Life = (life * 0.9f, life * 1.1f) };
}
