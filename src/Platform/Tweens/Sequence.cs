namespace Morvesk.Platform;

/// <summary>
/// Tweens and calls on one timeline, which runs like a single tween. Calls only happen while time runs forward. Those that
/// <see cref="Tween.Finish"/> jumps over happen, too.
/// </summary>
public sealed class Sequence : Tween
{
    readonly Owner owner;
    readonly List<Part> parts = [];
    double length;
    double lastStart;
    double now;

    internal Sequence(Owner owner) : base(owner) => this.owner = owner;

    private protected override double Length => length;

    /// <summary>Starts a tween after everything added so far.</summary>
    public Sequence Then(Tween tween) => Add(length, tween);

    /// <summary>Starts a tween together with the one added last.</summary>
    public Sequence With(Tween tween) => Add(lastStart, tween);

    /// <param name="seconds">From the start of the sequence.</param>
    public Sequence At(float seconds, Tween tween) => Add(seconds, tween);

    /// <inheritdoc cref="At(float, Tween)"/>
    public Sequence At(float seconds, Action action) => At(seconds, new Call(owner, action));

    public Sequence Pause(float seconds)
    {
        length += seconds;
        return this;
    }

    /// <summary>Runs an action after everything added so far.</summary>
    public Sequence Call(Action action) => Then(new Call(owner, action));

    Sequence Add(double start, Tween tween)
    {
        tween.IsPart = true;
        parts.Insert(parts.FindLastIndex(part => part.Start <= start) + 1, new(start, tween));
        lastStart = start;
        length = Math.Max(length, start + tween.FullLength);
        return this;
    }

    private protected override void Apply(double time)
    {
        if (time >= now)
        {
            for (var i = 0; i < parts.Count && parts[i].Start <= time; i++)
                parts[i].Tween.MoveTo(time - parts[i].Start);
        }
        else
        {
            // Backwards, so that the oldest value of a property is restored last.
            for (var i = parts.Count - 1; i >= 0; i--)
            {
                if (parts[i].Start >= time)
                    parts[i].Tween.Rewind();
                else
                    parts[i].Tween.MoveTo(time - parts[i].Start);
            }
        }
        now = time;
    }

    private protected override void Restart()
    {
        for (var i = parts.Count - 1; i >= 0; i--)
            parts[i].Tween.Rewind();
        now = 0;
    }

    private protected override void OnStopped()
    {
        foreach (var part in parts)
            part.Tween.Kill();
    }

    readonly record struct Part(double Start, Tween Tween);
}
