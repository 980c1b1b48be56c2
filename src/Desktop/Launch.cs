using Morvesk.Platform;

namespace Morvesk.Desktop;

/// <summary>Starts the game, and with it the game's own server unless the player has named another.</summary>
public sealed class Launch : IAsyncDisposable
{
    OwnServer? server;

    /// <summary>The server starts while the window opens.</summary>
    public void Prepare(Options options)
    {
        if (options.Server.Length > 0)
            return;
        server = new(Path.Combine(options.Data, "server"));
        _ = server.Find();
    }

    public void Open(Stage stage, Options options)
    {
        stage.Put<FindServer>(() => server?.Find() ?? Task.FromResult(options.Server));
        stage.Put(new LaunchLink(options.Link));
        stage.Instance<ApplicationManager>().Begin();
    }

    public ValueTask DisposeAsync() => server?.DisposeAsync() ?? ValueTask.CompletedTask;
}
