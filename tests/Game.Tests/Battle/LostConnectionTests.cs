using Microsoft.Extensions.Logging.Abstractions;
using Morvesk.Gallery;
using Morvesk.Server;
using QaGameLib.BattleCore;

namespace Morvesk.Tests;

/// <summary>Two people fight a ranked battle and lose their connections, on a clock that the test steps.</summary>
public sealed class LostConnectionTests : IDisposable
{
    const int Never = 1000;

    readonly PlayerMeeting meeting = new();
    readonly IdlePlayer anna, bert;
    readonly Referee referee;

    public LostConnectionTests()
    {
        var start = PracticeBattles.Create(0);
        (start.battleId, start.battleType) = ("battle", (int)BattleKind.RANK_MATCHI);
        (start.decks[0].playerid, start.decks[1].playerid) = ("anna", "bert");
        start.decks[1].ai = 0;
        (anna, bert) = (new(meeting, "anna", start), new(meeting, "bert", start));
        meeting.Pair(anna.Guest, bert.Guest, BattleKind.RANK_MATCHI);
        referee = meeting.Rooms.RunLocked(() =>
        {
            var room = meeting.Rooms.Find(anna.Guest.Manager.room!.Name)!;
            var newReferee = new Referee(meeting.Rooms, room, new(anna.Battle, Json.Read<battle_init_data>(Json.Write(start))), NullLogger.Instance, onEnded: _ => { });
            room.Begin(newReferee);
            return newReferee;
        });
        foreach (var player in (IdlePlayer[])[anna, bert])
        {
            player.Server.Referee = referee;
            player.Battle.Begin();
        }
    }

    public void Dispose() => meeting.Dispose();

    // When their connections are cut and restored, in seconds, and what each of them has heard by then.
    [Theory]
    [InlineData(20, 70, 65, 130, 132, "", "")]
    [InlineData(20, 70, 65, Never, 160, "won", "")]
    [InlineData(Never, Never, 10, 95, 100, "", "")]
    [InlineData(Never, Never, 10, 115, 117, "won", "lost")]
    [InlineData(10, 130, 15, 135, 140, "does not count", "does not count")]
    [InlineData(10, 95, 15, Never, 112, "won", "")]
    public void Each_player_has_their_own_countdown(
        int annaCutStart, int annaCutEnd, int bertCutStart, int bertCutEnd, int duration, string annaResult, string bertResult)
    {
        for (var second = 0; second < duration; second++)
        {
            anna.Guest.IsDisconnected = second >= annaCutStart && second < annaCutEnd;
            bert.Guest.IsDisconnected = second >= bertCutStart && second < bertCutEnd;
            RunSeconds(1);
        }
        Assert.Equal((annaResult, bertResult), (anna.Result, bert.Result));
        Assert.All([anna, bert], player => Assert.Equal(player.Guest.IsDisconnected && player.Result is "", player.IsWaiting));
    }

    [Fact]
    public void A_player_who_leaves_loses_and_the_countdown_ends_with_the_battle()
    {
        RunSeconds(10);
        bert.Guest.Manager.RoomServiceDisconnect();
        RunSeconds(3);
        Assert.True(anna.IsWaiting);
        RunSeconds(4);
        Assert.Equal(("won", false), (anna.Result, anna.IsWaiting));
    }

    [Fact]
    public void A_player_who_lost_their_place_hears_the_result_at_once()
    {
        RunSeconds(10);
        bert.Guest.IsDisconnected = true;
        RunSeconds(5);
        meeting.Rooms.Leave("bert");
        bert.Guest.IsDisconnected = false;
        RunSeconds(3);
        Assert.Equal(("won", "lost"), (anna.Result, bert.Result));
    }

    void RunSeconds(int seconds)
    {
        for (; seconds > 0; seconds--)
        {
            meeting.RunSeconds(1);
            anna.Server.Answer();
            bert.Server.Answer();
        }
    }

    /// <summary>A player who does nothing but watch the battle.</summary>
    sealed class IdlePlayer
    {
        public IdlePlayer(PlayerMeeting meeting, string uid, battle_init_data start)
        {
            var ownStart = Json.Read<battle_init_data>(Json.Write(start));
            ownStart.uid = uid;
            Battle = new(ownStart, HandleEntry);
            Battle.Player.IsFullyAutomatic = false;
            _ = new SceneManager(Battle.Stage.Root); // guards what may fail
            Battle.Stage.BattleSettings.Multi();
            Battle.Stage.BattleSettings.battle_type = BattleKind.RANK_MATCHI;
            Battle.Stage.Clock.Scale = 60;
            Guest = meeting.AddGuest(uid, Battle.Test);
            Battle.Stage.Register<IBattleServer>(Server = new(Guest));
        }

        public HeadlessBattle Battle { get; }
        public Guest Guest { get; }
        public RefereeServer Server { get; }

        /// <summary>How the battle has ended.</summary>
        public string Result { get; private set; } = "";

        /// <summary>The notice of a lost connection covers the battle.</summary>
        public bool IsWaiting { get; private set; }

        void HandleEntry(string entry)
        {
            if (entry.StartsWith("DisconnectView."))
                IsWaiting = !entry.StartsWith("DisconnectView.Hide");
            else if (entry == "AddScene SceneGameResult")
                Result = Battle.GameManager.battleResult ? "won" : "lost";
            else if (entry == "SetScene SceneHome")
                Result = "does not count";
        }
    }

    /// <summary>The server as far as its referee goes. A player whose connection is cut gets the answer later.</summary>
    sealed class RefereeServer(Guest guest) : IBattleServer
    {
        TaskCompletionSource<bool>? pendingResult;

        public Referee Referee { get; set; } = null!;

        public Task TurnEndLog(QaGameManager game, bool isLast = false) => Task.CompletedTask;

        public Task<bool> BattleResult(
            string battle_id, BattleKind battle_type, int general_id, string outcome, string opponent_uid, QaMission achieve, string[] deckhash, int turn, int resultcode) =>
            (pendingResult = new()).Task;

        public void Answer()
        {
            if (pendingResult is null || guest.IsDisconnected)
                return;
            Referee.GiveUp(guest.Uid);
            guest.Stage.DATA.BattleResultInfo = new() { winning_num = Referee.Winner == guest.Uid ? 1 : 0 };
            pendingResult.SetResult(Referee.Winner is not null);
            pendingResult = null;
        }
    }
}
