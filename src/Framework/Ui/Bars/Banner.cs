namespace Morvesk;

/// <summary>A page of a carousel that grows and brightens towards the middle.</summary>
public sealed class Banner(Node page, Node picture, Image image) : Component(page)
{
    Node? middle;
    Node? side;
    bool isInFront;

    /// <param name="posC">The middle of the carousel.</param>
    /// <param name="posR">Where a page is smallest.</param>
    public void SetCenterPosition(Node posC, Node posR) => (middle, side) = (posC, posR);

    protected override void OnLateUpdate()
    {
        if (middle is null || side is null)
            return;
        var width = Math.Abs(middle.WorldPosition.X - side.WorldPosition.X);
        var distance = Math.Abs(middle.WorldPosition.X - picture.WorldPosition.X) / width;
        var scale = Math.Clamp(1.5f - 0.5f * distance, 1, 1.5f);
        var brightness = Math.Clamp(1 - 0.5f * distance, 0.5f, 1);
        picture.Scale = new(scale);
        image.Tint = new(brightness, brightness, brightness);
        if (scale > 1.25f && !isInFront)
            Node.MoveToFront();
        isInFront = scale > 1.25f;
    }
}
