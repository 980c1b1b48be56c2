namespace Morvesk.Content.Art.Effects;

/// <summary>How an ability's effect is shown on a unit, in one second. Times are hundredths of it.</summary>
/// <param name="name">The look by which the data ask for it.</param>
/// <param name="numbers">When losses and gains are seen, with the new numbers of the unit.</param>
sealed class EffectShow(string name, int numbers)
{
    const int Gap = 10; // between one unit and the next

    readonly List<Flight> flights = [];
    readonly List<(int Time, int Sound)> sounds = [];

    public string Name => name;

    /// <summary>When units go that the effect moves.</summary>
    public int Move { get; init; }

    /// <param name="x">Right of the unit's feet, in units of the board: a cell is 2 wide.</param>
    /// <param name="y">Above them.</param>
    /// <param name="isBehind">Whether the figure covers it.</param>
    /// <param name="turn">In degrees to the left.</param>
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
