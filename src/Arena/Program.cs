using Morvesk.Arena;
using Morvesk.Arena.Commands;

var commands = new Dictionary<string, (string Usage, Func<Arguments, int> Run)>
{
    ["play"] = ("--battles N --seed S [--threads T]   the computer plays itself", PlayCommand.Run),
    ["verify"] = ("--battles N --seed S                 a second engine follows each battle and must agree", VerifyCommand.Run),
    ["show"] = ("[DECK [DECK]] --seed S               recounts one battle, with these decks if named", ShowCommand.Run),
    ["balance"] = ("--battles N [--seed S] [--threads T] how often each deck wins, and how long it takes", BalanceCommand.Run),
    ["story"] = ("[STAGE…] [--battles N] [--seed S]    how often a beginner wins the battles of the stories", StoryCommand.Run),
    ["lessons"] = ("[--battles N] [--seed S]             shows that nobody can lose a lesson", LessonsCommand.Run),
    ["puzzles"] = ("[NUMBER…]                            finds every way to solve the puzzles", PuzzlesCommand.Run),
    ["data"] = ("                                     checks the card set and everything else that battles read", DataCommand.Run),
    ["scenario"] = ("FILE…                                plays written situations and compares what happens", ScenarioCommand.Run),
};

if (args.Length == 0 || !commands.TryGetValue(args[0], out var command))
{
    Console.Error.WriteLine("Usage: dotnet run -c Release --project src/Arena -- COMMAND");
    foreach (var (name, (usage, _)) in commands)
        Console.Error.WriteLine($"  {name,-9}{usage}");
    return 2;
}
try
{
    return command.Run(Arguments.Parse(args[1..]));
}
catch (ArgumentException error)
{
    Console.Error.WriteLine(error.Message);
    return 2;
}
