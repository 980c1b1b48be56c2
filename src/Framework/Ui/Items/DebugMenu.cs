namespace Morvesk;

/// <summary>A line in a list for developers.</summary>
public sealed class DebugMenu : Component
{
    readonly Text debugtext;

    public DebugMenu(Node parent) : base(parent.Place(500, 34, "DebugMenu")) => debugtext = Node.Label("", 20);

    public void SetText(string text) => debugtext.Value = text;
}
