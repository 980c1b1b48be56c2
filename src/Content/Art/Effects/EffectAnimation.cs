namespace Morvesk.Content.Art.Effects;

/// <summary>The animation of an effect on a unit. It lasts one second; times are hundredths of it.</summary>
/// <param name="name">Its name in the data.</param>
/// <param name="numbersTime">When damage, healing and states appear, with the unit's new numbers.</param>
sealed class EffectAnimation(string name, int numbersTime)
{
    const int Gap = 10; // between one unit and the next

    readonly List<TimedParticle> particles = [];
    readonly List<(int Time, int Sound)> sounds = [];

    public string Name => name;

    /// <summary>When the units that the effect moves start moving.</summary>
    public int MoveTime { get; init; }

    /// <param name="x">Distance to the right of the unit's feet; a cell is 2 wide.</param>
    /// <param name="y">Height above the feet.</param>
    /// <param name="isBehind">Whether it is behind the figure.</param>
    /// <param name="turn">In degrees anticlockwise.</param>
    public EffectAnimation At(int time, EffectParticle particle, float x = 0, float y = 0, float turn = 0, bool isBehind = false, bool isFlat = false)
    {
        particles.Add(new(time, particle with { name = $"{name}-{particles.Count}" }, [x, y, isBehind ? 0.3f : 0], [isFlat ? 57 : 0, 0, turn]));
        return this;
    }

    public EffectAnimation Sound(int id, int time = 0)
    {
        sounds.Add((time, id));
        return this;
    }

    public AbilityPlayBase Timeline => new()
    {
        particleObject = [.. particles.Select(timed => timed.Particle)],
        particleObjName = [.. particles.Select(timed => timed.Particle.name)],
        effectTime = [.. particles.Select(timed => timed.Time)],
        position = [.. particles.Select(timed => timed.Position)],
        rotation = [.. particles.Select(timed => timed.Rotation)],
        duration = 1, shiftPlay = true, shiftTime = Gap,
        damageTime = numbersTime, healTime = numbersTime, stateTime = numbersTime, changeStatusTime = numbersTime, moveTime = MoveTime,
        AudioId = [.. sounds.Select(sound => sound.Sound)],
        AudioTime = [.. sounds.Select(sound => sound.Time)],
    };

    sealed record TimedParticle(int Time, EffectParticle Particle, float[] Position, float[] Rotation);
}
