using Morvesk.Platform;
using Morvesk.Server;

namespace Morvesk.Desktop;

/// <summary>The game server inside the game, on a port that only this machine can reach.</summary>
sealed class OwnServer(string folder) : IAsyncDisposable
{
    Task<GameServer>? server;

    /// <summary>Starts it on other threads, unless it runs.</summary>
    public Task<GameServer> Start() => server ??= Task.Run(() => GameServer.StartAsync(new(folder, new GameContent())));

    /// <summary>Tells its address once it can be called.</summary>
    /// <exception cref="Failure">It could not start. The next call tries again.</exception>
    public async Task<string> Find()
    {
        try
        {
            return (await Start()).Address;
        }
        catch (Exception error)
        {
            server = null;
            throw error switch
            {
                DamagedPlayersException damaged => new NoServer("PLAYERS_DAMAGED", damaged.File),
                _ when FullDisk.IsCauseOf(error) => new NoServer("DISK_FULL"),
                _ => new Failure($"The game's own server does not start: {error.Message}", error),
            };
        }
    }

    public async ValueTask DisposeAsync()
    {
        if (server is { IsCompletedSuccessfully: true })
            await server.Result.DisposeAsync();
    }
}
