using Lib;

namespace Morvesk.Desktop;

/// <summary>What the command line asks for.</summary>
public sealed record Options
{
    public const string Usage = """
        --data FOLDER      keeps the player, settings and pictures in this folder
        --server ADDRESS   plays on a server that runs elsewhere
        --tour FILE        plays a tour by itself; see tours/README.md
        --shots FOLDER     where the pictures of the tour go
        name=value         what an invitation link says
        """;

    /// <summary>Store, caches and the game's own server.</summary>
    public string Data { get; private init; } =
        Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify), "morvesk");

    /// <summary>Empty for the game's own.</summary>
    public string Server { get; private init; } = "";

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
            var value = i + 1 < words.Length ? words[++i] : "";
            options = word switch
            {
                _ when value.Length == 0 => throw new FormatException($"{word} is not an option, or its value is missing."),
                "--data" => options with { Data = Path.GetFullPath(value) },
                "--server" => options with { Server = Address(value) },
                "--tour" => options with { Tour = value },
                "--shots" => options with { Shots = value },
                _ => throw new FormatException($"{word} is not an option."),
            };
        }
        return options;
    }

    static string Address(string text) =>
        WebAddress.Safe(text) is not null
            ? text.TrimEnd('/') + "/"
            : throw new FormatException($"{text} is not an address such as http://localhost:5000. A server on another machine needs https://");
}
