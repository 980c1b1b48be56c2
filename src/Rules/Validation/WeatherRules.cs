namespace QaGameLib.BattleCore;

/// <summary>
/// Weather affects every card of the battle, and again at each <see cref="TriggerType.CREATE"/>, with a leader or the new card as its user. Only
/// changes of arrow damage treat both sides equally and are never given twice.
/// </summary>
static class WeatherRules
{
    public static void Check(ValidationContext data)
    {
        foreach (var weather in data.SD.sd_Weather)
        {
            RecordChain.CheckLastLinkNamesItself(data, RecordChain.Of(data, weather), link => link.ID, link => link.next);
            data.Expect(weather.effects.Length == 0 || (TriggerType)weather.trigger is TriggerType.GAME_START or TriggerType.CREATE, weather,
                $"has trigger {weather.trigger}; weather only acts on {(int)TriggerType.GAME_START} and {(int)TriggerType.CREATE}");
            foreach (var id in weather.effects)
            {
                var effect = data.Master.Effect(id);
                data.ExpectRow(effect, weather, "AbilityEffect", id);
                data.Expect(effect is null or { effect: EffectRules.GiveState, value: [>= StateId.FirstArrowDamageChange and <= StateId.LastArrowDamageChange, ..] }, weather,
                    $"has effect {id}; weather may only give states {StateId.FirstArrowDamageChange} to {StateId.LastArrowDamageChange}");
            }
        }
    }
}
