using Morvesk.Platform;

namespace Morvesk.Desktop;

/// <summary>Starts the game, and with it the game's own server unless the player has named another.</summary>
public sealed class Launch : IAsyncDisposable
{
    BuiltInServer? server;
    IDisposable? folderLock;

    /// <summary>The server starts while the window opens.</summary>
    /// <exception cref="IOException">Another game is using the player's folder.</exception>
    public void Prepare(Options options)
    {
        folderLock = GameFolder.TryLock(options.PlayerFolder)
            ?? throw new IOException($"{options.PlayerFolder} is already in use, most likely by a game that is still open. Please close it first.");
        ServerList.Remember(options);
        if (options.Server is not null)
            return;
        server = new(GameFolder.GetServerFolder(options.DataFolder), options.FirstTutorialStep, options.HasTools);
        _ = server.Start();
    }

    public void Open(Stage stage, Options options)
    {
        stage.Register<FindServer>(options.Server is { } line ? new RemoteServer(stage, line).Connect : server!.StartOrFind);
        stage.Register(new LaunchLink(options.LinkQuery));
        stage.Instance<ApplicationManager>().Begin();
    }

    public async ValueTask DisposeAsync()
    {
        if (server is not null)
            await server.DisposeAsync();
        folderLock?.Dispose();
    }
}
