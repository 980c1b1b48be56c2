namespace Morvesk;

/// <summary>The menu of a scene that the player has seen before.</summary>
sealed class SceneStoryMenu : SceneBase
{
    public SceneStoryMenu(Node node) : base(node)
    {
        var window = Window("Menu", 420);
        window.CloseButton(Cancel);
        var choices = window.Content.Column(16);
        choices.DarkButton("Button_Setting", "Settings", "settings", OpenSettings, width: 420);
        choices.DarkButton("Button_Return", "Leave the story", "back", LeaveStory, width: 420);
    }

    void OpenSettings()
    {
        SoundManager.PlaySE(SE.Tap);
        SceneManager.AddScene(SceneName.SceneSettings);
    }

    async Task LeaveStory()
    {
        SoundManager.PlaySE(SE.Tap);
        if (await DialogManager.SetCommonAsync("STORY_MAP_RETURN") != DialogChoice.Right)
            return;
        SceneManager.RemoveScene(SceneID);
        SceneManager.RemoveScene(SceneName.SceneAdventure);
    }
}
