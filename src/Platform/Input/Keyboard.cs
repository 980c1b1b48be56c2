namespace Morvesk.Platform;

/// <summary>The Back key, and the text field that the player types into.</summary>
public sealed class Keyboard
{
    readonly Stage stage;
    bool isBackHeld;
    bool isShiftHeld;
    bool isControlHeld;
    bool isAltHeld;

    /// <summary>Whether the last key pressed is a shortcut. Windows reports Control and Alt while a player types "ą" with AltGr.</summary>
    bool isShortcut;

    internal Keyboard(Stage stage) => this.stage = stage;

    /// <summary>Whether Escape or the mouse's back button was released in this frame.</summary>
    public bool WasBackReleased { get; private set; }

    /// <summary>The field that gets typed text while nothing covers it. Null when it is hidden or gone, or after a press elsewhere.</summary>
    public TextField? FocusedField { get => field is { IsActive: true } ? field : null; internal set; }

    internal void Step()
    {
        WasBackReleased = false;
        var inputs = stage.Inputs.ThisFrame;
        for (var i = 0; i < inputs.Count; i++)
            Handle(inputs[i]);
    }

    /// <summary>The field, unless a window covers it: what the player types then isn't meant for the field.</summary>
    TextField? ReachableField => FocusedField is { } focused && !IsCovered(focused.Node) ? focused : null;

    bool IsCovered(Node node) => stage.PaintOrder.HitTest(node.Bounds.Center)?.Node is { } hit && hit != node && !hit.IsDescendantOf(node);

    void Handle(in Input input)
    {
        switch (input.Kind)
        {
            case InputKind.Text when !isShortcut: // else Ctrl+V would also type the letter on non-English keyboards
                ReachableField?.Type(input.Text);
                break;
            case InputKind.KeyPressed:
                SetHeld(input.Key, true);
                // Control alone is no shortcut: leaving Chinese input with Control+Space types the word just begun, and Space is never reported.
                isShortcut = isControlHeld && !isAltHeld && input.Key is not (Key.Control or Key.Command or Key.Shift);
                ReachableField?.Press(input.Key, isShiftHeld, isShortcut);
                break;
            case InputKind.KeyReleased:
                SetHeld(input.Key, false);
                isShortcut = false;
                break;
            case InputKind.PointerPressed when input.Button == PointerButton.Back:
                isBackHeld = true;
                break;
            case InputKind.PointerReleased when input.Button == PointerButton.Back:
                ReleaseBackKey();
                break;
            case InputKind.FocusLost:
                isBackHeld = isShiftHeld = isControlHeld = isAltHeld = isShortcut = false;
                break;
        }
    }

    void SetHeld(Key key, bool isHeld)
    {
        switch (key)
        {
            case Key.Shift:
                isShiftHeld = isHeld;
                break;
            case Key.Control or Key.Command:
                isControlHeld = isHeld;
                break;
            case Key.Alt:
                isAltHeld = isHeld;
                break;
            case Key.Escape when isHeld:
                isBackHeld = true;
                break;
            case Key.Escape:
                ReleaseBackKey();
                break;
        }
    }

    /// <summary>A key pressed in another window may be released in ours, and must do nothing here.</summary>
    void ReleaseBackKey()
    {
        WasBackReleased |= isBackHeld;
        isBackHeld = false;
    }
}
