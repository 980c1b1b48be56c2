namespace Morvesk;

/// <summary>
/// Reports everything that happens to an element, each kind behind a switch of its own. What is off goes to what lies around it, but for
/// clicks and presses. The parts of a drag go there only together, and so do entering and leaving.
/// </summary>
public sealed partial class CustomButtonEvent : ElementEvents, IClick, IPress
{
    readonly Entering entering;
    readonly Dragging dragging;
    readonly Dropping dropping;

    public CustomButtonEvent(Node node) : base(node)
    {
        entering = new(this);
        dragging = new(this);
        dropping = new(this);
        FollowSwitches();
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

    /// <summary>Switches all but drags and drops.</summary>
    public void UpdatePointerStatus(bool status) =>
        use_OnPointerClick = use_OnPointerDown = use_OnPointerUp = use_OnPointerEnter = use_OnPointerExit = status;

    /// <summary>Leaves what a long press needs.</summary>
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

    public void OnRelease(Pointer pointer)
    {
        if (use_OnPointerUp)
            ButtonManager.OnPointerUp(sendobject, GetRoot());
    }

    void Set(out bool field, bool value)
    {
        field = value;
        FollowSwitches();
    }

    void FollowSwitches()
    {
        entering.Enabled = use_OnPointerEnter || use_OnPointerExit;
        dragging.Enabled = use_OnInitializePotentialDrag || use_OnBeginDrag || use_OnDrag || use_OnEndDrag;
        dropping.Enabled = use_OnDrop;
    }
}
