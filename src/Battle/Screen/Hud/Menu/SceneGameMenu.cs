namespace Morvesk;

/// <summary>The battle menu: who fights and where, the settings, and the way out. The battle goes on behind it.</summary>
public sealed partial class SceneGameMenu : SceneBase
{
    GameManager GameManager => Stage.Get<GameManager>();

    protected override Task BeforeInitializeScreen()
    {
        var stage = GameManager.GetStage();
        stageName.Value = stage.name;
        if (GameManager.GetWeather() is { } weather)
            stageWeather.Show(weather.AssetBundleWeatherIcon(), weather.icon);
        player.Show(GameManager.GetMyParams());
        enemy.Show(GameManager.GetEnemyParams());
        settings.Load();
        return Task.CompletedTask;
    }

    protected override void InitializeScreen() => settings.EnableEditing();

    public override bool AcceptTap(Node element) => !settings.IsChangingResolution;

    void Close()
    {
        SoundManager.PlaySE(SE.Cancel);
        settings.Save();
        SceneManager.RemoveScene(SceneID);
    }

    void ConfirmRetire()
    {
        SoundManager.PlaySE(SE.Tap);
        settings.Save();
        SceneManager.AddScene(SceneName.SceneGameMenuRetire);
    }
}
