using Morvesk.Content.Sound.Basics;
using Morvesk.Content.Sound.Processing;

namespace Morvesk.Content.Sound.Cues;

/// <summary>One sound of the game, rendered on demand.</summary>
/// <param name="volume">The final gain, which balances all cues against each other.</param>
public abstract class Cue(int number, string name, CueKind kind, float volume)
{
    // Headroom for 16-bit rounding and later resampling.
    const float CeilingDecibels = -1.5f;

    public int Number { get; } = number;

    public string Name { get; } = name;

    public CueKind Kind { get; } = kind;

    public float Volume { get; } = volume;

    /// <summary>Whether the whole sound repeats.</summary>
    public virtual bool Loops => false;

    /// <param name="take">Another take is the same sound played again: close, but not identical. For a call, another puppet.</param>
    /// <returns>The sound before <see cref="Volume"/> applies.</returns>
    public Clip Render(int take = 0)
    {
        var clip = CreateClip(Number * 1009 + take, take);
        clip.Scale(Tuning.ToGain(TargetLoudness - MeasureLoudness(clip)));
        Limiter.Apply(clip, Tuning.ToGain(CeilingDecibels));
        return clip;
    }

    /// <summary>The loudness to which cues of this kind are normalised before their volume applies.</summary>
    protected abstract float TargetLoudness { get; }

    protected abstract float MeasureLoudness(Clip clip);

    protected abstract Clip CreateClip(int seed, int take);
}
