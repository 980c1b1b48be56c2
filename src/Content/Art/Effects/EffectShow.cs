namespace Morvesk.Content.Art.Effects;

/// <summary>The animation of an effect on a unit. It lasts one second; times are hundredths of it.</summary>
/// <param name="name">Its name in the data.</param>
/// <param name="numbers">When damage, healing and states appear, with the unit's new numbers.</param>
sealed class EffectShow(string name, int numbers)
{
    const int Gap = 10; // between one unit and the next

    readonly List<Flight> flights = [];
    readonly List<(int Time, int Sound)> sounds = [];

    public string Name => name;

    /// <summary>When the units that the effect moves start moving.</summary>
    public int Move { get; init; }

    /// <param name="x">Distance to the right of the unit's feet; a cell is 2 wide.</param>
    /// <param name="y">Height above the feet.</param>
    /// <param name="isBehind">Whether it is behind the figure.</param>
    /// <param name="turn">In degrees anticlockwise.</param>
    public EffectShow At(int time, EffectParticle particle, float x = 0, float y = 0, float turn = 0, bool isBehind = false, bool isFlat = false)
    {
        flights.Add(new(time, particle with { name = $"{name}-{flights.Count}" }, [x, y, isBehind ? 0.3f : 0], [isFlat ? 57 : 0, 0, turn]));
        return this;
    }

    public EffectShow Sound(int id, int time = 0)
    {
        sounds.Add((time, id));
        return this;
    }

    public AbilityPlayBase Timeline => new()
    {
        particleObject = [.. flights.Select(flight => flight.Particle)],
        particleObjName = [.. flights.Select(flight => flight.Particle.name)],
        effectTime = [.. flights.Select(flight => flight.Time)],
        position = [.. flights.Select(flight => flight.Place)],
        rotation = [.. flights.Select(flight => flight.Turn)],
        duration = 1, shiftPlay = true, shiftTime = Gap,
        damageTime = numbers, healTime = numbers, stateTime = numbers, changeStatusTime = numbers, moveTime = Move,
        AudioId = [.. sounds.Select(sound => sound.Sound)],
        AudioTime = [.. sounds.Select(sound => sound.Time)],
    };

    sealed record Flight(int Time, EffectParticle Particle, float[] Place, float[] Turn);
}
