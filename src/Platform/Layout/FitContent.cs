using System.Numerics;

namespace Morvesk.Platform;

/// <summary>Keeps its node as large as the layout group, text or picture on it needs.</summary>
public sealed class FitContent(Node node) : LayoutPart(node)
{
    public bool Width { get; set; } = true;

    /// <summary>A text that wraps gets as many lines as its width needs.</summary>
    public bool Height { get; set; } = true;

    /// <summary>The size that a node is about to get.</summary>
    /// <param name="width">The width that its group gives it, regardless of the one it needs.</param>
    internal static Vector2 GetLayoutSize(Node node, float? width = null)
    {
        var size = new Vector2(width ?? node.Size.X, node.Size.Y);
        if (node.Get<FitContent>() is not { Enabled: true } fit || fit.Content is not { } content)
            return size;
        if (fit.Width && width is null)
            size.X = content.PreferredWidth;
        if (fit.Height)
            size.Y = content.GetPreferredHeight(size.X);
        return size;
    }

    internal override void Arrange()
    {
        // A layout group around it has already set its size.
        if (Node.Parent?.Get<LayoutGroup>() is not { IsActive: true })
            Node.Size = GetLayoutSize(Node);
    }

    /// <summary>A panel's background is a picture too, but the panel must fit its content.</summary>
    IMeasured? Content => Node.Get<LayoutGroup>() ?? Node.Get<IMeasured>();
}
