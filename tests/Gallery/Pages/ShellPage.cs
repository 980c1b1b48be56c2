namespace Morvesk.Gallery;

/// <summary>Leads to a home screen with its tabs and bars, and to windows over each other.</summary>
static class ShellPage
{
    public static void Build(Node page) => page.GoldButton("Button_Open", "Open", "", () =>
    {
        page.Stage.DATA.pc = new() { cp = 12500 };
        page.Stage.DATA.details = new() { hasCoins = 340 };
        page.Stage.Instance<SceneManager>().GetPart<PartsProfile>(SceneName.PartsProfile)?.UpdateMoney();
        SampleHome.ReplaceHomeScreen(page.Stage);
        page.Stage.Instance<SceneManager>().SetScene(SceneName.SceneHome);
    });
}
