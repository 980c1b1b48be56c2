using System.Diagnostics;
using Lib;
using Morvesk.Platform;

namespace Morvesk.Desktop;

/// <summary>The game's own server, and all on which somebody has played from this folder.</summary>
sealed class ServerList(Stage stage, Options options) : IServerList
{
    const string FileName = "line";

    public ServerParam[] Servers =>
    [
        new() { name = "The game's own" },
        .. GetFolders().Select(ReadServerLine).OfType<ServerLine>()
            .Select(static line => new ServerParam { name = line.Name, gameserverurl = $"{line}", assetbundleurl = line.Address }),
    ];

    /// <summary>Saves the server's line in its folder: the folder's name alone doesn't say how to reach the server.</summary>
    public static void Remember(Options options)
    {
        if (options.Server is { } line)
        {
            Directory.CreateDirectory(options.PlayerFolder);
            System.IO.File.WriteAllText(Path.Combine(options.PlayerFolder, FileName), $"{line}");
        }
    }

    public void RestartOn(ServerParam server)
    {
        if (server.gameserverurl == $"{options.Server}")
        {
            stage.Instance<SceneManager>().SetScene(SceneName.SceneTitle);
            return;
        }
        using var game = Process.Start(Environment.ProcessPath!, options.GetRestartArguments(server.gameserverurl));
        stage.Device.Quit();
    }

    IEnumerable<string> GetFolders() =>
        Directory.Exists(options.ServersFolder) ? Directory.EnumerateDirectories(options.ServersFolder).Order(StringComparer.Ordinal) : [];

    static ServerLine? ReadServerLine(string folder) =>
        Path.Combine(folder, FileName) is var file && System.IO.File.Exists(file) ? ServerLine.Parse(System.IO.File.ReadAllText(file)) : null;
}
