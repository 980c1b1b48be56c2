namespace Morvesk.Platform;

/// <summary>Changes a value from the one it has at the first step to a target.</summary>
sealed class ValueTween<TTarget, T>(
    TTarget target, Func<TTarget, T> get, Action<TTarget, T> set, Func<T, T, float, T> mix, T to, float seconds, Ease? ease)
    : Tween(target) where TTarget : Owner
{
    T from = default!;
    bool hasBegun;

    private protected override double Length => seconds;

    private protected override void Apply(double time)
    {
        if (!hasBegun)
            (from, hasBegun) = (get(target), true);
        var fraction = (ease ?? Ease.OutQuad).At(seconds > 0 ? (float)(time / seconds) : 1);
        // Exactly the target at the end: interpolation rounds, and other code compares the value with the target.
        set(target, fraction == 1 ? to : mix(from, to, fraction));
    }

    private protected override void Restart()
    {
        if (hasBegun)
            set(target, from);
    }
}
