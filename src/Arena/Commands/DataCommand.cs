using Morvesk.Arena.Battles;
using Morvesk.Content.Data;
using Morvesk.Content.Story;
using Morvesk.Content.Story.Puzzles;
using QaGameLib.BattleCore;

namespace Morvesk.Arena.Commands;

static class DataCommand
{
    public static int Run(Arguments arguments)
    {
        var data = GameData.Build();
        var stories = StoryBook.ReadAndCheck(data);
        string[] problems =
        [
            .. DataValidator.Check(data), .. stories.Mistakes, .. PuzzleBook.Read(data).Mistakes,
            .. from battle in stories.Battles
               let reason = new StoryTrial(data, battle).FindSetupProblem()
               where reason is not null
               select $"{battle.Source}: the battle cannot be started: {reason}",
        ];
        foreach (var problem in problems)
            Console.WriteLine(problem);
        Console.WriteLine($"{problems.Length} problem{(problems.Length == 1 ? "" : "s")}");
        return problems.Length == 0 ? 0 : 1;
    }
}
