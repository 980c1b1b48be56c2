namespace Morvesk.Platform;

/// <summary>A value at a time, written <c>(0.3f, 40)</c> or <c>(0.3f, 40, Ease.OutBack)</c>. The ease starts at the previous key.</summary>
public readonly record struct Keyframe(float Time, float Value, Ease? Ease = null)
{
    public static implicit operator Keyframe((float Time, float Value) key) => new(key.Time, key.Value);

    public static implicit operator Keyframe((float Time, float Value, Ease Ease) key) => new(key.Time, key.Value, key.Ease);

    /// <summary>The value at a time, interpolated between keys in order of time; constant before the first and after the last one.</summary>
    public static float ValueAt(float time, params ReadOnlySpan<Keyframe> keys)
    {
        var next = 0;
        while (next < keys.Length && keys[next].Time <= time)
            next++;
        if (next == 0 || next == keys.Length)
            return keys[Math.Max(next - 1, 0)].Value;
        var (from, to) = (keys[next - 1], keys[next]);
        return float.Lerp(from.Value, to.Value, (to.Ease ?? Ease.Linear).At((time - from.Time) / (to.Time - from.Time)));
    }
}
