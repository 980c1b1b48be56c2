using R3;

namespace Morvesk.Platform;

/// <summary>A switch that is on or off, alone or as <see cref="OneOf"/> several.</summary>
public sealed class Toggle : Control, IClick
{
    public Toggle(Node node) : base(node) => IsOn = new CheckedValue<bool>(false, Check, Follow);

    /// <summary>Subscribers are notified only when it really changes.</summary>
    public ReactiveProperty<bool> IsOn { get; }

    /// <summary>Whether a click switches it. If not, only code does.</summary>
    public bool FlipsItself { get; set; } = true;

    /// <summary>Shown while it is on.</summary>
    public Node? Mark
    {
        get;
        set
        {
            field = value;
            Follow(IsOn.Value);
        }
    }

    /// <summary>Toggles that share a group switch each other off.</summary>
    public ToggleGroup? OneOf
    {
        get;
        set
        {
            field = value;
            Follow(IsOn.Value);
        }
    }

    public void OnClick(Pointer pointer)
    {
        if (Reacts && FlipsItself)
            IsOn.Value = !IsOn.Value;
    }

    /// <summary>In a group, the selected toggle goes off only when another one goes on.</summary>
    bool Check(bool isOn) => isOn || OneOf?.Selected == this;

    void Follow(bool isOn)
    {
        if (Mark is not null)
            Mark.Active = isOn;
        if (isOn)
            OneOf?.Select(this);
    }
}
