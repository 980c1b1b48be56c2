using System.Numerics;

namespace Morvesk;

/// <summary>
/// The building blocks of layouts. Each adds an element to a parent and returns it:
/// <c>foot.GoldButton("Button_Accept", "Go", "check", Accept)</c>. An element is in the middle until it is moved by
/// <see cref="At(Node, Anchor, float, float)"/>; rows and columns place their elements themselves.
/// </summary>
public static partial class Kit
{
    /// <summary>Space from the edge of the canvas, and between large things.</summary>
    public const float Margin = 20;

    /// <summary>Space between things that belong together.</summary>
    public const float Gap = 14;

    public static Node Box(this Node parent, float width, float height, string name = "Place") => new(name, parent) { Size = new(width, height) };

    /// <summary>Places its elements side by side.</summary>
    public static Node Row(this Node parent, float gap = Gap)
    {
        var row = new Node("Row", parent);
        _ = new Row(row) { Spacing = gap, Align = new(0.5f) };
        _ = new FitContent(row);
        return row;
    }

    /// <summary>Places its elements below each other.</summary>
    public static Node Column(this Node parent, float gap = Gap)
    {
        var column = new Node("Column", parent);
        _ = new Column(column) { Spacing = gap };
        _ = new FitContent(column);
        return column;
    }

    /// <summary>Places its elements in cells of one size.</summary>
    public static Node Grid(this Node parent, float cellWidth, float cellHeight, int columns, float gap = Gap)
    {
        var grid = new Node("Grid", parent);
        _ = new Grid(grid) { CellSize = new(cellWidth, cellHeight), Columns = columns, Spacing = new(gap) };
        _ = new FitContent(grid);
        return grid;
    }

    /// <summary>A list that scrolls up and down. Add its rows to the returned node.</summary>
    public static Node ScrollList(this Node parent, float gap = Gap)
    {
        var scroll = new ScrollView(new Node("Scroll", parent).Fill());
        _ = new ScrollShadows(scroll);
        var content = scroll.Content;
        _ = new Column(content) { Spacing = gap };
        _ = new FitContent(content) { Width = false };
        return content;
    }

    public static void Clear(this Node parent)
    {
        foreach (var element in parent.Children.ToArray())
            element.Destroy();
    }

    /// <summary>Anchors an element to a side or corner of its parent, moved by x to the right and y up.</summary>
    public static Node At(this Node element, Anchor anchor, float x = 0, float y = 0)
    {
        var outer = GetOuterNode(element);
        (outer.Anchor, outer.Pivot, outer.Position) = (anchor, anchor.Min, new(x, y));
        return element;
    }

    /// <inheritdoc cref="At(Node, Anchor, float, float)"/>
    public static T At<T>(this T element, Anchor anchor, float x = 0, float y = 0) where T : Component
    {
        element.Node.At(anchor, x, y);
        return element;
    }

    /// <summary>Moves an element from the middle of its parent.</summary>
    public static T At<T>(this T element, float x, float y) where T : Component
    {
        GetOuterNode(element.Node).Position = new Vector2(x, y);
        return element;
    }

    static Node GetOuterNode(Node element) => element.Get<InnerPart>()?.Outer ?? element;

    /// <summary>Marks a returned node that is only a part of the element that was added.</summary>
    sealed class InnerPart(Node node, Node outer) : Component(node)
    {
        public Node Outer => outer;
    }
}
