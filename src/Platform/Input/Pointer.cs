using System.Numerics;

namespace Morvesk.Platform;

/// <summary>
/// The mouse, used like a finger. Handlers get it with every event, but its values keep changing afterwards. Positions are pixels of
/// the window from its lower left corner, points are units of the canvas.
/// </summary>
public sealed class Pointer
{
    /// <summary>A forty-eighth of the canvas's width.</summary>
    public const float DefaultThreshold = 640 / 48f;

    readonly WindowArea window;

    internal Pointer(WindowArea window) => this.window = window;

    public Vector2 PixelPosition { get; internal set; }

    public Vector2 PressPixelPosition { get; internal set; }

    public Vector2 Point => window.ToCanvas(PixelPosition);

    public Vector2 PressPoint => window.ToCanvas(PressPixelPosition);

    public bool IsDown { get; internal set; }

    /// <summary>Whether it was pressed in this frame, anywhere and even while input is locked.</summary>
    public bool WasPressed { get; internal set; }

    /// <summary>Stays false when a press is cancelled, as when the window loses focus.</summary>
    public bool WasReleased { get; internal set; }

    /// <summary>The topmost element where it was pressed.</summary>
    public Node? PressNode { get; internal set; }

    /// <summary>The topmost element under it while it is pressed.</summary>
    public Node? TouchedNode { get; internal set; }

    /// <summary>
    /// Whether this press follows others in the same place so fast, as in a double tap, that it means what they have hit, but something else is
    /// there by now. What cannot be undone, or undoes the first tap, must not take it. All else does: players go back through two screens as fast.
    /// </summary>
    public bool IsStray { get; internal set; }

    /// <summary>
    /// When this press came, or the first of those that it follows so fast, by <see cref="Clock.RealNow"/>. The player can't mean what has
    /// appeared since.
    /// </summary>
    public double FirstPressTime { get; internal set; }

    /// <summary>Stays false where nothing handles drags.</summary>
    public bool IsDragging { get; internal set; }

    /// <summary>
    /// Keeps the current gesture from ending. A finger lifted meanwhile counts as still resting where it was; the next press cancels the
    /// gesture.
    /// </summary>
    public bool ShouldDelayRelease { get; set; }

    /// <summary>Units that it must move before a press becomes a drag, in this gesture and all later ones.</summary>
    public float DragThreshold { get; set; } = DefaultThreshold;

    /// <summary>Notches by which the wheel turns, up and away positive. Only set during <see cref="IWheelHandler.OnWheel"/>, otherwise 0.</summary>
    public float Wheel { get; internal set; }

    /// <summary>Whether it was pressed on this element or below it and is still down.</summary>
    public bool Holds(Node node) => IsDown && PressNode is { } start && (start == node || start.IsDescendantOf(node));

    internal bool IsPastThreshold => Vector2.Distance(PixelPosition, PressPixelPosition) >= DragThreshold * window.Scale;
}
