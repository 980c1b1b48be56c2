namespace Morvesk;

// Pictures, and backgrounds for other elements.
public static partial class Kit
{
    /// <summary>Shows a picture. The screen does not open before it is loaded.</summary>
    /// <param name="bundle">Empty for the pictures of the interface.</param>
    public static Image Show(this Image image, string bundle, string name)
    {
        var loading = image.Load(bundle, name);
        image.Node.GetInParents<SceneBase>()?.DelayOpeningUntil(loading);
        return image;
    }

    /// <summary>A picture of the interface.</summary>
    public static Image Picture(this Node parent, string picture, float width, float height) => parent.Picture(width, height).Show("", picture);

    /// <summary>An empty image, for a picture that is set later.</summary>
    public static Image Picture(this Node parent, float width, float height) => new(parent.Box(width, height, "Picture")) { TakesInput = false };

    /// <summary>An icon such as "home" or "present", as large as it is painted.</summary>
    public static Image Icon(this Node parent, string icon, float size = 46) =>
        parent.Picture($"icon-{icon}@{size:0}", size, size);

    /// <summary>A framed page of parchment that fills the parent. Add its content to the returned node, which lies inside the frame.</summary>
    public static Node Parchment(this Node parent) => parent.Panel("panel-parchment", Ground.Kind.Parchment).Inset(32, 26, 32, 38);

    /// <summary>A bare sheet of parchment.</summary>
    /// <returns>The node for its content, inside its edges.</returns>
    public static Node Sheet(this Node parent) => parent.Panel("panel-sheet", Ground.Kind.Parchment).Inset(16, 12, 16, 12);

    /// <summary>A dark board with a thin gold line.</summary>
    /// <returns>The node for its content, inside its edges.</returns>
    public static Node Board(this Node parent) => parent.Panel("panel-lacquer", Ground.Kind.Lacquer).Inset(24, 16, 24, 28);

    /// <summary>A sunken dark ground, for things laid out in rows.</summary>
    /// <returns>The node for its content, inside its edges.</returns>
    public static Node Tray(this Node parent) => parent.Panel("panel-inset", Ground.Kind.Lacquer).Inset(12, 12, 12, 12);

    /// <summary>A row of a list.</summary>
    /// <returns>The node for its content, inside its edges.</returns>
    public static Node ListRow(this Node parent, float width = 560, float height = 96)
    {
        var row = parent.Box(width, height, "Row");
        var content = row.Panel("row", Ground.Kind.Parchment).Inset(20, 8, 20, 11);
        _ = new InnerPart(content, row);
        return content;
    }

    /// <summary>Fills the parent with a picture of the interface, as the ground for texts.</summary>
    internal static Node Panel(this Node parent, string picture, Ground.Kind ground)
    {
        var panel = new Node(picture, parent).Fill();
        _ = new Ground(panel, ground);
        new Image(panel).Show("", picture);
        return panel;
    }
}
