using Morvesk.Platform;

namespace Morvesk.Desktop;

/// <summary>Starts the game, and with it the game's own server unless the player has named another.</summary>
public sealed class Launch : IAsyncDisposable
{
    OwnServer? server;
    IDisposable? claim;

    /// <summary>The server starts while the window opens.</summary>
    public void Prepare(Options options)
    {
        claim = GameFolder.Claim(options.Place)
            ?? throw new IOException($"{options.Place} is already in use, most likely by a game that is still open. Please close it first.");
        ServerList.Remember(options);
        if (options.Server is not null)
            return;
        server = new(GameFolder.ServerOf(options.Data), options.FirstStep, options.HasTools);
        _ = server.Start();
    }

    public void Open(Stage stage, Options options)
    {
        stage.Put<FindServer>(options.Server is { } line ? new OtherServer(stage, line).Find : server!.Find);
        stage.Put(new LaunchLink(options.Link));
        stage.Instance<ApplicationManager>().Begin();
    }

    public async ValueTask DisposeAsync()
    {
        if (server is not null)
            await server.DisposeAsync();
        claim?.Dispose();
    }
}
