using System.Numerics;

namespace Morvesk.Platform;

/// <summary>
/// The mouse, used like a finger. Handlers get it with every event, but its values keep changing afterwards. Positions are pixels of
/// the window from its lower left corner, points are units of the canvas.
/// </summary>
public sealed class Pointer
{
    /// <summary>A forty-eighth of the canvas's width.</summary>
    public const float UsualThreshold = 640 / 48f;

    readonly WindowArea window;

    internal Pointer(WindowArea window) => this.window = window;

    public Vector2 Position { get; internal set; }

    public Vector2 PressPosition { get; internal set; }

    public Vector2 Point => window.ToCanvas(Position);

    public Vector2 PressPoint => window.ToCanvas(PressPosition);

    public bool IsDown { get; internal set; }

    /// <summary>Whether it was pressed in this frame, anywhere and even while input is locked.</summary>
    public bool WasPressed { get; internal set; }

    public bool WasReleased { get; internal set; }

    /// <summary>The topmost element where it was pressed.</summary>
    public Node? PressedOn { get; internal set; }

    /// <summary>The topmost element under it while it is pressed.</summary>
    public Node? Over { get; internal set; }

    public bool IsDragging { get; internal set; }

    /// <summary>
    /// Keeps the current gesture from ending. A finger lifted meanwhile counts as still resting where it was; the next press cancels the
    /// gesture.
    /// </summary>
    public bool IsKept { get; set; }

    /// <summary>Units that it must move before a press becomes a drag.</summary>
    public float DragThreshold { get; set; } = UsualThreshold;

    /// <summary>Notches by which the wheel is turning; up and away is positive.</summary>
    public float Wheel { get; internal set; }

    /// <summary>Whether it was pressed on this element or below it and is still down.</summary>
    public bool Holds(Node node) => IsDown && PressedOn is { } start && (start == node || start.IsBelow(node));

    internal bool IsPastThreshold => Vector2.Distance(Position, PressPosition) >= DragThreshold * window.Scale;
}
