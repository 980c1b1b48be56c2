namespace Morvesk.Platform;

/// <summary>
/// A script that walks through the screens, one step per line. It uses the normal path of input, so a player can do all that it does.
/// </summary>
public sealed class Tour
{
    readonly List<(TourLine Line, TourStep Step)> steps = [];

    /// <inheritdoc cref="Tour(string, IEnumerable{string}, IReadOnlyDictionary{string, TourCommand})"/>
    public Tour(string name, params IEnumerable<string> lines) : this(name, lines, new Dictionary<string, TourCommand>()) { }

    /// <param name="commands">Commands that its lines may use besides the built-in ones.</param>
    /// <exception cref="FormatException">A line is not a valid step.</exception>
    public Tour(string name, IEnumerable<string> lines, IReadOnlyDictionary<string, TourCommand> commands)
    {
        foreach (var (index, text) in lines.Index())
        {
            var line = new TourLine($"{name}:{index + 1}", text);
            if (line.IsEmpty)
                continue;
            if (line.TrySkip("walk"))
                steps.AddRange(ReadSharedSteps(name, line, commands));
            else
                steps.Add((line, TourCommands.Read(line, commands)));
        }
    }

    /// <summary>Plays it as a routine. Its messages are in the log under "tour".</summary>
    /// <param name="pictureFolder">Folder for its pictures.</param>
    /// <returns>Whether every step succeeded.</returns>
    public async Task<bool> Play(Stage stage, string pictureFolder)
    {
        using var player = new TourPlayer(stage, pictureFolder);
        foreach (var (line, step) in steps)
        {
            try
            {
                await player.RunStep(line, step);
            }
            catch (Failure failure)
            {
                stage.Log.Write("tour", $"{line}\n  {failure.Message}\n{player.Screen.Describe()}");
                await player.Camera.Snap("failed");
                return false;
            }
        }
        stage.Log.Write("tour", $"{steps.Count} steps done");
        return true;
    }

    /// <summary>Reads steps that several tours share from a file beside them.</summary>
    static IEnumerable<(TourLine, TourStep)> ReadSharedSteps(string name, TourLine line, IReadOnlyDictionary<string, TourCommand> commands)
    {
        var path = Path.Combine(Path.GetDirectoryName(name) ?? "", line.ReadWord("the file"));
        TourTarget? group = line.TrySkip("for") ? line.ReadElement() : null;
        line.ExpectEnd();
        if (!File.Exists(path))
            throw line.CreateError($"there is no file {path}");

        var lines = File.ReadAllLines(path);
        var shared = new Tour(path, lines, commands).steps;
        return group is { } buttons ? [(line, player => WalkForEach(player, buttons))] : shared;

        async Task WalkForEach(TourPlayer player, TourTarget buttons)
        {
            await player.Until(() => player.Screen.GetButtonNames(buttons).Length > 0, $"{buttons} has no buttons");
            foreach (var button in player.Screen.GetButtonNames(buttons))
                foreach (var (sharedLine, step) in new Tour(path, lines.Select(text => text.Replace("{button}", button)), commands).steps)
                    await player.RunStep(sharedLine, step);
        }
    }
}
