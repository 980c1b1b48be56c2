using System.Numerics;

namespace Morvesk.Platform;

public enum InputKind
{
    PointerMoved,
    PointerPressed,
    PointerReleased,
    /// <summary><see cref="Input.Position"/> is the pointer's, <see cref="Input.Amount"/> the notches, up and away positive.</summary>
    Wheel,
    KeyPressed,
    KeyReleased,
    /// <summary>Finished text from the system's input method, or from a key.</summary>
    Text,
    FocusGained,
    FocusLost,
    /// <summary><see cref="Input.Position"/> is the new size of the window.</summary>
    Resized,
}

public enum PointerButton { Left, Right, Middle, Back, Forward }

/// <summary>One raw event. Positions are window pixels from the lower left corner, y up.</summary>
public readonly record struct Input(InputKind Kind)
{
    public Vector2 Position { get; init; }

    public PointerButton Button { get; init; }

    public float Amount { get; init; }

    public Key Key { get; init; }

    /// <summary>Whether the system repeats a key that is held.</summary>
    public bool IsRepeat { get; init; }

    public string Text { get; init; } = "";

    public static Input Move(Vector2 to) => new(InputKind.PointerMoved) { Position = to };

    public static Input Press(Vector2 at, PointerButton button = PointerButton.Left) =>
        new(InputKind.PointerPressed) { Position = at, Button = button };

    public static Input Release(Vector2 at, PointerButton button = PointerButton.Left) =>
        new(InputKind.PointerReleased) { Position = at, Button = button };

    public static Input TurnWheel(Vector2 at, float notches) => new(InputKind.Wheel) { Position = at, Amount = notches };

    public static Input KeyDown(Key key, bool isRepeat = false) => new(InputKind.KeyPressed) { Key = key, IsRepeat = isRepeat };

    public static Input KeyUp(Key key) => new(InputKind.KeyReleased) { Key = key };

    public static Input Type(string text) => new(InputKind.Text) { Text = text };

    public static Input Resize(Vector2 pixels) => new(InputKind.Resized) { Position = pixels };
}
