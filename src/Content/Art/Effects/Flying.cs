namespace Morvesk.Content.Art.Effects;

/// <summary>The words in which effects are written. Each lets small pictures of the kit move in one way; lengths count where a cell is 119 wide.</summary>
static class Flying
{
    /// <summary>From the ground up.</summary>
    public static EffectParticle Rising(string picture, int count, int size = 40, int colour = White, int reach = 130) =>
        new() { picture = $"fx-{picture}", movement = Movement.Rise, count = count, size = size, colour = colour, spread = 80, reach = reach, life = 70 };

    /// <summary>Down onto the unit, swaying.</summary>
    public static EffectParticle Falling(string picture, int count, int size = 30, int colour = White, int reach = 120) =>
        new() { picture = $"fx-{picture}", movement = Movement.Fall, count = count, size = size, colour = colour, spread = 90, reach = reach, life = 75 };

    /// <summary>In all directions.</summary>
    public static EffectParticle Bursting(string picture, int count, int size = 20, int colour = White, int reach = 110) =>
        new() { picture = $"fx-{picture}", movement = Movement.Burst, count = count, size = size, colour = colour, spread = 10, reach = reach, life = 75 };

    /// <summary>Grows and fades.</summary>
    public static EffectParticle Ring(string picture, int size, int colour = White, int life = 40) =>
        new() { picture = $"fx-{picture}", movement = Movement.Ring, size = size, colour = colour, life = life };

    /// <summary>Past the unit, to the right unless turned.</summary>
    public static EffectParticle Sweeping(string picture, int size, int colour = White, int reach = 160, int life = 50, int count = 1) =>
        new() { picture = $"fx-{picture}", movement = Movement.Sweep, count = count, size = size, colour = colour, reach = reach, life = life, spread = count > 1 ? 90 : 0 };

    /// <summary>From afar, to stick there for a moment.</summary>
    public static EffectParticle Arriving(string picture, int count, int size = 60, int reach = 260) =>
        new() { picture = $"fx-{picture}", movement = Movement.Fly, count = count, size = size, spread = 70, reach = reach, life = 70 };

    /// <summary>Slapped onto the unit.</summary>
    public static EffectParticle Stamped(string picture, int size, int colour = White, int life = 75) =>
        new() { picture = $"fx-{picture}", movement = Movement.Stamp, size = size, colour = colour, life = life };

    /// <summary>Stays on the unit for a while.</summary>
    public static EffectParticle Clinging(string picture, int size, int colour = White, int count = 1, int life = 80) =>
        new() { picture = $"fx-{picture}", movement = Movement.Cling, count = count, size = size, colour = colour, life = life, spread = count > 1 ? 80 : 0 };

    const int White = 0xFFFFFF;
}
