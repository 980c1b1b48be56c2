namespace Morvesk;

/// <summary>Explains the weather of the battle.</summary>
public sealed class SceneGameMenuWeather : SceneBase
{
    readonly UIDetail detail;

    public SceneGameMenuWeather(Node node) : base(node)
    {
        var window = Window(GetGameText("MENU_WETHER"), 290);
        window.CloseButton(Cancel);
        detail = new(window.Content);
    }

    protected override Task BeforeInitializeScreen()
    {
        if (Stage.Get<GameManager>().GetWeather() is { } weather)
            detail.SetData(weather.name, weather.text, (weather.AssetBundleWeatherIcon(), weather.icon));
        return Task.CompletedTask;
    }
}
