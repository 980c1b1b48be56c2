namespace Morvesk;

/// <summary>
/// A movement of a puppet, played once or in a loop: a series of stances, each with its time. It starts from any pose.
/// <code>new Act(("WindUp", 0.3f), ("Combat", 0.5f, Ease.InCubic), ("Idle", 1)) { Reach = [(0.3f, 0), (0.5f, 1), (1, 0)] }</code>
/// </summary>
public sealed class Act(params Beat[] beats)
{
    public bool Loops { get; init; }

    /// <summary>How far the puppet moves towards its target: 1 is as far as a blow carries it, less than 0 is back.</summary>
    public Keyframe[] Reach { get; init; } = [(0, 0)];

    /// <summary>How far the puppet rises, in units of the figure.</summary>
    public Keyframe[] Height { get; init; } = [(0, 0)];

    /// <summary>How brightly the puppet is lit.</summary>
    public Keyframe[] Light { get; init; } = [(0, 0)];

    public Keyframe[] Opacity { get; init; } = [(0, 1)];

    /// <summary>Converts the act for an <see cref="Animator"/> beside the <see cref="Acting"/>.</summary>
    public Motion ToMotion(string name)
    {
        var length = beats[^1].Time;
        return new Motion(name) { Loops = Loops }.Set<Acting>("", (acting, time) => acting.Take(this, time), (0, 0), (length, length));
    }

    /// <summary>The stances between which the puppet is, and how far along. The pose from which it starts has no name.</summary>
    public (string From, string To, float Share) At(float time)
    {
        if (Loops && time < 0)
            time += beats[^1].Time;
        if (time <= 0 && !Loops && beats[0].Time <= 0)
            return ("", beats[0].Stance, time < 0 ? 0 : 1);
        var next = 0;
        while (next < beats.Length && beats[next].Time <= time)
            next++;
        if (next == beats.Length)
            return (beats[^1].Stance, beats[^1].Stance, 1);
        var (from, start) = next > 0 ? (beats[next - 1].Stance, beats[next - 1].Time) : ("", 0);
        return (from, beats[next].Stance, (beats[next].Ease ?? Ease.InOutSine).At(Math.Max(0, time - start) / (beats[next].Time - start)));
    }
}

/// <summary>A stance and the time at which a puppet is in it, written <c>("Combat", 0.5f, Ease.InCubic)</c>.</summary>
public readonly record struct Beat(string Stance, float Time, Ease? Ease = null)
{
    public static implicit operator Beat((string Stance, float Time) beat) => new(beat.Stance, beat.Time);

    public static implicit operator Beat((string Stance, float Time, Ease Ease) beat) => new(beat.Stance, beat.Time, beat.Ease);
}
