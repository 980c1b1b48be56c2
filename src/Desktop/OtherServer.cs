using Lib;
using Morvesk.Platform;

namespace Morvesk.Desktop;

/// <summary>A server that runs elsewhere, at the address in its line.</summary>
sealed class OtherServer(Stage stage, ServerLine line)
{
    static readonly TimeSpan Patience = TimeSpan.FromSeconds(10);

    /// <exception cref="NoServer">Another server answers at its address.</exception>
    /// <exception cref="Failure">Nothing answers there.</exception>
    public async Task<FoundServer> Find()
    {
        var server = new FoundServer(line);
        stage.CurrentServer.Enter(server);
        using var enough = new CancellationTokenSource(Patience);
        try
        {
            // Opens the connection that the first call will use. That call would be retried for a minute before the player heard of a failure.
            using var _ = await stage.Http.SendAsync(new(HttpMethod.Head, line.Address), enough.Token);
        }
        catch (HttpRequestException error) when (error.HttpRequestError == HttpRequestError.SecureConnectionError)
        {
            throw new NoServer("OTHER_SERVER");
        }
        catch (Exception error) when (error is HttpRequestException or OperationCanceledException)
        {
            throw new Failure($"{line.Address} is not answering.", error);
        }
        return server;
    }
}
