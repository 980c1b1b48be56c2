using QaGameLib.BattleCore;
using RoomRx;

namespace Morvesk.Server.Tests;

/// <summary>A player who sends to the relay whatever a test wants, and follows the battle with an engine of their own.</summary>
sealed class Peer(Rooms rooms, string uid)
{
    readonly List<RoomNews> news = [];
    string token = "";

    public string Uid => uid;
    public RoomService Service { get; private set; } = null!;
    public QaGameManager? Game { get; set; }

    /// <summary>The relay has closed the connection.</summary>
    public bool IsDropped { get; private set; }

    public string Room => news.OfType<RoomEntered>().Last().Name;

    /// <summary>What the player was told since the last call.</summary>
    public RoomNews[] DrainNews()
    {
        lock (news)
        {
            RoomNews[] unread = [.. news];
            news.Clear();
            return unread;
        }
    }

    /// <summary>The ticket with which the player last connected.</summary>
    public Ticket Ticket { get; private set; } = null!;

    /// <summary>Connects with a new ticket for such a battle, but enters no room yet.</summary>
    public RoomRefusal? Connect(BattleKind kind = BattleKind.FREE_MATCHI, string code = "", int rank = 1)
    {
        Ticket = new(new(uid, uid, Emblem: 1, Title: 1, rank, LastSeen: 0), kind, code);
        token = rooms.Tickets.Issue(Ticket);
        return Reconnect();
    }

    public void Create() => Assert.Null(Service.Create([]).Result);

    public RoomRefusal? Join(Peer host) => Join(host.Room);

    public RoomRefusal? Join(string room) => Service.Join(room).Result;

    /// <summary>Opens a new connection, and returns to the place in the room.</summary>
    public RoomRefusal? Rejoin(string room)
    {
        Reconnect();
        return Service.Rejoin(room).Result;
    }

    /// <returns>Whether it was accepted.</returns>
    public bool TrySend(OpBase operation) => TryCall(new(RoomCall.ReceiveLog, [RelayedOperation.Encrypt(operation), 1, (int)operation.t], IsBuffered: true));

    public bool TryCall(RoomCall call) => Service.Call(call).Result;

    void Receive(RoomNews received)
    {
        lock (news)
            news.Add(received);
        if (received is not RoomCalled { Call: { Name: RoomCall.ReceiveLog, Arguments: [var bytes, _, var kind] } } called)
            return;
        var operation = RelayedOperation.Decrypt(bytes.Bytes, (OP_TYPE)kind.Number)!;
        operation.pid = called.Uid;
        Game?.PostOperation(operation);
    }

    RoomRefusal? Reconnect()
    {
        Service = rooms.Connect(new Connection(this));
        var refusal = Service.Connect(new(token, RoomService.Version, uid, [])).Result;
        IsDropped = false; // that was the previous connection
        return refusal;
    }

    public sealed class Connection(Peer peer) : IPlayerConnection
    {
        public void Send(RoomNews news) => peer.Receive(news);

        public void Close() => peer.IsDropped = true;
    }
}
