namespace Morvesk.Content.Art.Effects;

/// <summary>
/// The building blocks of effects. Each moves small pictures of the kit in its own way; lengths are for a cell 119 wide,
/// and a figure about as tall.
/// </summary>
static class EffectParticles
{
    const int White = 0xFFFFFF;

    /// <summary>Shoots up from the ground.</summary>
    public static EffectParticle Rising(string picture, int size, int count = 1, int colour = White, int reach = 60, int spread = 90) =>
        Make(picture, ParticleMovement.Rise, size, count, colour) with { reach = reach, spread = count > 1 ? spread : 0 };

    /// <summary>Falls onto the unit.</summary>
    public static EffectParticle Falling(string picture, int size, int count, int colour = White, int reach = 120) =>
        Make(picture, ParticleMovement.Fall, size, count, colour) with { reach = reach, spread = 90 };

    /// <summary>Flies in all directions.</summary>
    public static EffectParticle Bursting(string picture, int size, int count, int colour = White, int reach = 110, int spread = 10) =>
        Make(picture, ParticleMovement.Burst, size, count, colour) with { reach = reach, spread = spread, tumbles = true };

    /// <summary>Grows and fades.</summary>
    public static EffectParticle Ring(int size, int colour = White, int centiseconds = 40) =>
        Make("ring", ParticleMovement.Ring, size, 1, colour) with { life = centiseconds };

    /// <summary>Flies past the unit, to the right unless turned.</summary>
    public static EffectParticle Sweeping(string picture, int size, int count = 1, int colour = White, int reach = 160, int centiseconds = 50) =>
        Make(picture, ParticleMovement.Sweep, size, count, colour) with { reach = reach, life = centiseconds, spread = count > 1 ? 90 : 0 };

    /// <summary>Flies in from afar and sticks for a moment.</summary>
    public static EffectParticle Arriving(string picture, int size, int count = 1, int reach = 260) =>
        Make(picture, ParticleMovement.Arrive, size, count) with { reach = reach, spread = count > 1 ? 70 : 0 };

    /// <summary>Flies to the points gauge of the unit's side.</summary>
    public static EffectParticle FlyingToPointsGauge(string picture, int size, int count) =>
        Make(picture, ParticleMovement.FlyToPoints, size, count) with { spread = 60, life = 60 };

    /// <summary>Slapped onto the unit.</summary>
    public static EffectParticle Stamped(string picture, int size, int colour = White) => Make(picture, ParticleMovement.Stamp, size, 1, colour);

    /// <summary>Stays on the unit for a while.</summary>
    public static EffectParticle Clinging(string picture, int size, int count = 1, int colour = White, int centiseconds = 75) =>
        Make(picture, ParticleMovement.Cling, size, count, colour) with { life = centiseconds, spread = count > 1 ? 80 : 0 };

    /// <summary>Turns over like a card.</summary>
    public static EffectParticle Flipping(string picture, int size, int centiseconds) =>
        Make(picture, ParticleMovement.Flip, size, 1) with { life = centiseconds };

    static EffectParticle Make(string picture, ParticleMovement movement, int size, int count, int colour = White) =>
        new() { picture = $"fx-{picture}", movement = movement, size = size, count = count, colour = colour, life = 75 };
}
