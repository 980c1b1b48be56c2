using System.Diagnostics;
using Lib;
using Morvesk.Platform;

namespace Morvesk.Desktop;

/// <summary>The game's own server, and all on which somebody has played from this folder.</summary>
sealed class ServerList(Stage stage, Options options) : IServerList
{
    const string File = "line";

    public ServerParam[] Known =>
    [
        new() { name = "The game's own" },
        .. Folders().Select(ReadLine).OfType<ServerLine>()
            .Select(static line => new ServerParam { name = line.Name, gameserverurl = $"{line}", assetbundleurl = line.Address }),
    ];

    /// <summary>Saves the server's line in its folder: the folder's name alone doesn't say how to reach the server.</summary>
    public static void Remember(Options options)
    {
        if (options.Server is { } line)
        {
            Directory.CreateDirectory(options.Place);
            System.IO.File.WriteAllText(Path.Combine(options.Place, File), $"{line}");
        }
    }

    public void PlayOn(ServerParam server)
    {
        if (server.gameserverurl == $"{options.Server}")
        {
            stage.Instance<SceneManager>().SetScene(SceneName.SceneTitle);
            return;
        }
        using var game = Process.Start(Environment.ProcessPath!, options.WordsFor(server.gameserverurl));
        stage.Device.Quit();
    }

    IEnumerable<string> Folders() => Directory.Exists(options.Servers) ? Directory.EnumerateDirectories(options.Servers).Order(StringComparer.Ordinal) : [];

    static ServerLine? ReadLine(string folder) =>
        Path.Combine(folder, File) is var file && System.IO.File.Exists(file) ? ServerLine.Read(System.IO.File.ReadAllText(file)) : null;
}
