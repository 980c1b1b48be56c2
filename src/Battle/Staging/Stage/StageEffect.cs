namespace Morvesk;

/// <summary>Lets the weather of the field pass over it now and then.</summary>
sealed class StageEffect : BattlePart
{
    /// <summary>Until the last of them has gone.</summary>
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
