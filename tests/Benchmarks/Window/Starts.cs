using System.Diagnostics;
using System.Globalization;
using System.Text;
using System.Text.RegularExpressions;

namespace Morvesk.Benchmarks;

/// <summary>How long a returning player waits. The goals are 0.8 s to the first picture, 1.5 s to the title, and 2 s from there to the home screen.</summary>
static partial class Starts
{
    const int Launches = 7;

    /// <summary>What ./play builds.</summary>
    public static readonly string GamePath = Path.GetFullPath("../../../play/Morvesk.Desktop", AppContext.BaseDirectory);

    public static int Run(DirectoryInfo data)
    {
        // The first launch builds the game and makes the player.
        Play("./play", "tours/launch.tour", data);
        var times = Enumerable.Range(0, Launches).SelectMany(_ => Play(GamePath, "tests/Benchmarks/Window/start.tour", data));
        foreach (var time in times.ToLookup(time => time.Name, time => time.Seconds))
            Console.WriteLine($"{time.Key}: {time.ToList().Median():0.00} s");
        return 0;
    }

    /// <param name="onReport">Called at each time that the tour reports, with its name. The tour may wait for a line from it.</param>
    public static List<(string Name, double Seconds)> Play(string program, string tour, DirectoryInfo data, Action<Process, string>? onReport = null)
    {
        using var game = Process.Start(new ProcessStartInfo(program, ["--tutorial", "403", "--data", data.FullName, "--tour", tour, "--shots", data.FullName])
        {
            RedirectStandardInput = onReport is not null,
            RedirectStandardOutput = true,
        })!;
        var (output, times) = (new StringBuilder(), new List<(string, double)>());
        while (game.StandardOutput.ReadLine() is { } line)
        {
            output.AppendLine(line);
            if (ReportedTime().Match(line) is not { Success: true, Groups: var time })
                continue;
            times.Add((time[1].Value, double.Parse(time[2].Value, CultureInfo.InvariantCulture)));
            onReport?.Invoke(game, time[1].Value);
        }
        game.WaitForExit();
        return game.ExitCode == 0 ? times : throw new InvalidOperationException($"{tour} failed:\n{output}");
    }

    [GeneratedRegex(@"^tour: (.+): ([\d.]+) s$")]
    private static partial Regex ReportedTime();
}
