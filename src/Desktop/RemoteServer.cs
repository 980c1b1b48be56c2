using Lib;
using Morvesk.Platform;

namespace Morvesk.Desktop;

/// <summary>A server that runs elsewhere, at the address in its line.</summary>
sealed class RemoteServer(Stage stage, ServerLine line)
{
    static readonly TimeSpan Timeout = TimeSpan.FromSeconds(10);

    /// <summary>Makes this the current server, even if it doesn't answer.</summary>
    /// <exception cref="NoServerException">Another server answers at its address.</exception>
    /// <exception cref="Failure">Nothing answers there.</exception>
    public async Task<FoundServer> Connect()
    {
        var server = new FoundServer(line);
        stage.CurrentServer.Set(server);
        using var timeout = new CancellationTokenSource(Timeout);
        try
        {
            // Opens the connection that the first call will use. That call would be retried for a minute before the player heard of a failure.
            using var _ = await stage.Http.SendAsync(new(HttpMethod.Head, line.Address), timeout.Token);
        }
        catch (HttpRequestException error) when (error.HttpRequestError == HttpRequestError.SecureConnectionError)
        {
            throw new NoServerException("OTHER_SERVER");
        }
        catch (Exception error) when (error is HttpRequestException or OperationCanceledException)
        {
            throw new Failure(
                $"{line.Address} is not answering. Ask your friend whether ./serve is running and its line is still the same. Their firewall may also be in the way.",
                error);
        }
        return server;
    }
}
