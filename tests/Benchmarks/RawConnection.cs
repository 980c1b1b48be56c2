using System.Net.WebSockets;
using System.Text.Json;
using Morvesk.Server.Tests;

namespace Morvesk.Benchmarks;

/// <summary>A connection to the relay from somebody in full control of their game, who says anything and never listens.</summary>
sealed class RawConnection : IDisposable
{
    const byte EndOfMessage = 0x1e;

    readonly ClientWebSocket socket = new();

    /// <param name="game">Has asked for a match.</param>
    /// <param name="version">Of the rooms.</param>
    public static async Task<RawConnection> Open(ScriptedGame game, string version)
    {
        var match = game.Pool.MatchingResponse!;
        var connection = new RawConnection();
        await connection.socket.ConnectAsync(new Uri(match.addr.Replace("http", "ws")), default);
        await connection.Send(new { protocol = "json", version = 1 });
        await connection.SendCall("Connect", new { token = match.custom_auth_pass, version, name = "", properties = new { } });
        return connection;
    }

    public Task SendCall(string method, object argument) => Send(new { type = 1, target = method, arguments = new[] { argument } });

    public void Dispose() => socket.Dispose();

    Task Send(object message) =>
        socket.SendAsync((byte[])[.. JsonSerializer.SerializeToUtf8Bytes(message), EndOfMessage], WebSocketMessageType.Text, endOfMessage: true, default);
}
