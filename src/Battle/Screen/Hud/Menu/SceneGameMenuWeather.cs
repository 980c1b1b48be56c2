namespace Morvesk;

/// <summary>Explains the weather of the battle.</summary>
public sealed class SceneGameMenuWeather : SceneBase
{
    readonly UIDetail detail;

    public SceneGameMenuWeather(Node node) : base(node)
    {
        var window = Window(Game("MENU_WETHER"), 290);
        window.CloseButton(Cancel);
        detail = new(window.Inside);
    }

    protected override Task BeforeInitializeScreen()
    {
        if (Stage.One<GameManager>().GetWeather() is { } weather)
            detail.SetData(weather.name, weather.text, (weather.AssetBundleWeatherIcon(), weather.icon));
        return Task.CompletedTask;
    }
}
