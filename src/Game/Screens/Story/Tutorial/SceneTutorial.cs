namespace Morvesk;

/// <summary>A page of tips, with a picture. Its argument is a <see cref="TipsParams"/>.</summary>
public sealed class SceneTutorial : SceneBase
{
    readonly Window window;
    readonly Node tipstext;
    readonly Text texttips;
    readonly Image imagetips;
    TipsParams? tipsparams;

    public SceneTutorial(Node node) : base(node)
    {
        window = Window("", 760);
        window.Inside.Bottom(92).GoldButton("Button_Close", "I see", "check", Leave);
        imagetips = window.Inside.Top(320).Picture(400, 300);
        tipstext = window.Inside.Rest();
        texttips = tipstext.Sentence("", 480, 25);
        tipstext.Hide();
    }

    protected override async Task BeforeInitializeScreen()
    {
        tipsparams = TipsParams.Of(Argument);
        var page = tipsparams.Page(SD);
        window.Title.Value = page.title;
        texttips.Value = page.message;
        tipstext.Active = page.message.Length > 0;
        await imagetips.Load("tutorial-tips@v0", page.gra_id);
        SoundManager.PlaySE(SE.Notice);
    }

    void Leave()
    {
        SoundManager.PlaySE(SE.Tap);
        tipsparams!.listener();
        SceneManager.RemoveScene(SceneID);
    }
}
