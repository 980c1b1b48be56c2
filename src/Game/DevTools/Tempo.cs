using System.Globalization;
using QaGameLib.BattleCore;

namespace Morvesk;

/// <summary>Measures how long a battle takes to show what happens, by the game's clock.</summary>
sealed class Tempo
{
    readonly Dictionary<TL_Type, List<double>> shows = [];

    public void Count(TL_Type kind, double seconds)
    {
        if (!shows.TryGetValue(kind, out var times))
            shows.Add(kind, times = []);
        times.Add(seconds);
    }

    /// <summary>What takes longest comes first.</summary>
    public override string ToString() => string.Join('\n', shows.OrderByDescending(show => show.Value.Sum())
        .Select(show => string.Create(CultureInfo.InvariantCulture, $"  {show.Key,-14} {show.Value.Count,4} times {show.Value.Average(),6:0.00} s {show.Value.Sum(),7:0} s"))
        .Append(string.Create(CultureInfo.InvariantCulture, $"  all together {shows.Values.Sum(times => times.Sum()),29:0} s")));
}
