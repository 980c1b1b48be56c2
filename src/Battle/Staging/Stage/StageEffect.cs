namespace Morvesk;

/// <summary>Shows the field's weather from time to time.</summary>
sealed class StageEffect : BattlePart
{
    /// <summary>Seconds until the last particles have gone.</summary>
    const float Fading = 7;

    public StageEffect(Node node) : base(node) => Stage.Put(this);

    public async Task EffectPlay()
    {
        while (!LocalStore.GetSimpleStage())
        {
            await Seconds(Stage.Random.Next(10, 30));
            Burst.Play(new Node("Weather", Node), Skies.Seconds + Fading, Skies.Over(GameManager.game.data.stage.sdata.weather));
            await Seconds(Skies.Seconds);
        }
    }
}
