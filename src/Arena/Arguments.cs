using System.Globalization;

namespace Morvesk.Arena;

/// <summary>The arguments after the command: options with a number, which have defaults, and names of files or decks.</summary>
sealed class Arguments
{
    static readonly string[] KnownOptions = ["battles", "seed", "threads"];

    readonly Dictionary<string, int> numbers = [];
    readonly List<string> names = [];

    public int Battles => GetBattleCount(100);
    public int Seed => GetNumber("seed", 1, min: int.MinValue);
    public int Threads => GetNumber("threads", Environment.ProcessorCount, min: 1);
    public IReadOnlyList<string> Names => names;

    public int GetBattleCount(int defaultValue) => GetNumber("battles", defaultValue, min: 1);

    public static Arguments Parse(string[] args)
    {
        var arguments = new Arguments();
        for (var i = 0; i < args.Length; i++)
        {
            if (!args[i].StartsWith("--"))
            {
                arguments.names.Add(args[i]);
                continue;
            }
            var name = args[i][2..];
            if (!KnownOptions.Contains(name))
                throw new ArgumentException($"There is no option --{name}.");
            if (++i == args.Length || !int.TryParse(args[i], CultureInfo.InvariantCulture, out var number))
                throw new ArgumentException($"--{name} needs a whole number.");
            arguments.numbers[name] = number;
        }
        return arguments;
    }

    int GetNumber(string name, int defaultValue, int min)
    {
        var number = numbers.GetValueOrDefault(name, defaultValue);
        return number >= min ? number : throw new ArgumentException($"--{name} must be at least {min}.");
    }
}
