namespace Morvesk.Platform;

/// <summary>Upright figures before a camera, far ones first. Within one row they keep the order of the tree.</summary>
sealed class FarFirst
{
    /// <summary>Figures less than this apart count as one row, so that rounding doesn't make them flicker.</summary>
    const float SameRow = 1e-3f;

    readonly List<Standing> figures = [];

    public int Count => figures.Count;

    public Standing this[int index] => figures[index];

    public void Clear() => figures.Clear();

    /// <param name="first">Index of this camera's first figure.</param>
    public void Insert(Standing figure, int first)
    {
        var place = figures.Count;
        while (place > first && IsNearer(figures[place - 1], figure))
            place--;
        figures.Insert(place, figure);
    }

    /// <summary>Whether the figures are still in the right order.</summary>
    public bool IsRight()
    {
        for (var i = 1; i < figures.Count; i++)
        {
            if (figures[i - 1].Node.Viewer == figures[i].Node.Viewer && IsNearer(figures[i - 1], figures[i]))
                return false;
        }
        return true;
    }

    static bool IsNearer(in Standing one, in Standing other) => DistanceOf(one) < DistanceOf(other) - SameRow;

    static float DistanceOf(in Standing figure) => figure.Node.Viewer?.DistanceTo(figure.Node.WorldPosition) ?? 0;

    /// <summary>A figure with the drawing settings that it inherits from the tree above it.</summary>
    public readonly record struct Standing(Node Node, int Order, int Group, int Clip, int Mask);
}
