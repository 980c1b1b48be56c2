namespace Morvesk;

/// <summary>Shows a long text.</summary>
public sealed class SceneTextViewer : SceneBase
{
    readonly Window viewPanel;
    readonly Text viewerText;

    public SceneTextViewer(Node node) : base(node)
    {
        viewPanel = Window("", 900);
        viewPanel.CloseButton(Cancel);
        viewerText = viewPanel.Content.ScrollList().Paragraph("", 490).Aligned(TextAlign.Left);
    }

    protected override Task BeforeInitializeScreen()
    {
        var text = Argument as TextViewerParams ?? throw new Failure("SceneTextViewer(Argument)");
        (viewPanel.Title.Value, viewerText.Value, viewerText.Size) = (text.title, text.message, text.fontsize);
        return Task.CompletedTask;
    }

    public sealed record TextViewerParams(string title, int fontsize, string message);
}
