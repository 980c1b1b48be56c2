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
    public string Data { get; private init; } = GameFolder.Usual;

    /// <summary>Null for the game's own server.</summary>
    public ServerLine? Server { get; private init; }

    /// <summary>
    /// Folder for the player's data on this server. Account secret, versions and unfinished purchases are no other server's business.
    /// </summary>
    public string Place => Server is null ? Data : Path.Combine(Servers, Server.Name);

    /// <summary>Contains a folder for each other server on which somebody has played.</summary>
    public string Servers => Path.Combine(Data, "servers");

    /// <summary>The <see cref="TutorialStep"/> at which new players of the game's own server begin.</summary>
    public int FirstStep { get; private init; }

    /// <summary>Whether the workshop for developers is available.</summary>
    public bool HasTools { get; private init; }

    /// <summary>File of the tour to play; empty for none.</summary>
    public string Tour { get; private init; } = "";

    public string Shots { get; private init; } = "shots";

    /// <summary>What an invitation link says; empty without one.</summary>
    public string Link { get; private init; } = "";

    /// <exception cref="FormatException">An option is unknown or lacks its value.</exception>
    public static Options Read(params ReadOnlySpan<string> words)
    {
        var options = new Options();
        for (var i = 0; i < words.Length; i++)
        {
            var word = words[i];
            if (!word.StartsWith("--") && word.Contains('='))
            {
                options = options with { Link = word };
                continue;
            }
            if (word == "--tools")
            {
                options = options with { HasTools = true };
                continue;
            }
            var value = i + 1 < words.Length ? words[++i] : "";
            options = word switch
            {
                _ when value.Length == 0 => throw new FormatException($"{word} is not an option, or its value is missing."),
                "--data" => options with { Data = Path.GetFullPath(value) },
                "--server" => options with { Server = Line(value) },
                "--tour" => options with { Tour = value },
                "--shots" => options with { Shots = value },
                "--tutorial" => options with { FirstStep = TutorialStep.Read(value) },
                _ => throw new FormatException($"{word} is not an option."),
            };
        }
        return options;
    }

    /// <summary>The arguments that restart the game on another server.</summary>
    /// <param name="line">Empty for the game's own server.</param>
    public IEnumerable<string> WordsFor(string line) =>
    [
        "--data", Data, "--tutorial", $"{FirstStep}",
        .. HasTools ? ["--tools"] : Array.Empty<string>(),
        .. line.Length > 0 ? ["--server", line] : Array.Empty<string>(),
    ];

    /// <param name="text">May be in typographic quotes from an email or chat, with spaces in French. No shell removes these.</param>
    static ServerLine Line(string text) => ServerLine.Read(text.Trim([.. "\"“”„«»\u00A0\u202F"])) ?? throw new FormatException(
        $"{text} is not a server's line such as https://192.168.1.20:5443/#3f9c… Please copy the whole line that ./serve printed.");
}
