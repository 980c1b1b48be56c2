using System.Numerics;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using System.Text;
using Morvesk.Platform;

namespace Morvesk.Desktop;

/// <summary>
/// Hands every event of the window to the stage. The library's own mouse state is read once a frame and loses a click that is
/// shorter than that, so this listens to the window system's events directly.
/// </summary>
sealed unsafe class WindowEvents : IDisposable
{
    readonly Stage stage;
    readonly GCHandle self;

    /// <summary>Whether a Chinese or Japanese word has begun that the player has not chosen yet.</summary>
    bool isComposing;

    TextField? field;
    Sdl.Area inputArea;

    public WindowEvents(Stage stage)
    {
        this.stage = stage;
        self = GCHandle.Alloc(this);
        Sdl.AddEventWatch(&Receive, GCHandle.ToIntPtr(self));
    }

    public void Dispose()
    {
        Sdl.RemoveEventWatch(&Receive, GCHandle.ToIntPtr(self));
        self.Free();
    }

    /// <summary>Lets the system offer Chinese and Japanese words right below the field. Called in every frame: fields move with their dialogs.</summary>
    /// <param name="focused">Null while no field has the focus. Letters still come then, since a room's number is typed without a field.</param>
    public void UpdateInputMethod(TextField? focused)
    {
        if (field != focused)
            SwitchField(focused);
        if (field is null)
            return;
        var (corner, size) = (stage.Window.ToPixels(field.Node.Bounds.Min), field.Node.Bounds.Size * stage.Window.Scale);
        var now = new Sdl.Area((int)corner.X, (int)(stage.Window.PixelSize.Y - corner.Y - size.Y), (int)size.X, (int)size.Y);
        if (now != inputArea)
            Sdl.SetTextInputArea(inputArea = now);
    }

    /// <summary>Switches to another field, and drops the word that was begun in the old one.</summary>
    void SwitchField(TextField? focused)
    {
        (field, inputArea, isComposing) = (focused, default, false);
        // Handhelds show a keyboard on their screen. It should close only if no other field follows, and open only for a field.
        Sdl.SetHint("SDL_ENABLE_SCREEN_KEYBOARD", field is null ? "1" : "0");
        Sdl.StopTextInput();
        Sdl.SetHint("SDL_ENABLE_SCREEN_KEYBOARD", field is null ? "0" : "1");
        Sdl.StartTextInput();
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static int Receive(nint data, Sdl.Event* sdlEvent)
    {
        ((WindowEvents)GCHandle.FromIntPtr(data).Target!).Receive(in *sdlEvent);
        return 0;
    }

    void Receive(in Sdl.Event sdlEvent)
    {
        switch (sdlEvent.Type)
        {
            case Sdl.MouseMotion:
                Add(Input.Move(ToPosition(sdlEvent.MovePointX, sdlEvent.MovePointY)));
                break;
            case Sdl.MouseDown when ToButton(sdlEvent.Button) is { } button:
                Add(Input.Press(ToPosition(sdlEvent.PressX, sdlEvent.PressY), button));
                break;
            case Sdl.MouseUp when ToButton(sdlEvent.Button) is { } button:
                Add(Input.Release(ToPosition(sdlEvent.PressX, sdlEvent.PressY), button));
                break;
            case Sdl.MouseWheel when sdlEvent.WheelNotches != 0: // otherwise it turns sideways
                Add(Input.TurnWheel(ToPosition(sdlEvent.WheelPointX, sdlEvent.WheelPointY), sdlEvent.WheelNotches));
                break;
            case Sdl.KeyDown when isComposing: // macOS also reports the keys with which the word is chosen
                break;
            case Sdl.KeyDown:
                Add(Input.KeyDown(Keys.FromCode(sdlEvent.KeyCode, sdlEvent.Scancode), sdlEvent.KeyRepeat != 0));
                break;
            case Sdl.KeyUp:
                Add(Input.KeyUp(Keys.FromCode(sdlEvent.KeyCode, sdlEvent.Scancode)));
                break;
            case Sdl.TextComposition:
                isComposing = sdlEvent.Text[0] != 0;
                break;
            case Sdl.TextInput:
                isComposing = false;
                fixed (byte* text = sdlEvent.Text)
                    Add(Input.Type(Encoding.UTF8.GetString(MemoryMarshal.CreateReadOnlySpanFromNullTerminated(text))));
                break;
            case Sdl.WindowEvent when sdlEvent.WindowChange == Sdl.FocusGained:
                Add(new(InputKind.FocusGained));
                break;
            case Sdl.WindowEvent when sdlEvent.WindowChange == Sdl.FocusLost:
                isComposing = false;
                Add(new(InputKind.FocusLost));
                break;
        }
    }

    void Add(Input input) => stage.Inputs.Add(input);

    /// <summary>Converts a point of the window, which counts from the upper left corner.</summary>
    Vector2 ToPosition(int x, int y) => new(x, stage.Window.PixelSize.Y - 1 - y);

    static PointerButton? ToButton(byte number) => number switch
    {
        1 => PointerButton.Left,
        2 => PointerButton.Middle,
        3 => PointerButton.Right,
        4 => PointerButton.Back,
        5 => PointerButton.Forward,
        _ => null,
    };
}
