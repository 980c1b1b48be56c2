namespace Morvesk;

/// <summary>Clears the cache without leaving the screen below.</summary>
public sealed class SceneTitleMenu : SceneBase
{
    public SceneTitleMenu(Node node) : base(node)
    {
        var window = Window("Menu", 340);
        window.CloseButton(Close);
        window.Content.DarkButton("Button_CacheClear", "Refresh", "retry", ConfirmCacheClear, 400);
    }

    void Close()
    {
        SoundManager.PlaySE(SE.OpenMenu);
        SceneManager.RemoveScene(SceneID);
    }

    async Task ConfirmCacheClear()
    {
        SoundManager.PlaySE(SE.SpecialAccept);
        if (await DialogManager.SetCommonAsync("CACHE_CLEAR") != DialogChoice.Right)
            return;
        SceneManager.AddSceneMaskOn();
        await Stage.ClearCache();
        SceneManager.AddSceneMaskOff();
        DialogManager.SetCommon("CACHE_CLEAR_DONE");
    }
}
