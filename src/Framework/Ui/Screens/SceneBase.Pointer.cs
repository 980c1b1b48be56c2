namespace Morvesk;

// The player's input, passed on by the button manager while the screen may get it.
public abstract partial class SceneBase
{
    /// <summary>
    /// The Back key, or the arrow of the title bar. They do what "Button_Back" does, or else the cross of a window. A screen without
    /// either overrides this.
    /// </summary>
    public virtual Task OnBack() => (FindButtonAction("Button_Back") ?? FindButtonAction("Button_Close"))?.Invoke() ?? Task.CompletedTask;

    /// <summary>Called before the action of a tap or of the Back key. False drops it, as on a busy screen. Some act on the tap here.</summary>
    public virtual bool AcceptTap(Node element) => true;

    /// <summary>A tap on an element that is not a button and has no action, such as a cell of the board. Names tell the elements apart.</summary>
    public virtual Task OnPointerClick(Node element) => Task.CompletedTask;

    /// <summary>The element was held for 0.8 s.</summary>
    public virtual Task OnLongPress(Node element) => Task.CompletedTask;

    public virtual void OnPointerDown(Node element) { }

    public virtual void OnPointerUp(Node element) { }

    public virtual void OnPointerEnter(Node element) { }

    public virtual void OnPointerExit(Node element) { }

    /// <summary>The element was pressed: a drag may follow.</summary>
    public virtual void OnInitializePotentialDrag(Node element, Pointer pointer) { }

    public virtual void OnBeginDrag(Node element, Pointer pointer) { }

    public virtual void OnDrag(Node element, Pointer pointer) { }

    public virtual void OnEndDrag(Node element, Pointer pointer) { }

    /// <summary>Something was dropped on this element.</summary>
    public virtual void OnDrop(Node element, Pointer pointer) { }

    /// <summary>A key was pressed, whether or not a text field wanted it.</summary>
    public virtual Task OnKey(Key key) => Task.CompletedTask;

    /// <inheritdoc cref="OnKey"/>
    /// <param name="text">The characters that the key has typed.</param>
    public virtual void OnType(string text) { }

    Func<Task>? FindButtonAction(string name) => Node.GetAllInChildren<CustomButtonClickEvent>()
        .FirstOrDefault(button => button.Node.Name == name && button.IsActive && button.IsInteractable && button.GetRoot() == this)?.OnTap;
}
