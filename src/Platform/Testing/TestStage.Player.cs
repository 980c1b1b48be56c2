using System.Numerics;

namespace Morvesk.Platform;

// The actions of a player on elements, which are found by name. Distances are units of the canvas, y up.
public sealed partial class TestStage
{
    /// <summary>Presses and releases in the middle of an element, one frame each.</summary>
    public void Tap(string name)
    {
        Press(name);
        Release();
    }

    /// <summary>Keeps an element pressed for this long.</summary>
    public void Hold(string name, double seconds)
    {
        Press(name);
        RunSeconds(seconds);
        Release();
    }

    /// <summary>Drags from the middle of an element and rests before letting go, so that nothing glides on.</summary>
    public void Drag(string name, Vector2 by)
    {
        Press(name);
        Move(by);
        RunSeconds(0.5);
        Release();
    }

    /// <inheritdoc cref="Drag"/>
    public void DragTo(string name, string target) => Drag(name, Find(target).Bounds.Center - Find(name).Bounds.Center);

    /// <summary>Drags fast and lets go while moving.</summary>
    public void Flick(string name, Vector2 by)
    {
        Press(name);
        Move(by, frames: 5);
        Release();
    }

    public void Press(string name) => Send(Input.Press(Stage.Window.ToPixels(Find(name).Bounds.Center)));

    /// <summary>Moves the pointer evenly, with or without a pressed button.</summary>
    public void Move(Vector2 by, int frames = 10)
    {
        var from = Stage.Pointer.Point;
        for (var i = 1; i <= frames; i++)
            Send(Input.Move(Stage.Window.ToPixels(from + by * i / frames)));
    }

    public void Release() => Send(Input.Release(Stage.Pointer.PixelPosition));

    /// <summary>Turns the wheel over an element. Up is positive.</summary>
    public void TurnWheel(string name, float notches) => Send(Input.TurnWheel(Stage.Window.ToPixels(Find(name).Bounds.Center), notches));

    public void Type(string text) => Send(Input.Type(text));

    /// <summary>Presses and releases a key while others are held.</summary>
    public void PressKey(Key key, params ReadOnlySpan<Key> held)
    {
        foreach (var other in held)
            Stage.Inputs.Add(Input.KeyDown(other));
        Send(Input.KeyDown(key));
        foreach (var other in held)
            Stage.Inputs.Add(Input.KeyUp(other));
        Send(Input.KeyUp(key));
    }

    public void Back() => PressKey(Key.Escape);

    /// <summary>Runs one frame with this input.</summary>
    public void Send(Input input)
    {
        Stage.Inputs.Add(input);
        RunFrames();
    }
}
