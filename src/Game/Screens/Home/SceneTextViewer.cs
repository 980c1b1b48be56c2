namespace Morvesk;

/// <summary>A long text to read.</summary>
public sealed class SceneTextViewer : SceneBase
{
    readonly Window panelview;
    readonly Text textviewer;

    public SceneTextViewer(Node node) : base(node)
    {
        panelview = Window("", 900);
        panelview.CloseButton(Cancel);
        textviewer = panelview.Inside.Scroll().Sentence("", 490).Aligned(TextAlign.Left);
    }

    protected override Task BeforeInitializeScreen()
    {
        var text = Argument as TextViewerParams ?? throw new Failure("SceneTextViewer(Argument)");
        (panelview.Title.Value, textviewer.Value, textviewer.Size) = (text.title, text.message, text.fontsize);
        return Task.CompletedTask;
    }

    public sealed record TextViewerParams(string title, int fontsize, string message);
}
