namespace Morvesk;

/// <summary>A page of tips with a picture. Its argument is a <see cref="TipsParams"/>.</summary>
public sealed class SceneTutorial : SceneBase
{
    readonly Window window;
    readonly Node tipsWords;
    readonly Text tipsText;
    readonly Image tipsImage;
    TipsParams? tipsParams;

    public SceneTutorial(Node node) : base(node)
    {
        window = Window("", 760);
        window.Inside.Bottom(92).GoldButton("Button_Close", "I see", "check", Leave);
        tipsImage = window.Inside.Top(320).Picture(400, 300);
        tipsWords = window.Inside.Rest();
        tipsText = tipsWords.Sentence("", 480, 25);
        tipsWords.Hide();
    }

    protected override async Task BeforeInitializeScreen()
    {
        tipsParams = TipsParams.Of(Argument);
        var page = tipsParams.Page(SD);
        window.Title.Value = page.title;
        tipsText.Value = page.message;
        tipsWords.Active = page.message.Length > 0;
        await tipsImage.Load("tutorial-tips@v0", page.gra_id);
        SoundManager.PlaySE(SE.Notice);
    }

    void Leave()
    {
        SoundManager.PlaySE(SE.Tap);
        tipsParams!.listener();
        SceneManager.RemoveScene(SceneID);
    }
}
