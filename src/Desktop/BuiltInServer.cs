using Lib;
using Morvesk.Platform;
using Morvesk.Server;

namespace Morvesk.Desktop;

/// <summary>
/// The game server inside the game, on a port that only this machine can reach. If a server already runs on its folder, the game plays there:
/// the player has opened it to others.
/// </summary>
sealed class BuiltInServer(string folder, int firstStep, bool hasTools) : IAsyncDisposable
{
    static readonly TimeSpan RetryDelay = TimeSpan.FromSeconds(0.1);

    Task<GameServer>? server;

    /// <summary>Starts the server on other threads, unless it is running already.</summary>
    public Task<GameServer> Start() => server ??= Task.Run(() => GameServer.StartAsync(new(folder, new GameContent()) { FirstTutorialStep = firstStep, HasTools = hasTools }));

    /// <summary>Waits until the server accepts calls.</summary>
    /// <exception cref="Failure">It could not start. The next call tries again.</exception>
    public async Task<FoundServer> StartOrFind()
    {
        while (true)
        {
            try
            {
                return new(new((await Start()).LocalAddress), IsBuiltIn: true);
            }
            catch (FolderInUseException)
            {
                server = null;
                if (ServerFolder.FindSavedAddress(folder) is { } running)
                    return new(running);
                await Task.Delay(RetryDelay); // it is still starting
            }
            catch (Exception error)
            {
                server = null;
                throw error switch
                {
                    DamagedDatabaseException damaged => new NoServerException("PLAYERS_DAMAGED", damaged.File),
                    _ when FullDisk.IsCauseOf(error) => new NoServerException("DISK_FULL"),
                    _ => new Failure($"The game's own server can't start: {error.Message}", error),
                };
            }
        }
    }

    public async ValueTask DisposeAsync()
    {
        if (server is { IsCompletedSuccessfully: true })
            await server.Result.DisposeAsync();
    }
}
