using Morvesk.Content.Data;
using QaGameAI;
using QaGameLib.BattleCore;

namespace Morvesk.Arena.Battles;

/// <summary>The result of one battle.</summary>
sealed record Outcome(Match Match, Actor Winner, int Code, int TurnsPerSide, string Hash, Exception? Failure)
{
    /// <summary>See <see cref="SelfPlay"/>.</summary>
    public int LatePoints { get; init; }
    public int UnspentLatePoints { get; init; }
}

/// <summary>Many battles in parallel. The results do not depend on the number of threads.</summary>
static class Series
{
    public static Outcome[] Play(Arguments arguments)
    {
        var matchFactory = new MatchFactory(GameData.Build(), arguments.Seed);
        var outcomes = new Outcome[arguments.Battles];
        var done = 0;
        using var progress = new Timer(_ => Console.Error.WriteLine($"{done} of {outcomes.Length}"), null, 2000, 2000);
        Parallel.For(0, outcomes.Length, new ParallelOptions { MaxDegreeOfParallelism = arguments.Threads }, number =>
        {
            outcomes[number] = PlayBattle(matchFactory, matchFactory.CreateMatch(number));
            Interlocked.Increment(ref done);
        });
        foreach (var failed in outcomes.Where(outcome => outcome.Failure != null))
            Console.Error.WriteLine($"battle {failed.Match.Number} of seed {arguments.Seed}: {failed.Failure}");
        return outcomes;
    }

    /// <summary>A hash of all results, to compare two runs.</summary>
    public static string GetFingerprint(IEnumerable<Outcome> outcomes) =>
        RulesFingerprint.Hash(outcomes.Select(outcome => outcome.Hash));

    static Outcome PlayBattle(IStaticDataPool pool, Match match)
    {
        try
        {
            var play = new SelfPlay(pool, match.StartData);
            play.Run();
            var data = play.Battle.data;
            var end = play.Battle.GetTimelines().Last(record => record.type == TL_Type.GAME_END);
            return new(match, end.user, data.resultCode, (data.currentTurn + 1) / 2, play.Battle.GameHash(), null)
            {
                LatePoints = play.LatePoints, UnspentLatePoints = play.UnspentLatePoints,
            };
        }
        catch (Exception failure)
        {
            return new(match, Actor.NONE, 0, 0, "", failure);
        }
    }
}
