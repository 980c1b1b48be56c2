namespace Morvesk;

/// <summary>Gives the player a present, with a text and a seal. Its argument is a <see cref="TipsParams"/>.</summary>
public sealed class SceneTutorialReward : SceneBase
{
    readonly Window window;
    readonly Text itemText;
    TipsParams? tipsParams;

    public SceneTutorialReward(Node node) : base(node)
    {
        window = Window("", 560);
        window.Content.Bottom(92).GoldButton("Button_Close", "Thank you", "present", Close);
        window.Content.Top(170).Picture("seal-reward@144x160", 144, 160);
        itemText = window.Content.RemainingSpace().Paragraph("", 480, 25);
    }

    protected override Task BeforeInitializeScreen()
    {
        tipsParams = TipsParams.Cast(Argument);
        var page = tipsParams.GetPage(SD);
        (window.Title.Value, itemText.Value) = (page.title, page.message);
        SoundManager.PlaySE(SE.Notice);
        SoundManager.PlayBGM(BGM.Menus); // the last lesson has stopped its music
        return Task.CompletedTask;
    }

    void Close()
    {
        SoundManager.PlaySE(SE.Tap);
        tipsParams!.listener();
        SceneManager.RemoveScene(SceneID);
    }
}
