using R3;

namespace Morvesk.Platform;

/// <summary>A switch that is on or off, alone or as <see cref="Group"/> several.</summary>
public sealed class Toggle : Control, IClickHandler
{
    public Toggle(Node node) : base(node) => IsOn = new CoercedValue<bool>(false, Coerce, ApplyValue);

    /// <summary>Subscribers are notified only when it really changes.</summary>
    public ReactiveProperty<bool> IsOn { get; }

    /// <summary>Whether a click switches it. If not, only code does.</summary>
    public bool TogglesOnClick { get; set; } = true;

    /// <summary>Shown while it is on.</summary>
    public Node? Mark
    {
        get;
        set
        {
            field = value;
            ApplyValue(IsOn.Value);
        }
    }

    /// <summary>Toggles that share a group switch each other off.</summary>
    public ToggleGroup? Group
    {
        get;
        set
        {
            field = value;
            ApplyValue(IsOn.Value);
        }
    }

    public void OnClick(Pointer pointer)
    {
        if (CanInteract && TogglesOnClick)
            IsOn.Value = !IsOn.Value;
    }

    /// <summary>In a group, the selected toggle goes off only when another one goes on.</summary>
    bool Coerce(bool isOn) => isOn || Group?.Selected == this;

    void ApplyValue(bool isOn)
    {
        if (Mark is not null)
            Mark.Active = isOn;
        if (isOn)
            Group?.Select(this);
    }
}
