using Morvesk.Content.Data;
using QaGameLib.BattleCore;

namespace Morvesk.Arena.Commands;

static class DataCommand
{
    public static int Run(Arguments arguments)
    {
        var problems = DataValidator.Check(GameData.Build());
        foreach (var problem in problems)
            Console.WriteLine(problem);
        Console.WriteLine($"{problems.Count} problems");
        return problems.Count == 0 ? 0 : 1;
    }
}
