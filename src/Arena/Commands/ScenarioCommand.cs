using Morvesk.Arena.Scenarios;
using Morvesk.Content.Data;

namespace Morvesk.Arena.Commands;

static class ScenarioCommand
{
    public static int Run(Arguments arguments)
    {
        if (arguments.Names.Count == 0)
            throw new ArgumentException("Name at least one scenario file.");
        var differences = arguments.Names.Count(file => !Passes(file));
        Console.WriteLine($"{arguments.Names.Count} scenarios, {differences} differences");
        return differences == 0 ? 0 : 1;
    }

    static bool Passes(string file)
    {
        try
        {
            if (new Scenario(File.ReadAllText(file), GameData.Build).Run() is not { } difference)
                return true;
            Console.WriteLine($"{file}: {difference}");
        }
        catch (Exception error) when (error is FormatException or IOException)
        {
            Console.WriteLine($"{file}: {error.Message}");
        }
        return false;
    }
}
