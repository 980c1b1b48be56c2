using System.Text.RegularExpressions;
using Lib;

namespace Morvesk.Desktop;

/// <summary>The settings from the command line.</summary>
public sealed record Options
{
    public const string Usage = """
        --data FOLDER      keeps the player, settings and pictures in this folder
        --server LINE      plays on a server that runs elsewhere; ./serve prints the line
        --tour FILE        plays a tour on its own; see tours/README.md
        --shots FOLDER     where the pictures of the tour go
        --tutorial STEP    where new players begin: 0 by default; 403 skips the tutorial
        --tools            the workshop: F1 opens the console
        name=value         what an invitation link says
        """;

    /// <summary>Folder for painted pictures, the game's own server, and what belongs to other servers.</summary>
    public string DataFolder { get; private init; } = GameFolder.Default;

    /// <summary>Null for the game's own server.</summary>
    public ServerLine? Server { get; private init; }

    /// <summary>
    /// Folder for the player's data on this server. Account secret, versions and unfinished purchases are no other server's business.
    /// </summary>
    public string PlayerFolder => Server is null ? DataFolder : Path.Combine(ServersFolder, Server.Name);

    /// <summary>Contains a folder for each other server on which somebody has played.</summary>
    public string ServersFolder => Path.Combine(DataFolder, "servers");

    /// <summary>The <see cref="TutorialStep"/> at which new players of the game's own server begin.</summary>
    public int FirstTutorialStep { get; private init; }

    /// <summary>Whether the workshop for developers is available.</summary>
    public bool HasTools { get; private init; }

    /// <summary>File of the tour to play; empty for none.</summary>
    public string TourFile { get; private init; } = "";

    public string TourPictureFolder { get; private init; } = "shots";

    /// <summary>What an invitation link says; empty without one.</summary>
    public string LinkQuery { get; private init; } = "";

    /// <exception cref="FormatException">An option is unknown or lacks its value.</exception>
    public static Options Parse(params ReadOnlySpan<string> arguments)
    {
        var options = new Options();
        for (var i = 0; i < arguments.Length; i++)
        {
            var argument = arguments[i] is ['–' or '—', .. var name] ? $"--{name}" : arguments[i]; // chats and mail make a dash of --
            if (!argument.StartsWith("--") && argument.Contains('='))
            {
                options = options with { LinkQuery = RemoveDecoration(argument) };
                continue;
            }
            if (argument == "--tools")
            {
                options = options with { HasTools = true };
                continue;
            }
            var value = i + 1 < arguments.Length && !arguments[i + 1].StartsWith("--") ? arguments[++i] : "";
            options = argument switch
            {
                _ when value.Length == 0 => throw new FormatException(
                    $"{argument} is not an option, or its value is missing. If a friend sent you this, paste it all on one line."),
                "--data" => options with { DataFolder = Path.GetFullPath(value) },
                "--server" => options with { Server = ParseServerLine(value) },
                "--tour" => options with { TourFile = value },
                "--shots" => options with { TourPictureFolder = value },
                "--tutorial" => options with { FirstTutorialStep = TutorialStep.Parse(value) },
                _ => throw new FormatException($"{argument} is not an option."),
            };
        }
        return options;
    }

    /// <summary>The arguments that restart the game on another server.</summary>
    /// <param name="line">Empty for the game's own server.</param>
    public IEnumerable<string> GetRestartArguments(string line) =>
    [
        "--data", DataFolder, "--tutorial", $"{FirstTutorialStep}",
        .. HasTools ? ["--tools"] : Array.Empty<string>(),
        .. line.Length > 0 ? ["--server", line] : Array.Empty<string>(),
    ];

    static ServerLine ParseServerLine(string text) => ServerLine.Parse(RemoveDecoration(text)) ?? throw new FormatException(
        $"{text} is not a server's line such as 192.168.1.20:5443/#3f9c… Please copy the whole line.");

    /// <summary>Keeps what a line consists of. No shell takes away what chats and mail add: quotes, invisible signs, line ends, "> ", a full stop.</summary>
    static string RemoveDecoration(string text) => Regex.Replace(text, @"[^\w.:/#[\]=-]", "").TrimEnd('.');
}
