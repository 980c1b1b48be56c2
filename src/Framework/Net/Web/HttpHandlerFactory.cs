using System.Net;
using System.Net.Sockets;
using Morvesk;

namespace Lib;

/// <summary>How the game reaches servers.</summary>
static class HttpHandlerFactory
{
    /// <summary>Some routers forget an idle connection after half a minute, and then silently drop what is sent on it.</summary>
    static readonly TimeSpan MaxIdleTime = TimeSpan.FromSeconds(20);

    public static SocketsHttpHandler Create(CurrentServer server) => new()
    {
        ConnectCallback = Open,
        PooledConnectionIdleTimeout = MaxIdleTime,
        Proxy = new LocalBypassProxy(HttpClient.DefaultProxy),
        SslOptions = { RemoteCertificateValidationCallback = server.ValidateCertificate },
    };

    /// <summary>
    /// A name may stand for several addresses, and some may lead nowhere: many routers pass on what comes by IPv4, and silently drop what comes by
    /// IPv6. So all are tried at once.
    /// </summary>
    static async ValueTask<Stream> Open(SocketsHttpConnectionContext context, CancellationToken cancellationToken)
    {
        var server = context.DnsEndPoint;
        var addresses = await Dns.GetHostAddressesAsync(server.Host, cancellationToken);
        using var cancellation = CancellationTokenSource.CreateLinkedTokenSource(cancellationToken);
        Socket? first = null;
        try
        {
            await Task.WhenAll(addresses.Select(TryConnect));
        }
        catch when (first is not null)
        {
            // The first connection ends the other attempts.
        }
        return new NetworkStream(first!, ownsSocket: true);

        async Task TryConnect(IPAddress address)
        {
            var socket = new Socket(address.AddressFamily, SocketType.Stream, ProtocolType.Tcp) { NoDelay = true };
            try
            {
                await socket.ConnectAsync(address, server.Port, cancellation.Token);
                _ = socket.RemoteEndPoint; // .NET asks for it later, where a line cut by then would end in an error that nobody expects
                if (Interlocked.CompareExchange(ref first, socket, null) is null)
                    cancellation.Cancel();
            }
            finally
            {
                if (socket != first)
                    socket.Dispose();
            }
        }
    }
}
