using System.Numerics;

namespace Morvesk;

/// <summary>
/// A card at the finger, small enough to leave the cell below it in sight. It hangs from its upper edge, and swings when it is moved.
/// </summary>
sealed class DraggedCard : Component
{
    const float Scale = 1, Above = 42;

    /// <summary>Degrees per second gained for each unit that the finger moves, then the restoring force and the damping.</summary>
    const float Push = 9, Pull = 180, Loss = 11;

    const float LongestStep = 1 / 30f;

    readonly CardFront front;
    Tween? way;
    float angle, speed;

    public DraggedCard(Node parent) : base(new Node("Dragged", parent) { Active = false })
    {
        var card = new Node("Card", Node) { Size = CardFront.Size, Pivot = new(0.5f, 1), Position = new(0, Above), Scale = new(Scale) };
        front = new(card);
    }

    /// <summary>The card's centre.</summary>
    public Vector2 Middle => Node.Position - ToMiddle;

    static Vector2 ToMiddle => new(0, Scale * CardFront.Size.Y / 2 - Above);

    public void SetCard(UnitParams card) => front.Show(card);

    public void SetView(bool isSeen)
    {
        if (isSeen == Node.Active)
            return;
        Node.Active = isSeen;
        (angle, speed) = (0, 0);
        if (!isSeen)
            return;
        Node.Scale = new(0.7f);
        Node.Grow(1, 0.12f, Ease.OutBack);
    }

    /// <summary>Returns a card that was let go.</summary>
    /// <param name="place">Where it returns to.</param>
    public async Task FlyBack(Vector2 place) => await (way = Node.Move(place + ToMiddle, 0.15f));

    public void Follow(Vector2 point)
    {
        way?.Kill();
        speed -= (point.X - Node.Position.X) * Push;
        Node.Position = point;
    }

    protected override void OnUpdate()
    {
        var step = Math.Min(Stage.Clock.RealDelta, LongestStep);
        speed -= (angle * Pull + speed * Loss) * step;
        angle = Math.Clamp(angle + speed * step, -25, 25);
        Node.Angle = angle;
    }
}
