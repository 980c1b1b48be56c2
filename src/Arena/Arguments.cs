using System.Globalization;

namespace Morvesk.Arena;

/// <summary>The arguments after the command: options with a number, and names of files or decks.</summary>
sealed class Arguments
{
    static readonly string[] Known = ["battles", "seed", "threads"];

    readonly Dictionary<string, int> numbers = [];
    readonly List<string> names = [];

    public int Battles => BattlesOr(100);
    public int Seed => Number("seed", 1, least: int.MinValue);
    public int Threads => Number("threads", Environment.ProcessorCount, least: 1);
    public IReadOnlyList<string> Names => names;

    public int BattlesOr(int usual) => Number("battles", usual, least: 1);

    public static Arguments Parse(string[] words)
    {
        var arguments = new Arguments();
        for (var i = 0; i < words.Length; i++)
        {
            if (!words[i].StartsWith("--"))
            {
                arguments.names.Add(words[i]);
                continue;
            }
            var name = words[i][2..];
            if (!Known.Contains(name))
                throw new ArgumentException($"There is no option --{name}.");
            if (++i == words.Length || !int.TryParse(words[i], CultureInfo.InvariantCulture, out var number))
                throw new ArgumentException($"--{name} needs a whole number.");
            arguments.numbers[name] = number;
        }
        return arguments;
    }

    int Number(string name, int otherwise, int least)
    {
        var number = numbers.GetValueOrDefault(name, otherwise);
        return number >= least ? number : throw new ArgumentException($"--{name} must be at least {least}.");
    }
}
