namespace Morvesk;

/// <summary>A button in a list for developers.</summary>
public sealed class DebugStageButton : Component
{
    readonly PushButton button;

    public DebugStageButton(Node parent, Action action) : base(parent.Box(280, 92, "DebugStageButton")) => button = Node.DarkButton("Button_Stage", "-", "", action);

    public void SetData(string name) => button.Label = name;
}
