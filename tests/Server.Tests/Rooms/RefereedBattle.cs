using Microsoft.Extensions.Logging.Abstractions;
using Microsoft.Extensions.Time.Testing;
using Morvesk.Content.Data;
using QaGameLib.BattleCore;

namespace Morvesk.Server.Tests;

/// <summary>Two players fight in a room of the relay, on a clock that the test steps. The first one has opened the room and moves first.</summary>
sealed class RefereedBattle : IStaticDataPool
{
    static readonly Lazy<DATAPOOL> MasterData = new(() => GameData.Build().IndexAbilities());

    readonly FakeTimeProvider clock = new();
    readonly battle_init_data start;

    public RefereedBattle(BattleKind kind = BattleKind.FREE_MATCHI)
    {
        Rooms = new(clock);
        (First, Second) = (new(Rooms, "first"), new(Rooms, "second"));
        var number = kind.IsSearch() ? "" : Rooms.Numbers.Reserve(First.Uid)!;
        First.Connect(kind, number);
        First.Create();
        Second.Connect(kind, number);
        Assert.Null(Second.Join(First));
        Room = Rooms.Find(First.Room)!;

        start = CreateStartData(kind);
        Referee = Rooms.RunLocked(() =>
        {
            var referee = new Referee(Rooms, Room, new(this, Copy(start)), NullLogger.Instance, onEnded: _ => EndCount++);
            Room.Begin(referee);
            return referee;
        });
        Array.ForEach(Peers, ResetGame);
    }

    public DATAPOOL SD => MasterData.Value;
    public Rooms Rooms { get; }
    public Room Room { get; }
    public Referee Referee { get; }
    public Peer First { get; }
    public Peer Second { get; }
    public Peer[] Peers => [First, Second];

    /// <summary>How often the server was told that the battle is over.</summary>
    public int EndCount { get; private set; }

    /// <summary>Lets both begin as two games would.</summary>
    public RefereedBattle Begin()
    {
        Open();
        Assert.All(Peers, peer => Assert.True(peer.TrySend(new OpMarigan([], peer.Uid))));
        Assert.True(Second.TrySend(new OpTurnStart()));
        return this;
    }

    /// <summary>Lets both see the opening hands.</summary>
    public RefereedBattle Open()
    {
        Assert.All(Peers, peer => Assert.True(peer.TrySend(new OpOpeningEnd(peer.Uid))));
        Assert.True(First.TrySend(new OpMariganReady()));
        return this;
    }

    /// <summary>Lets a player restart the game. It knows only how the battle began.</summary>
    public void ResetGame(Peer peer)
    {
        peer.Game = new(this, Copy(start));
        peer.Game.GameStart();
    }

    public void RunSeconds(double seconds)
    {
        for (var end = clock.GetUtcNow() + TimeSpan.FromSeconds(seconds); clock.GetUtcNow() < end;)
            clock.Advance(TimeSpan.FromSeconds(1));
    }

    /// <summary>Both players' engines and the referee's agree.</summary>
    public void AssertInSync() => Assert.All(Peers, peer => Assert.Equal(Referee.Game.GameHash(), peer.Game!.GameHash()));

    /// <summary>Engines write into their start data.</summary>
    static battle_init_data Copy(battle_init_data start) => Json.Read<battle_init_data>(Json.Write(start));

    battle_init_data CreateStartData(BattleKind kind)
    {
        var stage = SD.sd_Stage.First(stage => stage.free_stage != 0);
        var start = StartData.Create(kind, new(stage, 5), CreateSide(SD.sd_EnemyDeck[0], First.Uid), CreateSide(SD.sd_EnemyDeck[^1], Second.Uid));
        start.decks = [.. start.decks.OrderBy(side => side.playerid)];
        start.seed = 1;
        return start;
    }

    static battle_user CreateSide(EnemyDeck deck, string uid)
    {
        var side = StartData.CreateSide(deck, playStyle: 0);
        side.playerid = uid;
        return side;
    }
}
