namespace Morvesk.Platform;

/// <summary>An element that the player operates. The image on its node shows whether it is pressed or disabled.</summary>
public abstract class Control(Node node) : Component(node), IPressHandler
{
    TemporaryLook? currentLook;

    /// <summary>Whether it is enabled. If not, it still catches the pointer.</summary>
    public bool Interactable { get; set => Set(ref field, value); } = true;

    /// <summary>Whether it responds to the player now: it is enabled, and so are all groups around it.</summary>
    public bool CanInteract => Interactable && Group.AllowsInteraction(Node);

    public bool IsPressed { get; private set => Set(ref field, value); }

    public Look? PressedLook { get; set => Set(ref field, value); }

    public Look? DisabledLook { get; set => Set(ref field, value); }

    public virtual void OnPress(Pointer pointer) => IsPressed = CanInteract;

    public virtual void OnPressEnd(Pointer pointer) => IsPressed = false;

    void Set<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value))
            return;
        field = value;
        currentLook?.Remove();
        var look = !Interactable ? DisabledLook : IsPressed ? PressedLook : null;
        currentLook = look is null ? null : new(Node, look);
    }
}
