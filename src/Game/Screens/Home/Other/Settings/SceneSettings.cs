namespace Morvesk;

/// <summary>The player's settings in a window of their own.</summary>
public sealed class SceneSettings : SceneBase
{
    readonly SettingsPanel panel;

    public SceneSettings(Node node) : base(node)
    {
        var window = Window("Settings", 790);
        window.CloseButton();
        panel = new(window.Inside);
    }

    protected override Task BeforeInitializeScreen()
    {
        panel.Load();
        return Task.CompletedTask;
    }

    protected override void InitializeScreen() => panel.Begin();

    public override Task OnPointerClick(Node element)
    {
        switch (element.Name)
        {
            case "Button_Back" or "Button_Close" when panel.IsChangingPicture:
                break;
            case "Button_Back" or "Button_Close":
                SoundManager.PlaySE(SE.Cancel);
                panel.Save();
                SceneManager.RemoveScene(SceneID);
                break;
            default:
                panel.OnPointerClick(element);
                break;
        }
        return Task.CompletedTask;
    }
}
