namespace Morvesk;

/// <summary>The table of contents of the help.</summary>
public sealed class SceneHelpTop : SceneBase
{
    readonly Window window;
    readonly Node content;

    public SceneHelpTop(Node node) : base(node)
    {
        window = Window("Help");
        window.CloseButton(Close);
        content = window.Content.ScrollList(gap: 12);
    }

    protected override Task BeforeInitializeScreen()
    {
        foreach (var row in SD.sd_Help.Where(row => row.menutext.Length > 0))
            _ = new HelpItemMenu(content, row.menu, row.menutext, () => Open(row.menu));
        window.Height = Math.Clamp(140 + 104 * content.Children.Count, 400, 900);
        return Task.CompletedTask;
    }

    void Open(int menu)
    {
        SoundManager.PlaySE(SE.Touch);
        SceneManager.AddScene(SceneName.SceneHelp, menu);
    }

    void Close()
    {
        SoundManager.PlaySE(SE.Back);
        SceneManager.RemoveScene(SceneID);
    }
}
