namespace Morvesk;

/// <summary>The player's settings in a window of their own.</summary>
public sealed class SceneSettings : SceneBase
{
    readonly SettingsPanel panel;

    public SceneSettings(Node node) : base(node)
    {
        var window = Window("Settings", 726);
        window.CloseButton(Close);
        panel = new(window.Content);
    }

    protected override Task BeforeInitializeScreen()
    {
        panel.Load();
        return Task.CompletedTask;
    }

    protected override void InitializeScreen() => panel.EnableEditing();

    public override bool AcceptTap(Node element) => !panel.IsChangingResolution;

    void Close()
    {
        SoundManager.PlaySE(SE.Cancel);
        panel.Save();
        SceneManager.RemoveScene(SceneID);
    }
}
