using System.Numerics;

namespace Morvesk;

/// <summary>
/// Makes the tracks of keyframe animations, which have a value for every frame, from a few keys:
/// <c>alpha = AETrack.Of((0, 0), (0.2f, 100)), scale = AETrack.Uniform((0, 300), (0.3f, 100, Ease.OutBack))</c>.
/// </summary>
public static class AETrack
{
    public static float[] Of(params Keyframe[] keys)
    {
        var frames = (int)MathF.Ceiling(keys.Max(key => key.Time) * AEPlayer.AE_FPS) + 1;
        return [.. Enumerable.Range(0, frames).Select(frame => Keyframe.ValueAt(frame / AEPlayer.AE_FPS, keys))];
    }

    /// <summary>A track with separate keys for each axis.</summary>
    public static Vector2[] Of(Keyframe[] x, Keyframe[] y)
    {
        var (first, second) = (Of(x), Of(y));
        return [.. Enumerable.Range(0, Math.Max(first.Length, second.Length)).Select(frame => new Vector2(At(first, frame), At(second, frame)))];

        static float At(float[] track, int frame) => track[Math.Min(frame, track.Length - 1)];
    }

    /// <summary>A track with the same keys for both axes.</summary>
    public static Vector2[] Uniform(params Keyframe[] keys) => [.. Of(keys).Select(value => new Vector2(value))];
}
