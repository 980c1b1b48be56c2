namespace Morvesk;

/// <summary>Clears the cache without leaving the screen below.</summary>
public sealed class SceneTitleMenu : SceneBase
{
    public SceneTitleMenu(Node node) : base(node)
    {
        var window = Window("Menu", 340);
        window.CloseButton();
        window.Inside.DarkButton("Button_CacheClear", "Refresh", "retry", 400);
    }

    public override async Task OnPointerClick(Node element)
    {
        switch (element.Name)
        {
            case "Button_Close" or "Button_Back":
                SoundManager.PlaySE(SE.OpenMenu);
                SceneManager.RemoveScene(SceneID);
                break;
            case "Button_CacheClear":
                SoundManager.PlaySE(SE.ToBattle);
                if (await DialogManager.SetCommonAsync("CACHE_CLEAR") != DialogChoice.Right)
                    break;
                SceneManager.AddSceneMaskOn();
                await Stage.ClearCache();
                SceneManager.AddSceneMaskOff();
                DialogManager.SetCommon("CACHE_CLEAR_DONE");
                break;
        }
    }
}
