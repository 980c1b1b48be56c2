using System.Numerics;

namespace Morvesk;

/// <summary>The movements that make up the effects of abilities.</summary>
static class Movements
{
    /// <summary>Drag that stops arriving particles after a tenth of a second, and rising ones after three tenths.</summary>
    const float Stop = 22, Slowing = 7;

    /// <param name="way">The path of particles that leave the unit.</param>
    public static Burst Make(EffectParticle particle, Vector2 way)
    {
        var (life, size, reach, spread, colour) = (particle.life / 100f, (float)particle.size, (float)particle.reach, (float)particle.spread, Color.Hex(particle.colour));
        var gone = colour with { A = 0 };
        var isOne = particle.count == 1;
        var recipe = new Recipe
        {
            Count = particle.count, Life = (isOne ? life : life * 0.8f, life), Area = new(spread, 0), Sizes = [size], Scale = isOne ? (1, 1) : (0.75f, 1.15f),
            Colors = [colour, colour, colour, gone], Angle = particle.tumbles ? (0, 360) : default, Spin = particle.tumbles ? (-300, 300) : default,
        };
        return particle.movement switch
        {
            Movement.Rise => new(particle.picture, recipe with
            {
                Area = new(spread, 12), Duration = isOne ? 0 : life / 3, Direction = (88, 92), Speed = (reach * Slowing * 0.8f, reach * Slowing), Drag = Slowing,
                Sizes = [size * 0.5f, size, size, size, size],
            }),
            Movement.Fall => new(particle.picture, recipe with
            {
                Area = new(spread, reach / 3), Duration = life / 3, Direction = particle.tumbles ? (250, 290) : (270, 270), Speed = (reach / life * 0.7f, reach / life),
                Colors = [gone, colour, colour, gone],
            }) { At = new(0, reach) },
            Movement.Burst => new(particle.picture, recipe with { Area = new(spread), Speed = (reach, reach * 3.5f), Drag = 3, Pull = new(0, -reach * 2) }),
            Movement.Ring => new(particle.picture, recipe with { Sizes = [size * 0.3f, size * 0.85f, size], Colors = [colour, colour, gone] }),
            Movement.Sweep => new(particle.picture, recipe with
            {
                Area = new(isOne ? 0 : reach / 3, spread), Duration = isOne ? 0 : life / 2, Speed = (reach / life, reach / life), Direction = default,
            }) { At = new(-reach / 2, 0) },
            Movement.Arrive => new(particle.picture, recipe with
            {
                Area = new(spread / 2, spread), Duration = isOne ? 0 : life / 3, Speed = (reach * Stop, reach * Stop), Drag = Stop, Direction = default,
            }) { At = new(-reach, 0) },
            Movement.Leave => new(particle.picture, recipe with
            {
                Area = new(spread), Duration = life / 2, Life = (life, life), Direction = (Degrees(way), Degrees(way)), Speed = (way.Length() / life * 0.1f, way.Length() / life * 0.1f),
                Pull = way * (1.8f / life / life), Sizes = [size, size, size * 0.6f], Colors = [colour],
            }),
            Movement.Stamp => new(particle.picture, recipe with { Sizes = [size * 2, size, size * 1.06f, size, size, size, size], Colors = [gone, colour, colour, colour, colour, colour, gone] }),
            Movement.Turn => new(particle.picture, recipe with { Colors = [colour] }) { Turning = life / 3 },
            _ => new(particle.picture, recipe with { Area = new(spread, spread / 2), Sizes = [size * 0.6f, size, size, size * 0.95f], Colors = [gone, colour, colour, colour, gone] }),
        };
    }

    static float Degrees(Vector2 way) => float.RadiansToDegrees(MathF.Atan2(way.Y, way.X));
}
