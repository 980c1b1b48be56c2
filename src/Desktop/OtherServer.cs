using Lib;
using Morvesk.Platform;

namespace Morvesk.Desktop;

/// <summary>A server that runs elsewhere, as its line says.</summary>
sealed class OtherServer(Stage stage, ServerLine line)
{
    static readonly TimeSpan Patience = TimeSpan.FromSeconds(10);

    /// <exception cref="NoServer">Somebody else answers at its address.</exception>
    /// <exception cref="Failure">Nobody does.</exception>
    public async Task<FoundServer> Find()
    {
        var server = new FoundServer(line);
        stage.CurrentServer.Enter(server);
        using var enough = new CancellationTokenSource(Patience);
        try
        {
            // Opens the road that the first call then takes. That one would be tried for a minute before the player heard of it.
            using var _ = await stage.Http.SendAsync(new(HttpMethod.Head, line.Address), enough.Token);
        }
        catch (HttpRequestException error) when (error.HttpRequestError == HttpRequestError.SecureConnectionError)
        {
            throw new NoServer("OTHER_SERVER");
        }
        catch (Exception error) when (error is HttpRequestException or OperationCanceledException)
        {
            throw new Failure($"{line.Address} does not answer.", error);
        }
        return server;
    }
}
