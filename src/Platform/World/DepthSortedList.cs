namespace Morvesk.Platform;

/// <summary>Upright figures before a camera, far ones first. Within one row they keep the order of the tree.</summary>
sealed class DepthSortedList
{
    /// <summary>Figures less than this apart count as one row, so that rounding doesn't make them flicker.</summary>
    const float RowTolerance = 1e-3f;

    readonly List<Figure> figures = [];

    public int Count => figures.Count;

    public Figure this[int index] => figures[index];

    public void Clear() => figures.Clear();

    /// <param name="first">Index of this camera's first figure.</param>
    public void Insert(Figure figure, int first)
    {
        var index = figures.Count;
        while (index > first && IsNearer(figures[index - 1], figure))
            index--;
        figures.Insert(index, figure);
    }

    public bool IsSorted()
    {
        for (var i = 1; i < figures.Count; i++)
        {
            if (figures[i - 1].Node.Viewer == figures[i].Node.Viewer && IsNearer(figures[i - 1], figures[i]))
                return false;
        }
        return true;
    }

    static bool IsNearer(in Figure one, in Figure other) => GetDistance(one) < GetDistance(other) - RowTolerance;

    static float GetDistance(in Figure figure) => figure.Node.Viewer?.GetGroundDepth(figure.Node.WorldPosition) ?? 0;

    /// <summary>A figure with the drawing settings that it inherits from the tree above it.</summary>
    public readonly record struct Figure(Node Node, int Order, int Group, int Clip, int Mask);
}
