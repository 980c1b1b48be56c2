using Lib;

namespace Morvesk.Desktop;

/// <summary>What the command line asks for.</summary>
public sealed record Options
{
    public const string Usage = """
        --data FOLDER      keeps the player, settings and pictures in this folder
        --server LINE      plays on a server that runs elsewhere; ./serve prints the line
        --tour FILE        plays a tour by itself; see tours/README.md
        --shots FOLDER     where the pictures of the tour go
        --tutorial STEP    where new players begin: 0, unless you say 403, where the tutorial is over
        --tools            the workshop: F1 opens the console
        name=value         what an invitation link says
        """;

    /// <summary>What was painted, the game's own server, and what belongs to other servers.</summary>
    public string Data { get; private init; } = GameFolder.Usual;

    /// <summary>None for the game's own.</summary>
    public ServerLine? Server { get; private init; }

    /// <summary>
    /// What the player has on this server. The secret that opens his account, versions and unfinished purchases are no other server's business.
    /// </summary>
    public string Place => Server is null ? Data : Path.Combine(Servers, Server.Name);

    /// <summary>Has a folder for each server elsewhere on which somebody has played.</summary>
    public string Servers => Path.Combine(Data, "servers");

    /// <summary>Where new players of the own server begin, a <see cref="TutorialStep"/>.</summary>
    public int FirstStep { get; private init; }

    /// <summary>Whether developers find their tools in the game.</summary>
    public bool HasTools { get; private init; }

    /// <summary>Empty for none.</summary>
    public string Tour { get; private init; } = "";

    public string Shots { get; private init; } = "shots";

    /// <summary>Empty for none.</summary>
    public string Link { get; private init; } = "";

    /// <exception cref="FormatException">Something on the line means nothing, or lacks its value.</exception>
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

    /// <summary>The words by which the game starts again on another server.</summary>
    /// <param name="line">Empty for the own one.</param>
    public IEnumerable<string> WordsFor(string line) =>
    [
        "--data", Data, "--tutorial", $"{FirstStep}",
        .. HasTools ? ["--tools"] : Array.Empty<string>(),
        .. line.Length > 0 ? ["--server", line] : Array.Empty<string>(),
    ];

    /// <param name="text">Letters and chats put other quotes around it, with blanks in French, and no shell takes these away.</param>
    static ServerLine Line(string text) => ServerLine.Read(text.Trim([.. "\"“”„«»\u00A0\u202F"])) ?? throw new FormatException(
        $"{text} is not a server's line such as https://192.168.1.20:5443/#3f9c… Please copy all of what ./serve has printed.");
}
