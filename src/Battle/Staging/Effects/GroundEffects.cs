using staticdata;

namespace Morvesk;

/// <summary>The effects and sounds of terrain.</summary>
static class GroundEffects
{
    const int Fire = 1, Water = 2, Fence = 3;

    static readonly Color Foam = Color.Hex(0xE4F0EC), Dust = Color.Hex(0xC8AA80), Ember = Color.Hex(0xFFC24A);

    public static int GetSound(BoardObject ground) => ground.effect switch
    {
        Fire => SE.Fire,
        Water => SE.Rain,
        Fence => SE.SiegeStone,
        _ => 0,
    };

    public static Burst[] Appear(BoardObject ground) => ground.effect switch
    {
        Fire => [Flames(10, 62), new("fx-spark", Spray(14, 24, Ember) with { Direction = (60, 120), Speed = (80, 240) })],
        Water => [Ripple(150), new("fx-ember", Spray(10, 16, Foam) with { Direction = (50, 130), Speed = (120, 260), Acceleration = new(0, -600) })],
        _ => [new("fx-dust", Spray(12, 44, Dust) with { Direction = (0, 180), Speed = (40, 120), Drag = 3 })],
    };

    /// <summary>Occasional movement. Fences stand still.</summary>
    public static Burst[] Idle(BoardObject ground) => ground.effect switch
    {
        Fire => [Flames(3, 40)],
        Water => [Ripple(70)],
        _ => [],
    };

    static Burst Flames(int count, float size) => new("fx-flame", new()
    {
        Count = count, Duration = 0.5f, Area = new(90, 50), Life = (0.5f, 0.8f), Direction = (80, 100), Speed = (10, 40), Sizes = [0, size, size * 0.8f, 0], Scale = (0.6f, 1),
    });

    static Burst Ripple(float size) => new("fx-ring", new()
    {
        Count = 2, Duration = 0.6f, Area = new(60, 60), Life = (0.8f, 1.1f), Sizes = [4, size], Colors = [Foam with { A = 0 }, Foam, Foam with { A = 0 }],
    }) { Rotation = Burst.FlatRotation };

    static ParticleSettings Spray(int count, float size, Color colour) =>
        new() { Count = count, Area = new(90, 30), Life = (0.4f, 0.8f), Sizes = [size * 0.6f, size, size * 0.5f], Colors = [colour, colour, colour with { A = 0 }] };
}
