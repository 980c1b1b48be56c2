using Morvesk.Content.Sound.Processing;

namespace Morvesk.Content.Sound.Instruments;

/// <summary>A player with an instrument and a seat on the stage. Each performance needs a new one, since it remembers its last tone.</summary>
public abstract class Instrument
{
    /// <summary>-1 is far left, 1 is far right.</summary>
    public float Pan { get; init; }

    public float Volume { get; init; } = 1;

    /// <summary>How much room echo is mixed in.</summary>
    public float ReverbLevel { get; init; } = 0.3f;

    /// <summary>Seconds for which the longest note rings on after its end.</summary>
    public virtual float RingTime => 1;

    protected virtual Body? Body => null;

    public void Perform(IReadOnlyList<Note> notes, float[] line, Dice dice)
    {
        Play(notes, line, dice);
        Body?.Process(line);
    }

    protected abstract void Play(IReadOnlyList<Note> notes, float[] line, Dice dice);
}
