namespace Morvesk;

/// <summary>A page that grows towards the middle of its carousel and lies over the others there.</summary>
public abstract class SnapBase(Node node) : GameComponent(node)
{
    bool isInFront;
    Group? group;

    /// <summary>The node that grows. The page itself keeps its size, since the carousel counts on it.</summary>
    public required Node currentrecttransform { get; init; }

    /// <summary>Fades in towards the middle: fully visible there, invisible one page away.</summary>
    public Group? selectedpanel { get; init; }

    /// <summary>Fades out towards the middle.</summary>
    public Group? nonselectedpanel { get; init; }

    /// <summary>Whether the page stays visible even if a neighbour or the edge of the view covers part of it.</summary>
    public bool StaysOpaque { get; init; }

    public float maxscale { get; init; } = 1;
    public float minscale { get; init; } = 0.5f;

    /// <param name="middle">Marks the place of a page in the middle.</param>
    /// <param name="side">Marks the place of a page that is one page away.</param>
    /// <param name="freeArea">The area in which pages are shown whole. A neighbour that does not fit into it appears only while pages turn.</param>
    public void UpdateSnap(Node middle, Node side, Rect freeArea)
    {
        var (middleX, sideX, pageX) = (middle.WorldPosition.X, side.WorldPosition.X, currentrecttransform.WorldPosition.X);
        var closeness = 1 - Math.Abs(middleX - pageX) / Math.Abs(middleX - sideX);
        var scale = Math.Clamp(float.Lerp(minscale, maxscale, closeness), minscale, maxscale);
        currentrecttransform.Scale = new(scale);

        var isNearest = scale > (minscale + maxscale) / 2;
        if (isNearest && !isInFront)
            Node.MoveToFront();
        isInFront = isNearest;

        var area = currentrecttransform.Bounds;
        var isOpaque = StaysOpaque || area.Left >= freeArea.Left && area.Right <= freeArea.Right;
        group ??= currentrecttransform.Get<Group>() ?? new(currentrecttransform);
        group.Opacity = isOpaque ? 1 : Math.Clamp(2 * closeness, 0, 1);
        group.CatchesPointer = group.Opacity > 0;

        var opacity = Math.Clamp(closeness, 0, 1);
        if (selectedpanel is not null)
            selectedpanel.Opacity = opacity;
        if (nonselectedpanel is not null)
            nonselectedpanel.Opacity = 1 - opacity;
    }
}
