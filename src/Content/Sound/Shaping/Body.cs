namespace Morvesk.Content.Sound.Shaping;

/// <summary>The wooden or skin body of an instrument: a row of resonances that colours all its notes alike.</summary>
public sealed class Body(params Filter[] resonances)
{
    const int Stretch = 2048;

    public void Colour(Span<float> line)
    {
        Span<Filter> filters = [.. resonances];
        var rings = false;
        for (var start = 0; start < line.Length; start += Stretch)
        {
            var stretch = line[start..Math.Min(line.Length, start + Stretch)];
            if (!rings && !stretch.ContainsAnyExcept(0f))
                continue;
            foreach (ref var value in stretch)
                for (var i = 0; i < filters.Length; i++)
                    value = filters[i].Next(value);
            rings = MathF.Abs(stretch[^1]) > 1e-7f;
        }
    }
}
