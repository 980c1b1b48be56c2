namespace Morvesk;

// What the player does, passed on by the button manager while the screen may get input. Screens tell the elements apart by name.
public abstract partial class SceneBase
{
    public virtual Task OnPointerClick(Node element) => Task.CompletedTask;

    /// <summary>Held for 0.8 s.</summary>
    public virtual Task OnLongPress(Node element) => Task.CompletedTask;

    public virtual void OnPointerDown(Node element) { }

    public virtual void OnPointerUp(Node element) { }

    public virtual void OnPointerEnter(Node element) { }

    public virtual void OnPointerExit(Node element) { }

    /// <summary>Pressed: a drag may follow.</summary>
    public virtual void OnInitializePotentialDrag(Node element, Pointer pointer) { }

    public virtual void OnBeginDrag(Node element, Pointer pointer) { }

    public virtual void OnDrag(Node element, Pointer pointer) { }

    public virtual void OnEndDrag(Node element, Pointer pointer) { }

    /// <summary>Something was let go on this element.</summary>
    public virtual void OnDrop(Node element, Pointer pointer) { }

    /// <summary>A key was pressed, whether or not a text field wanted it.</summary>
    public virtual Task OnKey(Key key) => Task.CompletedTask;

    /// <inheritdoc cref="OnKey"/>
    /// <param name="text">What it wrote.</param>
    public virtual void OnType(string text) { }
}
