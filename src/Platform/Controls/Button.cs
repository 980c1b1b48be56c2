namespace Morvesk.Platform;

/// <summary>Raises an event when it is clicked: <c>button.Clicked += () => Run(Open);</c>.</summary>
public sealed class Button(Node node) : Control(node), IClickHandler
{
    public event Action? Clicked;

    public void OnClick(Pointer pointer)
    {
        if (CanInteract)
            Clicked?.Invoke();
    }
}
