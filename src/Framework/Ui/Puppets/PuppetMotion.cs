namespace Morvesk;

/// <summary>
/// A movement of a puppet, played once or in a loop: a series of stances, each with its time. It starts from any pose.
/// <code>new PuppetMotion(("WindUp", 0.3f), ("Combat", 0.5f, Ease.InCubic), ("Idle", 1)) { LungeFraction = [(0.3f, 0), (0.5f, 1), (1, 0)] }</code>
/// </summary>
public sealed class PuppetMotion(params StanceKeyframe[] keyframes)
{
    public bool Loops { get; init; }

    /// <summary>How far the puppet moves towards its target: 1 is as far as a blow carries it, less than 0 is back.</summary>
    public Keyframe[] LungeFraction { get; init; } = [(0, 0)];

    /// <summary>How far the puppet rises, in units of the figure.</summary>
    public Keyframe[] Height { get; init; } = [(0, 0)];

    /// <summary>How much lamplight falls on the puppet, from 0 to 1.</summary>
    public Keyframe[] AddedLight { get; init; } = [(0, 0)];

    public Keyframe[] Opacity { get; init; } = [(0, 1)];

    /// <summary>Converts the motion for an <see cref="Animator"/> beside the <see cref="PuppetAnimator"/>.</summary>
    public Motion ToMotion(string name)
    {
        var length = keyframes[^1].Time;
        return new Motion(name) { Loops = Loops }.Set<PuppetAnimator>("", (animator, time) => animator.ApplyMotion(this, time), (0, 0), (length, length));
    }

    /// <summary>The stances between which the puppet is, and how far along. The pose from which it starts has no name.</summary>
    public (string From, string To, float Progress) At(float time)
    {
        if (Loops && time < 0)
            time += keyframes[^1].Time;
        if (time <= 0 && !Loops && keyframes[0].Time <= 0)
            return ("", keyframes[0].Stance, time < 0 ? 0 : 1);
        var next = 0;
        while (next < keyframes.Length && keyframes[next].Time <= time)
            next++;
        if (next == keyframes.Length)
            return (keyframes[^1].Stance, keyframes[^1].Stance, 1);
        var (from, start) = next > 0 ? (keyframes[next - 1].Stance, keyframes[next - 1].Time) : ("", 0);
        return (from, keyframes[next].Stance, (keyframes[next].Ease ?? Ease.InOutSine).At(Math.Max(0, time - start) / (keyframes[next].Time - start)));
    }
}

/// <summary>A stance and the time at which a puppet is in it, written <c>("Combat", 0.5f, Ease.InCubic)</c>.</summary>
public readonly record struct StanceKeyframe(string Stance, float Time, Ease? Ease = null)
{
    public static implicit operator StanceKeyframe((string Stance, float Time) keyframe) => new(keyframe.Stance, keyframe.Time);

    public static implicit operator StanceKeyframe((string Stance, float Time, Ease Ease) keyframe) => new(keyframe.Stance, keyframe.Time, keyframe.Ease);
}
