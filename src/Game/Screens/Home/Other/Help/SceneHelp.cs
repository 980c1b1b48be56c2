namespace Morvesk;

/// <summary>One menu of the help. Its argument is the number of the menu.</summary>
public sealed class SceneHelp : SceneBase
{
    readonly Window window;
    readonly Node content;

    public SceneHelp(Node node) : base(node)
    {
        window = Window("", 960);
        window.CloseButton(CloseAll);
        window.Content.Bottom(84).FlatButton("Button_Prev", "All topics", "back", Close, width: 240);
        content = window.Content.RemainingSpace().ScrollList(gap: 8);
    }

    protected override Task BeforeInitializeScreen()
    {
        var rows = Array.FindAll(SD.sd_Help, row => row.menu == Argument as int?);
        window.Title.Value = rows.FirstOrDefault(row => row.menutext.Length > 0)?.menutext ?? "";
        foreach (var (index, heading) in rows.Where(row => row.title.Length > 0).Index())
        {
            var pages = rows.Where(row => row.type == heading.type && row.title.Length == 0 && row.menutext.Length == 0);
            _ = new HelpItemSection(content, index, heading.title, pages);
        }
        return Task.CompletedTask;
    }

    void Close()
    {
        SoundManager.PlaySE(SE.Back);
        SceneManager.RemoveScene(SceneID);
    }

    void CloseAll()
    {
        Close();
        SceneManager.RemoveScene(SceneName.SceneHelpTop);
    }
}
