namespace Morvesk;

/// <summary>A ring of thirty beads around the seconds. They go out one by one in a countdown, or light up if the wait has no limit.</summary>
sealed class TimerRing : GameComponent
{
    const float Size = 264, BeadCount = 30;

    readonly Image beads;
    readonly Text number;
    readonly Text unit;

    public TimerRing(Node parent) : base(parent.Box(Size, Size, "Ring"))
    {
        Node.Picture("search-ring", Size, Size);
        _ = new Ground(Node, Ground.Kind.Lacquer);
        beads = Node.Picture("search-beads", Size, Size);
        beads.Fill = Fill.Clockwise;
        number = Node.Heading();
        (number.Size, number.Node.Position) = (84, new(0, 10));
        unit = Node.Paragraph("", 160, 22).Aligned(TextAlign.Center);
        unit.Node.Position = new(0, -48);
    }

    public void Show(int seconds)
    {
        number.Value = $"{seconds}";
        unit.Value = seconds == 1 ? "second" : "seconds";
        beads.FillAmount = seconds <= BeadCount ? seconds / BeadCount : seconds % BeadCount / BeadCount;
    }
}
