namespace Morvesk.Content.Sound.Processing;

/// <summary>The wooden or skin body of an instrument: a row of resonances that colours all its notes alike.</summary>
public sealed class Body(params Filter[] resonances)
{
    const int BlockSize = 2048;

    public void Process(Span<float> line)
    {
        Span<Filter> filters = [.. resonances];
        var isRinging = false;
        for (var start = 0; start < line.Length; start += BlockSize)
        {
            var block = line[start..Math.Min(line.Length, start + BlockSize)];
            if (!isRinging && !block.ContainsAnyExcept(0f))
                continue;
            foreach (ref var value in block)
                for (var i = 0; i < filters.Length; i++)
                    value = filters[i].Next(value);
            isRinging = MathF.Abs(block[^1]) > 1e-7f;
        }
    }
}
