using Lib;
using Morvesk.Desktop;
using Morvesk.Server;
using RoomRx;

namespace Morvesk.Tests;

/// <summary>A server that somebody has opened to others, and the games that know it by its line.</summary>
public sealed class FriendsServerTests : IDisposable
{
    readonly DirectoryInfo folder = Directory.CreateTempSubdirectory("morvesk-friends-");

    public void Dispose() => folder.Delete(recursive: true);

    [Fact]
    public async Task The_game_trusts_a_friends_server_only_by_its_certificate()
    {
        await using var friend = await Open("friend");
        await using var stranger = await Open("stranger");

        var server = await Connect(friend.LineForFriends);
        Assert.Equal(friend.LineForFriends, server.Line);
        var error = await Assert.ThrowsAsync<NoServerException>(() =>
            Connect(stranger.LineForFriends with { Fingerprint = friend.LineForFriends.Fingerprint }));
        Assert.Equal("OTHER_SERVER", error.NoticeId);
    }

    [Fact]
    public async Task A_server_keeps_its_certificate_and_has_its_folder_to_itself()
    {
        ServerLine line;
        await using (var server = await Open("friend"))
        {
            line = server.LineForFriends;
            await Assert.ThrowsAsync<FolderInUseException>(() => Open("friend"));
            Assert.Equal(server.LocalAddress, ServerFolder.FindSavedAddress(GetFolder("friend"))!.Address);
        }
        await using var next = await Open("friend");
        Assert.Equal(line.Fingerprint, next.LineForFriends.Fingerprint);
    }

    [Fact]
    public async Task Friends_can_reach_the_server_at_the_address_of_its_router()
    {
        await using var server = await Open("friend", "203.0.113.9");
        var (line, port) = (server.LineForFriends, new Uri(server.LineForFriends.Address).Port);
        Assert.Equal($"https://203.0.113.9:{port}/", line.Address);
        await Connect(line with { Address = $"https://127.0.0.1:{port}/" }); // where the router leads them
        await Connect(server.LocalNetworkLine!);
    }

    [Fact]
    public async Task A_host_plays_on_their_own_server()
    {
        var game = Path.Combine(folder.FullName, "game");
        await using var server = await Open(Path.Combine("game", "server"));
        using var test = GameStage.Start();
        await using var launch = new Launch();
        var options = Options.Parse("--data", game, "--tutorial", "403");
        launch.Prepare(options);
        launch.Open(test.Stage, options);
        Assert.Equal(new FoundServer(new(server.LocalAddress)), await test.Stage.Get<FindServer>()());
    }

    [Fact]
    public void A_game_with_the_same_rules_is_let_in()
    {
        using var game = new LaunchedGame { IsServerRemote = true, HasRealHome = true };
        game.Launch();
        game.PlayTo("SceneHomeMyPage");
        Assert.Contains("Home/index", game.Calls);
    }

    /// <summary>Looks for the server like a game that was started with its line, and opens a connection to its rooms.</summary>
    async Task<FoundServer> Connect(ServerLine line)
    {
        using var test = GameStage.Start();
        await using var launch = new Launch();
        var options = Options.Parse("--data", GetFolder("guest"), "--server", $"{line}");
        launch.Prepare(options);
        launch.Open(test.Stage, options);
        using var relay = new RelayClient(test.Stage);
        var found = test.Stage.Get<FindServer>()();
        await Task.WhenAny(found);
        if (found.IsCompletedSuccessfully)
            await relay.Open(line.Address + "rooms");
        else
            await Assert.ThrowsAsync<ConnectRoomServiceException>(() => relay.Open(line.Address + "rooms"));
        return await found;
    }

    Task<GameServer> Open(string name, string host = "127.0.0.1") =>
        GameServer.StartAsync(new(GetFolder(name), new GameContent()) { Urls = $"https://{host}:0;http://127.0.0.1:0" });

    string GetFolder(string name) => Path.Combine(folder.FullName, name);
}
