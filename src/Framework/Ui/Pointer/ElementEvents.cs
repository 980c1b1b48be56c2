namespace Morvesk;

/// <summary>Reports the events of an element to its screen: the nearest one above it, unless another is set.</summary>
public abstract class ElementEvents(Node node) : GameComponent(node)
{
    SceneBase? rootScreen;
    Node? element;

    /// <summary>The action of a click. Without one the screen is told, and knows the element by its name.</summary>
    public Func<Task>? OnTap { get; init; }

    /// <summary>The element that is reported to the screen; usually this one.</summary>
    public Node sendobject { get => element ?? Node; set => element = value; }

    public void SetRoot(SceneBase? scenebase) => rootScreen = scenebase;

    public SceneBase? GetRoot() => rootScreen ?? Node.GetInParents<SceneBase>();

    /// <summary>Whether a control on the element is switched on, if it has one.</summary>
    protected internal bool IsInteractable => Node.Get<Control>()?.CanInteract ?? true;

    /// <summary>Runs the action, or tells the screen. Check <see cref="IsInteractable"/> first.</summary>
    protected void Click()
    {
        if (OnTap is not null && Node.GetInParents<AlwaysClickable>() is { } alwaysClickable)
            alwaysClickable.RunAction(OnTap);
        else
            ButtonManager.OnPointerClick(sendobject, GetRoot(), OnTap);
    }
}
