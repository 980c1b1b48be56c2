using Morvesk.Content.Data.Writing;
using staticdata;

namespace Morvesk.Content.Data.War;

/// <summary>
/// Weather makes every shot of the battle weaker or stronger, on both sides alike. A new one takes the state of another that does the same, since the
/// rules know no further ones.
/// </summary>
static class Weathers
{
    public const int Clear = 10, Rain = 20, Storm = 21, Snow = 30, Fog = 40, Night = 50, Breeze = 60, Gale = 61, Sand = 70;

    const int GiveState = 2, Always = 10000, ForGood = 99;
    const int BattleBegins = 10, CardIsMade = 20;

    static readonly (int Id, string Name, State? State)[] Skies =
    [
        (Clear, "Clear sky", null),
        (Rain, "Rain", Words.Drizzle),
        (Storm, "Thunderstorm", Words.Downpour),
        (Snow, "Snow", Words.Snowfall),
        (Fog, "Fog", Words.Fog),
        (Night, "Night", Words.Darkness),
        (Breeze, "Fair wind", Words.Breeze),
        (Gale, "Gale", Words.Gale),
        (Sand, "Sandstorm", Words.Sandstorm),
    ];

    public static void Fill(DATAPOOL pool)
    {
        pool.sd_Weather = [.. Skies.SelectMany(sky => Records(sky.Id, sky.Name, sky.State))];
        pool.sd_AbilityEffect = [.. pool.sd_AbilityEffect, .. Skies.Where(sky => sky.State != null).Select(sky => new AbilityEffect
        {
            ID = sky.Id, effect = GiveState, value = [sky.State!.Number, ForGood, ForGood, Always, sky.State.ShotChange],
        })];
    }

    static IEnumerable<Weather> Records(int id, string name, State? state)
    {
        var record = Record(id, name, state, BattleBegins);
        yield return record;
        if (state is null)
            yield break;
        // The second record gives cards that are made during the battle the same as all others.
        var forNewCards = Record(id + 100, name, state, CardIsMade);
        record.next = forNewCards.ID;
        record.effects = forNewCards.effects = [id];
        yield return forNewCards;
    }

    static Weather Record(int id, string name, State? state, int trigger) => new()
    {
        ID = id, next = id, trigger = trigger, name = name, icon = $"weather-{id % 100}", model = $"weather-{id % 100}",
        text = state?.Meaning ?? "No effect.",
    };
}
