namespace Morvesk;

/// <summary>A page of tips with a picture. Its argument is a <see cref="TipsParams"/>.</summary>
public sealed class SceneTutorial : SceneBase
{
    readonly Window window;
    readonly Node textArea;
    readonly Text tipsText;
    readonly Image tipsImage;
    TipsParams? tipsParams;

    public SceneTutorial(Node node) : base(node)
    {
        window = Window("", 760);
        window.Content.Bottom(92).GoldButton("Button_Close", "I see", "check", Close);
        tipsImage = window.Content.Top(320).Picture(400, 300);
        textArea = window.Content.RemainingSpace();
        tipsText = textArea.Paragraph("", 480, 25);
        textArea.Hide();
    }

    protected override async Task BeforeInitializeScreen()
    {
        tipsParams = TipsParams.Cast(Argument);
        var page = tipsParams.GetPage(SD);
        window.Title.Value = page.title;
        tipsText.Value = page.message;
        textArea.Active = page.message.Length > 0;
        await tipsImage.Load("tutorial-tips@v0", page.gra_id);
        SoundManager.PlaySE(SE.Notice);
    }

    void Close()
    {
        SoundManager.PlaySE(SE.Tap);
        tipsParams!.listener();
        SceneManager.RemoveScene(SceneID);
    }
}
