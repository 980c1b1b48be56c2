using Morvesk.Content.Data.Writing;
using staticdata;

namespace Morvesk.Content.Data.War;

/// <summary>
/// Weather makes every shot of the battle weaker or stronger, on both sides alike, and does nothing else. A new one takes the state of another that does
/// the same, since the rules know no others.
/// </summary>
static class WeatherTypes
{
    public const int Clear = 10, Rain = 20, Storm = 21, Snow = 30, Fog = 40, Night = 50, Breeze = 60, Gale = 61, Sand = 70;

    const int GiveState = 2, Always = 10000, Permanent = 99;
    const int BattleBegins = 10, CardCreated = 20;

    static readonly (int Id, string Name, State? State, int[] Sounds)[] All =
    [
        (Clear, "Clear sky", null, []),
        (Rain, "Rain", Words.Drizzle, [SE.Rain]),
        (Storm, "Thunderstorm", Words.Downpour, [SE.Rain, SE.Thunder]),
        (Snow, "Snow", Words.Snowfall, [SE.Wind]),
        (Fog, "Fog", Words.Fog, []),
        (Night, "Night", Words.Darkness, []),
        (Breeze, "Fair wind", Words.Breeze, []),
        (Gale, "Gale", Words.Gale, [SE.Wind]),
        (Sand, "Sandstorm", Words.Sandstorm, [SE.Wind]),
    ];

    /// <summary>Ids of <see cref="SE"/>, heard when the battle begins.</summary>
    public static int[] GetSounds(int id) => All.First(weather => weather.Id == id).Sounds;

    public static void Fill(DATAPOOL pool)
    {
        pool.sd_Weather = [.. All.SelectMany(weather => CreateRecords(weather.Id, weather.Name, weather.State))];
        pool.sd_AbilityEffect = [.. pool.sd_AbilityEffect, .. All.Where(weather => weather.State != null).Select(weather => new AbilityEffect
        {
            ID = weather.Id, effect = GiveState, value = [weather.State!.Number, Permanent, Permanent, Always, weather.State.ShotDamageChange],
        })];
    }

    static IEnumerable<Weather> CreateRecords(int id, string name, State? state)
    {
        var record = CreateRecord(id, name, state, BattleBegins);
        yield return record;
        if (state is null)
            yield break;
        // The second record gives the same state to cards created during the battle.
        var forNewCards = CreateRecord(id + 100, name, state, CardCreated);
        record.next = forNewCards.ID;
        record.effects = forNewCards.effects = [id];
        yield return forNewCards;
    }

    static Weather CreateRecord(int id, string name, State? state, int trigger) => new()
    {
        ID = id, next = id, trigger = trigger, name = name, icon = $"weather-{id % 100}", model = $"weather-{id % 100}",
        text = state?.Description ?? "No effect.",
    };
}
