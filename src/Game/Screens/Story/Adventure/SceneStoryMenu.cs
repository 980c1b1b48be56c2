namespace Morvesk;

/// <summary>The menu of a scene that was seen before.</summary>
sealed class SceneStoryMenu : SceneBase
{
    public SceneStoryMenu(Node node) : base(node)
    {
        var window = Window("Menu", 420);
        window.CloseButton();
        var choices = window.Inside.Column(16);
        choices.DarkButton("Button_Setting", "Settings", "settings", width: 420);
        choices.DarkButton("Button_Return", "Leave the story", "back", width: 420);
    }

    public override async Task OnPointerClick(Node element)
    {
        switch (element.Name)
        {
            case "Button_Close" or "Button_Back" or "Button_Bg":
                Cancel();
                break;
            case "Button_Setting":
                SoundManager.PlaySE(SE.Tap);
                SceneManager.AddScene(SceneName.SceneSettings);
                break;
            case "Button_Return":
                SoundManager.PlaySE(SE.Tap);
                if (await DialogManager.SetCommonAsync("STORY_MAP_RETURN") != DialogChoice.Right)
                    break;
                SceneManager.RemoveScene(SceneID);
                SceneManager.RemoveScene(SceneName.SceneAdventure);
                break;
        }
    }
}
