namespace Morvesk;

/// <summary>Reports clicks, and long presses where they are wanted.</summary>
public sealed class CustomButtonClickEvent(Node node) : ElementEvents(node), IClickHandler, IPressHandler, ITouchEnterHandler
{
    public bool use_LongPress { get; set; }

    public void OnClick(Pointer pointer)
    {
        if (IsInteractable)
            Click();
    }

    public void OnPress(Pointer pointer)
    {
        if (use_LongPress && IsInteractable)
            ButtonManager.OnPointerDown(sendobject, GetRoot(), uselongpress: true);
    }

    public void OnPressEnd(Pointer pointer)
    {
        if (use_LongPress && IsInteractable)
            ButtonManager.OnPointerUp(sendobject, GetRoot());
    }

    public void OnTouchEnter(Pointer pointer) { }

    public void OnTouchExit(Pointer pointer)
    {
        if (use_LongPress && IsInteractable)
            ButtonManager.OnPointerExit(sendobject, GetRoot());
    }
}
