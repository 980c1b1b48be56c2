namespace Morvesk;

/// <summary>A line in a list for developers.</summary>
public sealed class DebugMenu : Component
{
    readonly Text debugText;

    public DebugMenu(Node parent) : base(parent.Box(500, 34, "DebugMenu")) => debugText = Node.Label("", 20);

    public void SetText(string text) => debugText.Value = text;
}
