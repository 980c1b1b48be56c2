using System.Numerics;

namespace Morvesk;

/// <summary>The movements that make up the effects of abilities.</summary>
static class ParticleMovements
{
    /// <summary>Drag that stops arriving particles after a tenth of a second, and rising ones after three tenths.</summary>
    const float ArriveDrag = 22, RiseDrag = 7;

    /// <param name="pathToPoints">The path from the unit to the points gauge.</param>
    public static Burst CreateBurst(EffectParticle particle, Vector2 pathToPoints)
    {
        var (life, size, reach, spread, colour) = (particle.life / 100f, (float)particle.size, (float)particle.reach, (float)particle.spread, Color.Hex(particle.colour));
        var transparent = colour with { A = 0 };
        var isSingle = particle.count == 1;
        var settings = new ParticleSettings
        {
            Count = particle.count, Life = (isSingle ? life : life * 0.8f, life), Area = new(spread, 0), Sizes = [size],
            Scale = isSingle ? (1, 1) : (0.75f, 1.15f), Colors = [colour, colour, colour, transparent],
            Angle = particle.tumbles ? (0, 360) : default, Spin = particle.tumbles ? (-300, 300) : default,
        };
        return particle.movement switch
        {
            ParticleMovement.Rise => new(particle.picture, settings with
            {
                Area = new(spread, 12), Duration = isSingle ? 0 : life / 3, Direction = (88, 92), Speed = (reach * RiseDrag * 0.8f, reach * RiseDrag), Drag = RiseDrag,
                Sizes = [size * 0.5f, size, size, size, size],
            }),
            ParticleMovement.Fall => new(particle.picture, settings with
            {
                Area = new(spread, reach / 3), Duration = life / 3, Direction = particle.tumbles ? (250, 290) : (270, 270), Speed = (reach / life * 0.7f, reach / life),
                Colors = [transparent, colour, colour, transparent],
            }) { Offset = new(0, reach) },
            ParticleMovement.Burst => new(particle.picture, settings with { Area = new(spread), Speed = (reach, reach * 3.5f), Drag = 3, Acceleration = new(0, -reach * 2) }),
            ParticleMovement.Ring => new(particle.picture, settings with { Sizes = [size * 0.3f, size * 0.85f, size], Colors = [colour, colour, transparent] }),
            ParticleMovement.Sweep => new(particle.picture, settings with
            {
                Area = new(isSingle ? 0 : reach / 3, spread), Duration = isSingle ? 0 : life / 2, Speed = (reach / life, reach / life), Direction = default,
            }) { Offset = new(-reach / 2, 0) },
            ParticleMovement.Arrive => new(particle.picture, settings with
            {
                Area = new(spread / 2, spread), Duration = isSingle ? 0 : life / 3, Speed = (reach * ArriveDrag, reach * ArriveDrag),
                Drag = ArriveDrag, Direction = default,
            }) { Offset = new(-reach, 0) },
            ParticleMovement.FlyToPoints => new(particle.picture, settings with
            {
                Area = new(spread), Duration = life / 2, Life = (life, life), Direction = (GetAngle(pathToPoints), GetAngle(pathToPoints)),
                Speed = (pathToPoints.Length() / life * 0.1f, pathToPoints.Length() / life * 0.1f),
                Acceleration = pathToPoints * (1.8f / life / life), Sizes = [size, size, size * 0.6f], Colors = [colour],
            }),
            ParticleMovement.Stamp => new(particle.picture, settings with { Sizes = [size * 2, size, size * 1.06f, size, size, size, size], Colors = [transparent, colour, colour, colour, colour, colour, transparent] }),
            ParticleMovement.Flip => new(particle.picture, settings with { Colors = [colour] }) { FlipSeconds = life / 3 },
            _ => new(particle.picture, settings with { Area = new(spread, spread / 2), Sizes = [size * 0.6f, size, size, size * 0.95f], Colors = [transparent, colour, colour, colour, transparent] }),
        };
    }

    static float GetAngle(Vector2 direction) => float.RadiansToDegrees(MathF.Atan2(direction.Y, direction.X));
}
