using Morvesk.Platform;

namespace Morvesk.Desktop;

/// <summary>Starts the game, and with it the game's own server unless the player has named another.</summary>
public sealed class Launch : IAsyncDisposable
{
    OwnServer? server;
    FileStream? claim;

    /// <summary>The server starts while the window opens.</summary>
    public void Prepare(Options options)
    {
        claim = Claim(options.Data);
        if (options.Server.Length > 0)
            return;
        server = new(Path.Combine(options.Data, "server"));
        _ = server.Start();
    }

    public void Open(Stage stage, Options options)
    {
        stage.Put<FindServer>(() => server?.Find() ?? Task.FromResult(options.Server));
        stage.Put(new LaunchLink(options.Link));
        stage.Instance<ApplicationManager>().Begin();
    }

    public async ValueTask DisposeAsync()
    {
        if (server is not null)
            await server.DisposeAsync();
        claim?.Dispose();
    }

    /// <summary>Two games with one folder would overwrite each other's settings, and even the identity of a new player.</summary>
    static FileStream Claim(string folder)
    {
        try
        {
            return new(Path.Combine(folder, "in-use"), FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None);
        }
        catch (IOException error)
        {
            throw new IOException($"The game needs the folder {folder} for itself, and may be running there already. {error.Message}", error);
        }
    }
}
