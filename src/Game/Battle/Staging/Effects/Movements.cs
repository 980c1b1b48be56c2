using System.Numerics;

namespace Morvesk;

/// <summary>The movements from which the effects of abilities are made.</summary>
static class Movements
{
    public static Burst Make(EffectParticle particle)
    {
        var (life, size, reach, colour) = (particle.life / 100f, (float)particle.size, (float)particle.reach, Color.Hex(particle.colour));
        var gone = colour with { A = 0 };
        var recipe = new Recipe
        {
            Count = particle.count, IsAdditive = particle.shines, Life = (life * 0.8f, life), Area = new(particle.spread, 0), Sizes = [size],
            Scale = particle.count > 1 ? (0.75f, 1.15f) : (1, 1), Colors = [colour, colour, colour, gone],
        };
        return particle.movement switch
        {
            Movement.Rise => new(particle.picture, recipe with
            {
                Area = new(particle.spread, 12), Duration = life / 3, Direction = (84, 96), Speed = (reach / life * 0.7f, reach / life), Sizes = [size * 0.4f, size, size * 0.8f],
            }),
            Movement.Fall => new(particle.picture, recipe with
            {
                Area = new(particle.spread, reach / 3), Duration = life / 3, Direction = (250, 290), Speed = (reach / life * 0.7f, reach / life), Angle = (0, 360), Spin = (-150, 150),
                Colors = [gone, colour, colour, gone],
            }) { At = new(0, reach) },
            Movement.Burst => new(particle.picture, recipe with
            {
                Speed = (reach, reach * 3.5f), Drag = 3, Pull = new(0, -reach * 2), Angle = (0, 360), Spin = (-400, 400), Area = new(particle.spread, particle.spread),
            }),
            Movement.Ring => new(particle.picture, recipe with { Life = (life, life), Sizes = [size * 0.3f, size * 0.85f, size], Colors = [colour, colour, gone] }),
            Movement.Sweep => new(particle.picture, recipe with
            {
                Area = new(20, particle.spread), Duration = particle.count > 1 ? life / 2 : 0, Direction = (0, 0), Speed = (reach / life, reach / life),
            }) { At = new(-reach / 2, 0) },
            Movement.Fly => new(particle.picture, recipe with
            {
                Area = new(particle.spread / 2f, particle.spread), Duration = particle.count > 1 ? life / 3 : 0, Life = (life, life), Direction = (0, 0),
                Speed = (reach * Stop, reach * Stop), Drag = Stop,
            }) { At = new(-reach, 0) },
            Movement.Stamp => new(particle.picture, recipe with
            {
                Life = (life, life), Sizes = [size * 2, size, size * 1.06f, size, size, size, size], Colors = [gone, colour, colour, colour, colour, colour, gone],
            }),
            _ => new(particle.picture, recipe with
            {
                Area = new(particle.spread, particle.spread / 2f), Life = (life, life), Sizes = [size * 0.6f, size, size, size * 0.95f], Colors = [gone, colour, colour, colour, gone],
            }),
        };
    }

    /// <summary>The drag that lets what flies be there after a tenth of a second.</summary>
    const float Stop = 22;
}
