using System.Collections.Concurrent;
using System.Diagnostics;
using System.Threading.Channels;
using Microsoft.AspNetCore.SignalR.Client;
using Morvesk.Server.Tests;
using QaGameAI;
using QaGameLib.BattleCore;
using RoomRx;

namespace Morvesk.Benchmarks;

/// <summary>Fights ranked battles against another one over the relay. The computer thinks for both.</summary>
sealed class Duelist : IAsyncDisposable
{
    static readonly TimeSpan ThinkTime = TimeSpan.FromMilliseconds(50);

    readonly ScriptedGame game;
    readonly IStaticDataPool data;
    readonly HubConnection connection;
    readonly Channel<RoomNews> news = Channel.CreateUnbounded<RoomNews>();
    string room = "";

    /// <param name="game">Has asked for a match.</param>
    Duelist(ScriptedGame game, IStaticDataPool data)
    {
        (this.game, this.data) = (game, data);
        connection = new HubConnectionBuilder().WithUrl(game.Pool.MatchingResponse!.addr).WithKeepAliveInterval(RoomWire.KeepAliveInterval).Build();
        connection.On<RoomNews[]>(RoomWire.News, batch => Array.ForEach(batch, each => news.Writer.TryWrite(each)));
    }

    /// <summary>Brings two players together. Nobody else may look for an opponent meanwhile.</summary>
    public static async Task<Duelist[]> MatchPlayers(IStaticDataPool data, params ScriptedGame[] games)
    {
        var players = new List<Duelist>();
        foreach (var game in games)
        {
            await game.Call("PVPMatchingFunction/matchingInformationRequest", new { battle_type = (int)MatchKind.RANK_MATCHI, matcing_pass = "" });
            players.Add(new(game, data));
            await players[^1].Connect(game.Pool.MatchingResponse!);
        }
        return [.. players];
    }

    /// <summary>Fights a battle to its end. Both may go on in the same room.</summary>
    /// <param name="times">Gets the milliseconds until the relay took each operation.</param>
    /// <returns>Whether this player has won.</returns>
    public async Task<bool> Fight(ConcurrentBag<double> times)
    {
        var battle = await StartBattle();
        var me = battle.data.players[battle.data.myActor];
        var isFirst = me.actor == Actor.PLAYER;
        var (opened, exchanged) = (0, 0);
        await Send(new OpOpeningEnd(me.uid));
        while (true)
        {
            var operation = await Receive();
            battle.PostOperation(operation);
            if (battle.GetTimelines().LastOrDefault(record => record.type == TL_Type.GAME_END) is { } end)
                return end.user == me.actor;

            if (operation is OpOpeningEnd)
                opened++;
            else if (operation is OpMarigan)
                exchanged++;
            else if (operation is OpTurnEnd && operation.pid == me.uid)
                await Report(battle);

            if (operation is OpOpeningEnd && opened == 2 && isFirst)
                await Send(new OpMariganReady());
            else if (operation is OpMariganReady)
                await Send(new OpMarigan([], me.uid));
            else if (operation is OpMarigan && exchanged == 2 && isFirst)
                await Send(new OpTurnStart());
            else if (!battle.IsMarigan && battle.data.currentPlayer == me)
                await MakeMove();
        }

        async Task MakeMove()
        {
            await Task.Delay(ThinkTime);
            if (new NewAI(battle, me.actor).DoOperation() is not { } best || !await Send(best))
                await Send(new OpTurnEnd(me.uid));
        }

        async Task<bool> Send(OpBase operation)
        {
            var watch = Stopwatch.StartNew();
            var isAccepted = await this.Send(operation);
            times.Add(watch.Elapsed.TotalMilliseconds);
            return isAccepted;
        }
    }

    /// <summary>Gives a battle up as soon as the other one has begun it too.</summary>
    public async Task Surrender()
    {
        var battle = await StartBattle();
        await Receive();
        await Send(new OpRetire(battle.data.myActor, 0));
        while (await Receive() is not OpRetire)
        {
        }
    }

    /// <summary>Asks what a game asks when a battle is over.</summary>
    /// <returns>How the server has recorded it, as <see cref="LastBattle"/>.</returns>
    public async Task<string> FetchRecordedResult()
    {
        await game.Call("Battle/getBattleResultInfo", new { battle_id = game.Pool.battleinit!.battleId });
        await game.Call("Home/index");
        return game.Pool.last_battle;
    }

    public ValueTask DisposeAsync() => connection.DisposeAsync();

    async Task Connect(MatchingResponse match)
    {
        await connection.StartAsync();
        await Invoke("Connect",
            new RoomLogin(match.custom_auth_pass, RoomServiceManager.GameVersion, "", new() { ["deck"] = game.Pool.user_decks![0].deck_id }));
        await (match.room_name is [var other, ..] ? Invoke("Join", other) : Invoke("Create", new RoomProperties()));
        while (room is "")
            room = (await news.Reader.ReadAsync() as RoomEntered)?.Name ?? "";
    }

    async Task Invoke(string method, object argument)
    {
        if (await connection.InvokeAsync<RoomRefusal?>(method, argument) is { } refusal)
            throw new InvalidOperationException($"{method}: {refusal.Message}");
    }

    async Task<QaGameManager> StartBattle()
    {
        await game.Call("Battle/battleStart", new { room_name = room });
        var battle = new QaGameManager(data, game.Pool.battleinit!.WithAIForHumans(data.SD.sd_AIPattern[0]));
        battle.GameStart();
        return battle;
    }

    Task<bool> Send(OpBase operation) =>
        connection.InvokeAsync<bool>("Call", new RoomCall(RoomCall.ReceiveLog, [RelayedOperation.Encrypt(operation), 1, (int)operation.t]));

    async Task<OpBase> Receive()
    {
        while (true)
            if (await news.Reader.ReadAsync() is RoomCalled { Call: { Name: RoomCall.ReceiveLog, Arguments: [var bytes, _, var kind] } } called)
            {
                var operation = RelayedOperation.Decrypt(bytes.Bytes, (OP_TYPE)kind.Number)!;
                operation.pid = called.Uid;
                return operation;
            }
    }

    async Task Report(QaGameManager battle)
    {
        await Siege.Report(game, battle.data.battleId, battle.Report());
        if (game.Pool.cheat_detected != 0)
            throw new InvalidOperationException("The server has called an honest player a cheat.");
    }
}
