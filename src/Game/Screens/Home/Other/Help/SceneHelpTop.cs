namespace Morvesk;

/// <summary>The table of contents of the help.</summary>
public sealed class SceneHelpTop : SceneBase
{
    readonly Window window;
    readonly Node content;

    public SceneHelpTop(Node node) : base(node)
    {
        window = Window("Help");
        window.CloseButton();
        content = window.Inside.Scroll(gap: 12);
    }

    protected override Task BeforeInitializeScreen()
    {
        foreach (var row in SD.sd_Help.Where(row => row.menutext.Length > 0))
            _ = new HelpItemMenu(content, row.menu, row.menutext);
        window.Height = Math.Clamp(140 + 104 * content.Children.Count, 400, 900);
        return Task.CompletedTask;
    }

    public override Task OnPointerClick(Node element)
    {
        if (element.Name is "Button_Back" or "Button_Close")
        {
            SoundManager.PlaySE(SE.Back);
            SceneManager.RemoveScene(SceneID);
        }
        else if (element.Get<HelpItemMenu>() is { } item)
        {
            SoundManager.PlaySE(SE.Touch);
            SceneManager.AddScene(SceneName.SceneHelp, item.Menu);
        }
        return Task.CompletedTask;
    }
}
