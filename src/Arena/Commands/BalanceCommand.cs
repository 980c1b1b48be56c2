using Morvesk.Arena.Battles;
using Morvesk.Content.Data;
using QaGameAI;
using QaGameLib.BattleCore;

namespace Morvesk.Arena.Commands;

/// <summary>Shows how often each leader and deck wins, for tuning cards.</summary>
static class BalanceCommand
{
    public static int Run(Arguments arguments)
    {
        var outcomes = Series.Play(arguments).Where(outcome => outcome.Failure == null).ToArray();
        if (outcomes.Length == 0)
            return 1;
        var sides = outcomes.SelectMany(outcome => new[]
        {
            (Deck: outcome.Match.First, Won: outcome.Winner == Actor.PLAYER),
            (Deck: outcome.Match.Second, Won: outcome.Winner == Actor.ENEMY),
        }).ToArray();
        var cards = new MatchFactory(GameData.Build(), arguments.Seed).SD.sd_Card.ToDictionary(card => card.ID, card => card.name);
        PrintTable("leader", sides.GroupBy(side => cards[side.Deck.general_card_id], side => side.Won));
        PrintTable("deck", sides.GroupBy(side => $"{side.Deck.name} ({cards[side.Deck.general_card_id]})", side => side.Won));
        Console.WriteLine($"the side that begins wins {FormatPercentage(outcomes.Select(outcome => outcome.Winner == Actor.PLAYER))}");
        Console.WriteLine($"turns per side {outcomes.Average(outcome => outcome.TurnsPerSide):0.0}");
        foreach (var end in outcomes.GroupBy(outcome => outcome.Code).OrderByDescending(end => end.Count()))
            Console.WriteLine($"{BattleEndings.Name(end.Key)} {FormatPercentage(outcomes.Select(outcome => outcome.Code == end.Key))}");
        var points = Math.Max(1, outcomes.Sum(outcome => outcome.LatePoints));
        Console.WriteLine($"points unused from turn {SelfPlay.LateTurn} on {100.0 * outcomes.Sum(outcome => outcome.UnspentLatePoints) / points,5:0.0} %");
        Console.WriteLine($"{outcomes.Length} battles");
        return 0;
    }

    static void PrintTable(string title, IEnumerable<IGrouping<string, bool>> rows)
    {
        Console.WriteLine(title);
        foreach (var row in rows.OrderByDescending(row => row.Average(won => won ? 1.0 : 0)))
            Console.WriteLine($"  {row.Key,-44} {FormatPercentage(row)} of {row.Count()}");
        Console.WriteLine();
    }

    static string FormatPercentage(IEnumerable<bool> results) => $"{results.Average(isTrue => isTrue ? 100.0 : 0),5:0.0} %";
}
