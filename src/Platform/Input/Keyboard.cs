namespace Morvesk.Platform;

/// <summary>The Back key, and the text field for which the player types.</summary>
public sealed class Keyboard
{
    readonly Stage stage;
    bool isBackHeld;
    bool isShiftHeld;
    bool isControlHeld;
    bool isAltHeld;

    /// <summary>Whether the key that went down last means a command. Windows holds Control and Alt while a player writes "ą" with AltGr.</summary>
    bool isShortcut;

    internal Keyboard(Stage stage) => this.stage = stage;

    /// <summary>Whether Escape or the mouse's back button was released in this frame.</summary>
    public bool WasBackReleased { get; private set; }

    /// <summary>Gets typed text while nothing covers it. None when it is hidden or gone, or after a press elsewhere.</summary>
    public TextField? Field { get => field is { IsActive: true } ? field : null; internal set; }

    internal void Step()
    {
        WasBackReleased = false;
        var inputs = stage.Inputs.Now;
        for (var i = 0; i < inputs.Count; i++)
            Take(inputs[i]);
    }

    /// <summary>Whoever types does not mean a field over which a window has just opened.</summary>
    TextField? Reached => Field is { } writing && !IsCovered(writing.Node) ? writing : null;

    bool IsCovered(Node node) => stage.Painting.Hit(node.Bounds.Center)?.Node is { } hit && hit != node && !hit.IsBelow(node);

    void Take(in Input input)
    {
        switch (input.Kind)
        {
            case InputKind.Text when !isShortcut: // else Ctrl+V would write its letter too, where that is not an English one
                Reached?.Type(input.Text);
                break;
            case InputKind.KeyPressed:
                Hold(input.Key, true);
                // Control alone is no command: who leaves Chinese with Control and Space gets the word that he has begun, and Space never arrives.
                isShortcut = isControlHeld && !isAltHeld && input.Key is not (Key.Control or Key.Command or Key.Shift);
                Reached?.Press(input.Key, isShiftHeld, isShortcut);
                break;
            case InputKind.KeyReleased:
                Hold(input.Key, false);
                isShortcut = false;
                break;
            case InputKind.PointerPressed when input.Button == PointerButton.Back:
                isBackHeld = true;
                break;
            case InputKind.PointerReleased when input.Button == PointerButton.Back:
                ReleaseBack();
                break;
            case InputKind.FocusLost:
                isBackHeld = isShiftHeld = isControlHeld = isAltHeld = isShortcut = false;
                break;
        }
    }

    void Hold(Key key, bool isHeld)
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
                ReleaseBack();
                break;
        }
    }

    /// <summary>A key that was pressed in another window may be released in ours, and means nothing here.</summary>
    void ReleaseBack()
    {
        WasBackReleased |= isBackHeld;
        isBackHeld = false;
    }
}
