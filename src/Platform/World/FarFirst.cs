namespace Morvesk.Platform;

/// <summary>What stands upright before a camera, far ones first. The order among those in one row stays that of the tree.</summary>
sealed class FarFirst
{
    /// <summary>Less than this apart, figures stand side by side, and rounding must not make them flicker.</summary>
    const float SameRow = 1e-3f;

    readonly List<Standing> figures = [];

    public int Count => figures.Count;

    public Standing this[int index] => figures[index];

    public void Clear() => figures.Clear();

    /// <param name="first">Where the figures of this camera begin.</param>
    public void Insert(Standing figure, int first)
    {
        var place = figures.Count;
        while (place > first && IsNearer(figures[place - 1], figure))
            place--;
        figures.Insert(place, figure);
    }

    /// <summary>Whether nobody has passed another since they were put in order.</summary>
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

    /// <summary>A figure with what the tree above it says about its drawing.</summary>
    public readonly record struct Standing(Node Node, int Order, int Group, int Clip, int Mask);
}
