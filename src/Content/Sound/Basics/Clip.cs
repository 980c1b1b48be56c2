namespace Morvesk.Content.Sound.Basics;

/// <summary>A finished stereo sound.</summary>
public sealed record Clip(float[] Left, float[] Right)
{
    public int Length => Left.Length;

    public void Scale(float factor)
    {
        foreach (var side in (float[][])[Left, Right])
            for (var i = 0; i < side.Length; i++)
                side[i] *= factor;
    }
}
