namespace Morvesk;

/// <summary>
/// Reports everything that happens to an element. Each kind of event has a switch; when it is off, the event goes to the elements around this one,
/// except for clicks and presses. The events of a drag are passed on only if all of them are off; the same goes for entering and leaving.
/// </summary>
public sealed partial class CustomButtonEvent : ElementEvents, IClickHandler, IPressHandler
{
    readonly EnterHandler entering;
    readonly DragHandler dragging;
    readonly DropHandler dropping;

    public CustomButtonEvent(Node node) : base(node)
    {
        entering = new(this);
        dragging = new(this);
        dropping = new(this);
        UpdateHandlers();
    }

    public bool use_OnPointerClick { get; set; } = true;
    public bool use_OnPointerDown { get; set; }
    public bool use_OnPointerUp { get; set; }
    public bool use_OnPointerEnter { get; set => Set(out field, value); }
    public bool use_OnPointerExit { get; set => Set(out field, value); }
    public bool use_OnInitializePotentialDrag { get; set => Set(out field, value); }
    public bool use_OnBeginDrag { get; set => Set(out field, value); }
    public bool use_OnDrag { get; set => Set(out field, value); }
    public bool use_OnEndDrag { get; set => Set(out field, value); }
    public bool use_OnDrop { get; set => Set(out field, value); }

    /// <summary>Turns all events on or off, except drags and drops.</summary>
    public void UpdatePointerStatus(bool status) =>
        use_OnPointerClick = use_OnPointerDown = use_OnPointerUp = use_OnPointerEnter = use_OnPointerExit = status;

    /// <summary>Turns on only the events that a long press needs. Drags and drops stay as they are.</summary>
    public void UpdateInitializePointerStatus()
    {
        UpdatePointerStatus(true);
        use_OnPointerClick = use_OnPointerEnter = false;
    }

    public void OnClick(Pointer pointer)
    {
        if (use_OnPointerClick && IsInteractable)
            Click();
    }

    public void OnPress(Pointer pointer)
    {
        if (use_OnPointerDown)
            ButtonManager.OnPointerDown(sendobject, GetRoot(), uselongpress: true);
    }

    public void OnPressEnd(Pointer pointer)
    {
        if (use_OnPointerUp)
            ButtonManager.OnPointerUp(sendobject, GetRoot());
    }

    void Set(out bool field, bool value)
    {
        field = value;
        UpdateHandlers();
    }

    void UpdateHandlers()
    {
        entering.Enabled = use_OnPointerEnter || use_OnPointerExit;
        dragging.Enabled = use_OnInitializePotentialDrag || use_OnBeginDrag || use_OnDrag || use_OnEndDrag;
        dropping.Enabled = use_OnDrop;
    }
}
