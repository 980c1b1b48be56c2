using System.Net.WebSockets;
using Lib;
using Microsoft.AspNetCore.Http.Connections;
using Microsoft.AspNetCore.SignalR.Client;
using Morvesk;

namespace RoomRx;

/// <summary>A connection to the relay of a server.</summary>
public sealed class RelayClient(Stage stage) : IRoomClient
{
    readonly CurrentServer server = stage.CurrentServer;
    HubConnection? connection;
    Task opening = Task.CompletedTask;

    public event Action<RoomNews>? NewsReceived;

    public Task Open(string address)
    {
        if (WebAddress.ParseSafe(address) is not { } relay)
            throw new ConnectRoomServiceException($"\"{address}\" is not a safe address.");
        return opening = WrapErrors(Task.Run(() => Start(relay))); // the first start takes longer than a frame
    }

    public Task<RoomRefusal?> Connect(RoomLogin login) => Invoke<RoomRefusal?>(nameof(Connect), login);

    public Task<RoomRefusal?> Create(RoomProperties properties) => Invoke<RoomRefusal?>(nameof(Create), properties);

    public Task<RoomRefusal?> Join(string room) => Invoke<RoomRefusal?>(nameof(Join), room);

    public Task<RoomRefusal?> Rejoin(string room) => Invoke<RoomRefusal?>(nameof(Rejoin), room);

    public Task Leave() => Invoke(nameof(Leave));

    public Task SetPlayerProperties(RoomProperties properties) => Invoke(nameof(SetPlayerProperties), properties);

    public Task SetRoomProperties(RoomProperties properties) => Invoke(nameof(SetRoomProperties), properties);

    public Task<bool> Call(RoomCall call) => Invoke<bool>(nameof(Call), call);

    public Task Remove(int player) => Invoke(nameof(Remove), player);

    public Task ClearBuffer() => Invoke(nameof(ClearBuffer));

    public void Dispose() => Wait.IgnoreErrors(Close());

    Task Start(Uri relay)
    {
        connection = new HubConnectionBuilder()
            .WithUrl(relay, HttpTransportType.WebSockets, options =>
            {
                options.SkipNegotiation = true; // negotiating would only ask for other transports
                options.WebSocketFactory = async (context, cancellationToken) =>
                {
                    using var invoker = new HttpMessageInvoker(HttpHandlerFactory.Create(server)); // the client for calls may offer a dead connection
                    var socket = new ClientWebSocket();
                    await socket.ConnectAsync(context.Uri, invoker, cancellationToken);
                    return socket;
                };
            })
            .Build();
        connection.KeepAliveInterval = RoomWire.KeepAliveInterval;
        connection.ServerTimeout = RoomWire.Timeout;
        connection.On<RoomNews[]>(RoomWire.News, news => Array.ForEach(news, Report));
        connection.Closed += error =>
        {
            Report(new Disconnected(error?.Message ?? "The service has closed the line."));
            return Task.CompletedTask;
        };
        return connection.StartAsync();
    }

    /// <summary>Also ends a connection that is still being opened, as soon as it is open.</summary>
    async Task Close()
    {
        await Task.WhenAny(opening).ConfigureAwait(false);
        if (connection is not null)
            await connection.DisposeAsync().ConfigureAwait(false);
    }

    void Report(RoomNews news) => stage.Dispatch(() => NewsReceived?.Invoke(news));

    HubConnection OpenedConnection => connection ?? throw new ConnectRoomServiceException("The line is still being opened.");

    Task Invoke(string method, params object?[] arguments) => WrapErrors(OpenedConnection.InvokeCoreAsync(method, arguments));

    async Task<T> Invoke<T>(string method, params object?[] arguments)
    {
        var invocation = OpenedConnection.InvokeCoreAsync<T>(method, arguments);
        await WrapErrors(invocation).ConfigureAwait(false);
        return await invocation.ConfigureAwait(false);
    }

    /// <summary>Throws the same exception for every way in which a connection can break.</summary>
    static async Task WrapErrors(Task task)
    {
        try
        {
            await task.ConfigureAwait(false);
        }
        catch (Exception error)
        {
            throw new ConnectRoomServiceException(error.Message, error);
        }
    }
}
