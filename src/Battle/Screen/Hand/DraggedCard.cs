using System.Numerics;

namespace Morvesk;

/// <summary>
/// A card at the finger, small enough to leave the cell below it in sight. It hangs from its upper edge, and swings when it is moved.
/// </summary>
sealed class DraggedCard : Component
{
    const float Scale = 1, FingerOffset = 42;

    /// <summary>Degrees per second gained for each unit that the finger moves, then the restoring force and the damping.</summary>
    const float Impulse = 9, Stiffness = 180, Damping = 11;

    const float MaxStep = 1 / 30f;

    readonly CardFront front;
    Tween? returnTween;
    float angle, speed;

    public DraggedCard(Node parent) : base(new Node("Dragged", parent) { Active = false })
    {
        var card = new Node("Card", Node) { Size = CardFront.Size, Pivot = new(0.5f, 1), Position = new(0, FingerOffset), Scale = new(Scale) };
        front = new(card);
    }

    /// <summary>The card's centre.</summary>
    public Vector2 Center => Node.Position - GripOffset;

    static Vector2 GripOffset => new(0, Scale * CardFront.Size.Y / 2 - FingerOffset);

    public void SetCard(UnitParams card) => front.Show(card);

    public void SetVisible(bool isVisible)
    {
        if (isVisible == Node.Active)
            return;
        Node.Active = isVisible;
        (angle, speed) = (0, 0);
        if (!isVisible)
            return;
        Node.Scale = new(0.7f);
        Node.ScaleTo(1, 0.12f, Ease.OutBack);
    }

    /// <summary>Returns a card that was let go.</summary>
    /// <param name="position">Where it returns to.</param>
    public async Task FlyBack(Vector2 position) => await (returnTween = Node.Move(position + GripOffset, 0.15f));

    public void Follow(Vector2 point)
    {
        returnTween?.Kill();
        speed -= (point.X - Node.Position.X) * Impulse;
        Node.Position = point;
    }

    protected override void OnUpdate()
    {
        var step = Math.Min(Stage.Clock.RealDelta, MaxStep);
        speed -= (angle * Stiffness + speed * Damping) * step;
        angle = Math.Clamp(angle + speed * step, -25, 25);
        Node.Angle = angle;
    }
}
