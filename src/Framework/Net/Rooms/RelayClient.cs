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

    public event Action<RoomNews>? Told;

    public Task Open(string address)
    {
        if (WebAddress.Safe(address) is not { } relay)
            throw new ConnectRoomServiceException($"\"{address}\" is not a safe address.");
        return opening = OrCut(Task.Run(() => Start(relay))); // the first start takes longer than a frame
    }

    public Task<RoomRefusal?> Connect(RoomLogin login) => Ask<RoomRefusal?>(nameof(Connect), login);

    public Task<RoomRefusal?> Create(RoomTable properties) => Ask<RoomRefusal?>(nameof(Create), properties);

    public Task<RoomRefusal?> Join(string room) => Ask<RoomRefusal?>(nameof(Join), room);

    public Task<RoomRefusal?> Rejoin(string room) => Ask<RoomRefusal?>(nameof(Rejoin), room);

    public Task Leave() => Ask(nameof(Leave));

    public Task SetPlayerProperties(RoomTable properties) => Ask(nameof(SetPlayerProperties), properties);

    public Task SetRoomProperties(RoomTable properties) => Ask(nameof(SetRoomProperties), properties);

    public Task<bool> Call(RoomCall call) => Ask<bool>(nameof(Call), call);

    public Task Remove(int player) => Ask(nameof(Remove), player);

    public Task ClearBuffer() => Ask(nameof(ClearBuffer));

    public void Dispose() => Wait.Ignore(End());

    Task Start(Uri relay)
    {
        connection = new HubConnectionBuilder()
            .WithUrl(relay, HttpTransportType.WebSockets, options =>
            {
                options.SkipNegotiation = true; // negotiating would only ask for other transports
                options.WebSocketFactory = async (line, ending) =>
                {
                    using var road = new HttpMessageInvoker(Road.To(server)); // the client for calls may offer a dead connection
                    var socket = new ClientWebSocket();
                    await socket.ConnectAsync(line.Uri, road, ending);
                    return socket;
                };
            })
            .Build();
        connection.KeepAliveInterval = RoomWire.KeepAlive;
        connection.ServerTimeout = RoomWire.Silence;
        connection.On<RoomNews[]>(RoomWire.News, news => Array.ForEach(news, Tell));
        connection.Closed += error =>
        {
            Tell(new Disconnected(error?.Message ?? "The service has closed the line."));
            return Task.CompletedTask;
        };
        return connection.StartAsync();
    }

    /// <summary>Also ends a connection that is still being opened, as soon as it is open.</summary>
    async Task End()
    {
        await Task.WhenAny(opening).ConfigureAwait(false);
        if (connection is not null)
            await connection.DisposeAsync().ConfigureAwait(false);
    }

    void Tell(RoomNews news) => stage.Deliver(() => Told?.Invoke(news));

    Task Ask(string method, params object?[] arguments) => OrCut(connection!.InvokeCoreAsync(method, arguments));

    async Task<T> Ask<T>(string method, params object?[] arguments)
    {
        var asking = connection!.InvokeCoreAsync<T>(method, arguments);
        await OrCut(asking).ConfigureAwait(false);
        return await asking.ConfigureAwait(false);
    }

    /// <summary>Throws the same exception for every way in which a connection can break.</summary>
    static async Task OrCut(Task task)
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
