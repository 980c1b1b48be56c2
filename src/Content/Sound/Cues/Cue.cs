using Morvesk.Content.Sound.Basics;
using Morvesk.Content.Sound.Shaping;

namespace Morvesk.Content.Sound.Cues;

/// <summary>One sound of the game, made when it is asked for.</summary>
/// <param name="volume">What it is multiplied by at the end, so that all cues sit well together.</param>
public abstract class Cue(int number, string name, CueKind kind, float volume)
{
    // Room for what 16-bit rounding and later resampling add.
    const float Ceiling = -1.5f;

    public int Number { get; } = number;

    public string Name { get; } = name;

    public CueKind Kind { get; } = kind;

    public float Volume { get; } = volume;

    /// <summary>Whether it starts over as a whole.</summary>
    public virtual bool Loops => false;

    /// <param name="take">Another take is the same sound played once more: close, but not alike. Of a call it is another puppet.</param>
    public Clip Render(int take = 0)
    {
        var clip = Make(Number * 1009 + take, take);
        clip.Scale(Tuning.Level(Target - Measure(clip)));
        Limiter.Hold(clip, Tuning.Level(Ceiling));
        return clip;
    }

    /// <summary>The loudness that every cue of this kind is brought to before its volume counts.</summary>
    protected abstract float Target { get; }

    protected abstract float Measure(Clip clip);

    protected abstract Clip Make(int seed, int take);
}
