using System.Globalization;
using QaGameLib.BattleCore;

namespace Morvesk;

/// <summary>Measures, by the game's clock, how long a battle takes to show its events.</summary>
sealed class BattleTimings
{
    readonly Dictionary<TL_Type, List<double>> durations = [];
    readonly List<double> waits = [];
    int turn;

    public void AddDuration(TL_Type kind, double seconds)
    {
        if (!durations.TryGetValue(kind, out var times))
            durations.Add(kind, times = []);
        times.Add(seconds);
    }

    /// <summary>Records a wait for the opponent.</summary>
    /// <param name="turn">The opponent's turn, counted from 1.</param>
    /// <param name="seconds">The time as the player feels it at speed 1.</param>
    public void AddWait(int turn, double seconds)
    {
        if (turn != this.turn)
            waits.Add(0);
        this.turn = turn;
        waits[^1] += seconds;
    }

    /// <summary>What takes longest comes first.</summary>
    public override string ToString() => string.Join('\n', durations.OrderByDescending(show => show.Value.Sum())
        .Select(show => string.Create(CultureInfo.InvariantCulture, $"  {show.Key,-14} {show.Value.Count,4} times {show.Value.Average(),6:0.00} s {show.Value.Sum(),7:0} s"))
        .Append(string.Create(CultureInfo.InvariantCulture, $"  altogether {durations.Values.Sum(times => times.Sum()),31:0} s"))
        .Append(string.Create(CultureInfo.InvariantCulture, $"  opponent's turns {waits.Count,2} times {waits.DefaultIfEmpty().Average(),6:0.00} s {waits.Sum(),7:0} s, as the player waits for them")));
}
