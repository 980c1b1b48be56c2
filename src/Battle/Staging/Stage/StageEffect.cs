namespace Morvesk;

/// <summary>Shows the field's weather from time to time.</summary>
sealed class StageEffect : BattlePart
{
    /// <summary>Seconds until the last particles have gone.</summary>
    const float FadeSeconds = 7;

    public StageEffect(Node node) : base(node) => Stage.Register(this);

    public async Task EffectPlay()
    {
        while (!LocalStore.GetSimpleStage())
        {
            await Seconds(Stage.Random.Next(10, 30));
            Burst.PlayAndDestroy(new Node("Weather", Node), WeatherEffects.PlaySeconds + FadeSeconds,
                WeatherEffects.Create(GameManager.game.data.stage.sdata.weather));
            await Seconds(WeatherEffects.PlaySeconds);
        }
    }
}
