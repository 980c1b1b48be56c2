using R3;
using RoomRx;

namespace Morvesk.Tests;

/// <summary>Two players meet over the network, from asking for a match to losing their lines.</summary>
public sealed class RelayTests : IDisposable
{
    readonly PlayedServer server = new();
    readonly List<TestStage> games = [];

    public void Dispose()
    {
        games.ForEach(game => game.Dispose());
        server.Dispose();
    }

    [Fact]
    public void Two_players_find_each_other_and_a_third_one_finds_no_place()
    {
        var (anna, bert, carl) = (NewGame(), NewGame(), NewGame());
        Run(anna, () => Seek(anna));
        Assert.Empty(anna.Stage.DATA.MatchingResponse!.room_name);
        Run(anna, () => Rooms(anna).CreateRoomAsync(new() { ["stage"] = 11020 }));
        Run(bert, () => Seek(bert));
        Run(carl, () => Seek(carl));
        Run(bert, () => Rooms(bert).JoinRoomAsync());
        Assert.Equal(RoomRefusal.Full, Assert.Throws<RoomJoinException>(() => Run(carl, () => Rooms(carl).JoinRoomAsync())).code);

        var said = new List<RoomEmotion>();
        Rooms(bert).ReceiveEmotionAsObservable().Subscribe(said.Add);
        Rooms(anna).SendEmotion(1000011, "Emo_1", 0, 0, "刘备");
        Rooms(bert).SetPlayerProperty("ready", 1);
        Until(() => said.Count > 0 && Rooms(anna).GetPPlayerInfos().Any(player => player.IsReady));
        Assert.Equal([new(1000011, "Emo_1", 0, 0, "刘备", isFromOther: true)], said);
        Assert.Equal(11020, Rooms(bert).room.Stage);
    }

    [Fact]
    public void Friends_meet_by_the_number_of_a_room_or_by_a_link()
    {
        var (anna, bert, carl) = (NewGame(), NewGame(), NewGame());
        Run(anna, () => Seek(anna, MatchKind.ROOM_MATCHI));
        Run(anna, () => Rooms(anna).CreateRoomAsync([]));
        var number = anna.Stage.DATA.MatchingResponse!.matching_pass!;
        Run(anna, async () => await anna.Stage.RPCBattle.CreateURL());
        Assert.Equal($"./play --server \"{server.Address}\" invitation={number}", anna.Stage.DATA.schema!.url);

        Run(bert, () => Seek(bert, MatchKind.URL_MATCHI, number));
        Run(bert, () => Rooms(bert).JoinRoomAsync());
        Run(carl, () => Seek(carl, MatchKind.ROOM_MATCHI, number));
        Assert.Equal(RoomRefusal.Full, Assert.Throws<RoomJoinException>(() => Run(carl, () => Rooms(carl).JoinRoomAsync())).code);

        // Without its room an old link leads into a new one.
        Run(carl, () => Seek(carl, MatchKind.URL_MATCHI, "1"));
        Assert.Empty(carl.Stage.DATA.MatchingResponse!.room_name);
        Assert.Matches("^[0-9]{5}$", carl.Stage.DATA.MatchingResponse!.matching_pass);
    }

    [Fact]
    public void A_player_hears_when_either_connection_or_the_server_is_lost()
    {
        var (anna, bert) = (NewGame(), NewGame());
        Run(anna, () => Seek(anna));
        Run(anna, () => Rooms(anna).CreateRoomAsync([]));
        Run(bert, () => Seek(bert));
        Run(bert, () => Rooms(bert).JoinRoomAsync());
        var seen = new List<string>();
        Rooms(anna).PlayerStatusChangedAsObservable().Subscribe(change => seen.Add($"{change.player.Number} {change.status}"));

        games.Remove(bert);
        bert.Dispose();
        Until(() => seen.Contains("2 DISCONNECT"));

        server.Stop();
        Until(() => seen.Contains("1 DISCONNECT"));
        server.Start(); // has forgotten every room
        Until(() => seen.Contains("1 DISCONNECTED"));

        server.Stop();
        Assert.Throws<ConnectRoomServiceException>(() => Run(anna, () => Rooms(anna).JoinRoomAsync()));
    }

    TestStage NewGame()
    {
        // Some three times as fast as a player's clock: the server gets its time, and we don't wait long.
        var game = GameStage.Start();
        game.Rate = 300;
        game.Stage.Put(new HttpClient());
        game.Stage.DefineURL.GAMESERVER_URL = server.Address;
        games.Add(game);
        Run(game, () => game.Stage.LogIn($"{Guid.NewGuid()}"));
        return game;
    }

    static RoomServiceManager Rooms(TestStage game) => game.Stage.Instance<RoomServiceManager>();

    static async Task Seek(TestStage game, MatchKind kind = MatchKind.PL_MATCHI, string number = "")
    {
        await game.Stage.RPCBattle.MatchingAsync(kind, number);
        var setting = game.Stage.BattleSettings.CreateRoomServiceSetting();
        setting.roomId = game.Stage.DATA.MatchingResponse!.room_name.FirstOrDefault("");
        Rooms(game).SetRoomServiceSetting(setting);
    }

    void Run(TestStage game, Func<Task> routine)
    {
        var end = game.Stage.Begin(routine);
        Until(() => end.IsCompleted);
        end.GetAwaiter().GetResult();
    }

    void Until(Func<bool> condition) => games[0].UntilServed(condition, meanwhile: () => games.Skip(1).ToList().ForEach(game => game.Frames()));
}
