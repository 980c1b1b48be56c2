namespace Morvesk;

/// <summary>A button in a list for developers.</summary>
public sealed class DebugStageButton : Component
{
    readonly PushButton button;

    public DebugStageButton(Node parent, Action act) : base(parent.Place(280, 92, "DebugStageButton")) => button = Node.DarkButton("Button_Stage", "-", "", act);

    public void SetData(string name) => button.Label = name;
}
