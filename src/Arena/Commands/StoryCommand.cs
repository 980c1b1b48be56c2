using Morvesk.Arena.Battles;
using Morvesk.Content.Data;
using Morvesk.Content.Story;

namespace Morvesk.Arena.Commands;

/// <summary>Checks whether the story battles are as hard as their writers want them.</summary>
static class StoryCommand
{
    const int DefaultBattleCount = 400, Tolerance = 8;

    public static int Run(Arguments arguments)
    {
        var data = GameData.Build();
        var battles = StoryBook.Read(data).Battles.Where(battle => arguments.Names.Count == 0 || arguments.Names.Any(name => $"{battle.Stage}".StartsWith(name))).ToArray();
        Console.WriteLine($"{"stage",-34} wanted   won  turns  endings");
        var offTarget = battles.Count(battle => !IsOnTarget(new(data, battle), arguments));
        Console.WriteLine($"{battles.Length} battles, {offTarget} more than {Tolerance} points off");
        return offTarget == 0 ? 0 : 1;
    }

    static bool IsOnTarget(StoryTrial trial, Arguments arguments)
    {
        var fights = new (bool IsWon, int Code, int Turns)[arguments.GetBattleCount(DefaultBattleCount)];
        Parallel.For(0, fights.Length, new ParallelOptions { MaxDegreeOfParallelism = arguments.Threads }, number => fights[number] = trial.Play(arguments.Seed * fights.Length + number));

        var winRate = fights.Average(fight => fight.IsWon ? 100.0 : 0);
        var isOnTarget = Math.Abs(winRate - trial.Battle.TargetWinRate) <= Tolerance;
        var endings = fights.CountBy(fight => fight.Code).OrderByDescending(ending => ending.Value)
            .Select(ending => $"{BattleEndings.Name(ending.Key)} {100 * ending.Value / fights.Length} %");
        var title = trial.SD.sd_SingleStage.First(stage => stage.ID == trial.Battle.Stage).title;
        Console.WriteLine($"{trial.Battle.Stage} {title,-29} {trial.Battle.TargetWinRate,6} {winRate,5:0} {fights.Average(fight => fight.Turns),6:0.0}  {string.Join(", ", endings)}{(isOnTarget ? "" : "  <- off")}");
        return isOnTarget;
    }
}
