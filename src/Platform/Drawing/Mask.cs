namespace Morvesk.Platform;

/// <summary>
/// Shows what lies below its node only where a picture is opaque enough. If the picture has an opacity gradient, animating the
/// threshold gives a wipe.
/// </summary>
public sealed class Mask(Node node) : Component(node)
{
    /// <summary>Stretched over the node. Without a sprite, the whole rectangle is open.</summary>
    public Sprite? Sprite { get; set; }

    /// <summary>Opacity from 0 to 1 above which the mask is open.</summary>
    public float Threshold { get; set; } = 0.5f;

    internal override bool IsPartOfLook => true;
}
