namespace Morvesk.Content.Sound.Basics;

/// <summary>A finished stereo sound.</summary>
public sealed record Clip(float[] Left, float[] Right)
{
    public int Length => Left.Length;

    public void Scale(float factor)
    {
        foreach (var channel in (float[][])[Left, Right])
            for (var i = 0; i < channel.Length; i++)
                channel[i] *= factor;
    }
}
