namespace Morvesk;

/// <summary>A button in a list for developers.</summary>
public sealed class DebugStageButton : Component
{
    readonly PushButton button;

    public DebugStageButton(Node parent) : base(parent.Place(280, 92, "DebugStageButton")) => button = Node.DarkButton("Button_Stage", "-");

    public void SetData(string name) => button.Label = name;

    /// <summary>Its user adds what it does.</summary>
    public Button GetButton() => button.Node.Get<Button>()!;
}
