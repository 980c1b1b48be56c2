namespace Morvesk.Platform;

/// <summary>
/// Shows what lies below its node only where a picture is opaque enough. A picture with a slope in its opacity makes a wipe of
/// one number.
/// </summary>
public sealed class Mask(Node node) : Component(node)
{
    /// <summary>Fills the node. Without one, the whole rectangle is open.</summary>
    public Sprite? Sprite { get; set; }

    /// <summary>Opacity from 0 to 1 above which the mask is open.</summary>
    public float Threshold { get; set; } = 0.5f;

    internal override bool IsLook => true;
}
