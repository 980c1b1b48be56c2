using R3;
using RoomRx;

namespace Morvesk.Tests;

/// <summary>Two players meet over the network, from asking for a match to losing their connections.</summary>
public sealed class RelayTests : IDisposable
{
    readonly RealServer server = new();
    readonly List<TestStage> games = [];

    public void Dispose()
    {
        games.ForEach(game => game.Dispose());
        server.Dispose();
    }

    [Fact]
    public void Two_players_find_each_other_and_a_third_one_finds_no_place()
    {
        var (anna, bert, carl) = (CreateGame(), CreateGame(), CreateGame());
        Run(anna, () => RequestMatch(anna));
        Assert.Empty(anna.Stage.DATA.MatchingResponse!.room_name);
        Run(anna, () => Rooms(anna).CreateRoomAsync(new() { ["stage"] = 11020 }));
        Run(bert, () => RequestMatch(bert));
        Run(carl, () => RequestMatch(carl));
        Run(bert, () => Rooms(bert).JoinRoomAsync());
        Assert.Equal(RoomRefusal.Full, Assert.Throws<RoomJoinException>(() => Run(carl, () => Rooms(carl).JoinRoomAsync())).code);

        var emotions = new List<RoomEmotion>();
        Rooms(bert).ReceiveEmotionAsObservable().Subscribe(emotions.Add);
        Rooms(anna).SendEmotion(1000011, "Emo_1", 0, 0, "刘备");
        Rooms(bert).SetPlayerProperty("ready", 1);
        RunUntil(() => emotions.Count > 0 && Rooms(anna).GetPPlayerInfos().Any(player => player.IsReady));
        Assert.Equal([new(1000011, "Emo_1", 0, 0, "刘备", isFromOpponent: true)], emotions);
        Assert.Equal(11020, Rooms(bert).room.Stage);
    }

    [Fact]
    public void Friends_meet_by_the_number_of_a_room_or_by_a_link()
    {
        var (anna, bert, carl) = (CreateGame(), CreateGame(), CreateGame());
        Run(anna, () => RequestMatch(anna, MatchKind.ROOM_MATCHI));
        Run(anna, () => Rooms(anna).CreateRoomAsync([]));
        var number = anna.Stage.DATA.MatchingResponse!.matching_pass!;
        Run(anna, async () => await anna.Stage.RPCBattle.CreateURL());
        Assert.Equal($"./play --server \"{server.Address}\" invitation={number}", anna.Stage.DATA.schema!.url);

        Run(bert, () => RequestMatch(bert, MatchKind.URL_MATCHI, number));
        Run(bert, () => Rooms(bert).JoinRoomAsync());
        Run(carl, () => RequestMatch(carl, MatchKind.ROOM_MATCHI, number));
        Assert.Equal(RoomRefusal.Full, Assert.Throws<RoomJoinException>(() => Run(carl, () => Rooms(carl).JoinRoomAsync())).code);

        // Without its room an old link leads into a new one.
        Run(carl, () => RequestMatch(carl, MatchKind.URL_MATCHI, "1"));
        Assert.Empty(carl.Stage.DATA.MatchingResponse!.room_name);
        Assert.Matches("^[0-9]{5}$", carl.Stage.DATA.MatchingResponse!.matching_pass);
    }

    [Fact]
    public void A_player_hears_when_either_connection_or_the_server_is_lost()
    {
        var (anna, bert) = (CreateGame(), CreateGame());
        Run(anna, () => RequestMatch(anna));
        Run(anna, () => Rooms(anna).CreateRoomAsync([]));
        Run(bert, () => RequestMatch(bert));
        Run(bert, () => Rooms(bert).JoinRoomAsync());
        var events = new List<string>();
        Rooms(anna).PlayerStatusChangedAsObservable().Subscribe(change => events.Add($"{change.player.Number} {change.status}"));

        games.Remove(bert);
        bert.Dispose();
        RunUntil(() => events.Contains("2 DISCONNECT"));

        server.Stop();
        RunUntil(() => events.Contains("1 DISCONNECT"));
        server.Start(); // has forgotten every room
        RunUntil(() => events.Contains("1 DISCONNECTED"));

        server.Stop();
        Assert.Throws<ConnectRoomServiceException>(() => Run(anna, () => Rooms(anna).JoinRoomAsync()));
    }

    TestStage CreateGame()
    {
        // Some three times as fast as a player's clock: the server gets its time, and we don't wait long.
        var game = GameStage.Start();
        game.FrameRate = 300;
        game.Stage.Register(new HttpClient());
        game.Stage.DefineURL.GAMESERVER_URL = server.Address;
        games.Add(game);
        Run(game, () => game.Stage.LogIn($"{Guid.NewGuid()}"));
        return game;
    }

    static RoomServiceManager Rooms(TestStage game) => game.Stage.Instance<RoomServiceManager>();

    static async Task RequestMatch(TestStage game, MatchKind kind = MatchKind.PL_MATCHI, string number = "")
    {
        await game.Stage.RPCBattle.MatchingAsync(kind, number);
        var setting = game.Stage.BattleSettings.CreateRoomServiceSetting();
        setting.roomId = game.Stage.DATA.MatchingResponse!.room_name.FirstOrDefault("");
        Rooms(game).SetRoomServiceSetting(setting);
    }

    void Run(TestStage game, Func<Task> routine)
    {
        var task = game.Stage.Begin(routine);
        RunUntil(() => task.IsCompleted);
        task.GetAwaiter().GetResult();
    }

    void RunUntil(Func<bool> condition) => games[0].WaitForServer(condition, onFrame: () => games.Skip(1).ToList().ForEach(game => game.RunFrames()));
}
