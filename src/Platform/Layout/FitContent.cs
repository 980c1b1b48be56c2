using System.Numerics;

namespace Morvesk.Platform;

/// <summary>Its node is always as large as the layout group, text or picture on it wants to be.</summary>
public sealed class FitContent(Node node) : LayoutPart(node)
{
    public bool Width { get; set; } = true;

    /// <summary>A text that wraps gets as many lines as its width needs.</summary>
    public bool Height { get; set; } = true;

    /// <summary>The size that a node is about to have.</summary>
    /// <param name="width">What its group gives it, whatever it wants.</param>
    internal static Vector2 SizeOf(Node node, float? width = null)
    {
        var size = new Vector2(width ?? node.Size.X, node.Size.Y);
        if (node.Get<FitContent>() is not { Enabled: true } fit || fit.Content is not { } content)
            return size;
        if (fit.Width && width is null)
            size.X = content.WantedWidth;
        if (fit.Height)
            size.Y = content.WantedHeight(size.X);
        return size;
    }

    internal override void Arrange()
    {
        // A group around it has already asked for its size.
        if (Node.Parent?.Get<LayoutGroup>() is not { IsActive: true })
            Node.Size = SizeOf(Node);
    }

    /// <summary>A panel's background is a picture too, but the panel fits what stands on it.</summary>
    IMeasured? Content => Node.Get<LayoutGroup>() ?? Node.Get<IMeasured>();
}
