namespace Morvesk.Server.Tests;

public sealed class LoginTests : RunningServer
{
    [Fact]
    public async Task A_new_player_gets_from_the_first_call_to_the_start_page()
    {
        await Game.Call("Connection/get");
        Assert.Equal(Server.LocalAddress, Game.Pool.gameserverurl);
        Assert.All([Game.Pool.assetbundleurl, Game.Pool.staticdataurl, Game.Pool.webviewurl], url => Assert.EndsWith("/", url));

        await Game.Start();

        Assert.Equal("Liu", Game.Pool.pc!.name);
        Assert.Equal(403, Game.Pool.pc.tutorial_id);
        Assert.Contains(1010000, Game.Pool.pc.tips_read!);
        Assert.Equal("First deck", Assert.Single(Game.Pool.user_decks!).deck_name);
        Assert.Equal(1, Assert.Single(Game.Pool.practice_list!).enemy_deck_id);
        Assert.Equal(15, Game.CountCopies(TestContent.Soldier));
    }

    [Fact]
    public async Task A_device_finds_its_player_again()
    {
        await Game.Start();
        var uid = Game.Pool.common!.uid;
        await Game.Call("Login/setName", new { name = "Guan Yu" });

        await Game.Start();

        Assert.False(Game.Pool.create);
        Assert.Equal((uid, "Guan Yu"), (Game.Pool.common!.uid, Game.Pool.pc!.name));
    }

    [Fact]
    public async Task Everybody_gets_a_leader_who_is_new_in_the_game()
    {
        await Game.Start();
        SetForAllPlayers("$.Cards.Owned", "[]");
        await Game.Start();
        Assert.Equal(1, Game.CountCopies(TestContent.OtherLeader));
    }

    [Fact]
    public async Task Registering_twice_makes_one_player()
    {
        await Game.Start();
        var uid = Game.Pool.common!.uid;

        await Game.Call("login/Register", new { name = "Zhang" });

        Assert.Equal((uid, "Liu"), (Game.Pool.common.uid, Game.Pool.pc!.name));
    }

    [Theory]
    [InlineData("", "[E0101]")]
    [InlineData("0815", "[E0101]")]
    public async Task A_session_needs_a_device(string uuid, string code)
    {
        await Game.Call("login/getNativeToken");
        Game.Uuid = uuid;
        Assert.Contains(code, await Game.OpenSessionAndGetError(Game.Pool.native_token));
    }

    [Fact]
    public async Task A_session_needs_a_token_of_the_game_server_from_the_last_hour()
    {
        await Game.Call("login/getNativeToken");
        var token = Game.Pool.native_token;
        Assert.Contains("[E0102]", await Game.OpenSessionAndGetError(""));
        Assert.Contains("[E0102]", await Game.OpenSessionAndGetError("9" + token));

        Clock.Advance(TimeSpan.FromMinutes(59));
        Assert.Equal("", await Game.OpenSessionAndGetError(token));
        Clock.Advance(TimeSpan.FromMinutes(2));
        Assert.Contains("[E0102]", await Game.OpenSessionAndGetError(token));
    }

    [Fact]
    public async Task During_maintenance_the_server_only_says_why()
    {
        await Game.Start();
        await File.WriteAllTextAsync(Path.Combine(Folder.FullName, "maintenance.txt"), "Closed\nBack at noon.\nPromise.");

        await Game.Call("Connection/get");
        Assert.Equal("ERR_MAINTENANCE_MODE", await Game.CallAndGetError("login/isUnderMaintenance"));
        Assert.Equal("ERR_MAINTENANCE_MODE", await Game.CallAndGetError("Login/setName", new { name = "Guan Yu" }));
        Assert.Equal(("Closed", "Back at noon.\nPromise."), (Game.Error.title, Game.Error.desc));

        File.Delete(Path.Combine(Folder.FullName, "maintenance.txt"));
        await Game.Call("Home/index");
        Assert.Equal("Liu", Game.Pool.pc!.name);
    }

    [Theory]
    [InlineData("", "Under repair", "The server is closed for now. Please come back later.")]
    [InlineData("Fire <3\n", "Fire <3", "The server is closed for now. Please come back later.")]
    [InlineData("Closed\nBack at noon.", "Closed", "Back at noon.")]
    public async Task During_maintenance_nobody_changes_devices_and_everybody_reads_a_reason(string notice, string title, string text)
    {
        await Game.Start();
        await File.WriteAllTextAsync(Path.Combine(Folder.FullName, "maintenance.txt"), notice);
        Assert.Equal("ERR_MAINTENANCE_MODE", await Game.CallAndGetError("Home/index"));
        Assert.Equal((title, text), (Game.Error.title, Game.Error.desc));
        foreach (var path in (string[])["account/code", "account/transfer"])
        {
            var page = await Game.PostForm(path, ("UUID", Game.Uuid));
            Assert.Contains($"<h1>{title.Replace("<", "&lt;")}</h1>", page);
            Assert.Contains(text, page);
            Assert.DoesNotContain("code", page);
        }
    }

    [Fact]
    public async Task A_session_ends_when_nobody_has_played_for_a_month()
    {
        await Game.Start();
        for (var visits = 0; visits < 3; visits++)
        {
            Clock.Advance(TimeSpan.FromDays(29));
            await Game.Call("Home/index");
        }
        Clock.Advance(TimeSpan.FromDays(31));
        Assert.Equal("ERR_SESSION", await Game.CallAndGetError("Home/index"));
        await Game.Start();
    }

    [Theory]
    [InlineData(0)]
    [InlineData(31)]
    public async Task A_damaged_secret_is_made_anew(int length)
    {
        await Game.Start();
        var player = Game.Pool.common!.uid;
        await Server.DisposeAsync();
        var secret = Path.Combine(Folder.FullName, "secret");
        await File.WriteAllBytesAsync(secret, new byte[length]);

        await StartServer(Game.Address);
        Assert.Equal(32, new FileInfo(secret).Length);
        await Game.Start();
        Assert.Equal(player, Game.Pool.common.uid);
    }

    [Fact]
    public async Task Other_users_of_the_machine_cannot_read_the_players()
    {
        if (OperatingSystem.IsWindows())
            return;
        await Game.Start();
        var files = Folder.GetFiles();
        Assert.Contains(files, file => file.Name == "players.db-wal");
        Assert.All(files, file => Assert.Equal(UnixFileMode.UserRead | UnixFileMode.UserWrite, file.UnixFileMode));
    }

    [Fact]
    public async Task A_game_with_old_master_data_is_told_so()
    {
        await Game.Start();
        Game.DataVersion = "0";
        Assert.Equal("ERR_DATA_VERSION", await Game.CallAndGetError("Home/index"));
    }

    [Fact]
    public async Task A_code_moves_the_player_to_another_device_once()
    {
        await Game.Start();
        var uid = Game.Pool.common!.uid;
        var old = await RequestCode();
        var code = await RequestCode();
        var unseen = await RequestCode(); // the player has opened the page once more, and closed it before it came

        using var other = new ScriptedGame(Server.LocalAddress);
        foreach (var wrong in (string[])["ABCDEFGHJKLM", old])
            Assert.Matches($"not valid(.|\n)*value=\"{wrong}\"", await EnterCode(wrong)); // so that the player can correct it
        Assert.Contains("Welcome back", await EnterCode($" {code.ToLowerInvariant()} "));
        foreach (var used in (string[])[code, unseen])
            Assert.Contains("not valid", await EnterCode(used));

        await other.Start();
        Assert.Equal(uid, other.Pool.common!.uid);
        Assert.Equal("ERR_SESSION", await Game.CallAndGetError("Home/index"));

        Task<string> EnterCode(string code) => other.PostForm("account/transfer?device=2", ("UUID", other.Uuid), ("code", code));

        async Task<string> RequestCode()
        {
            Clock.Advance(TimeSpan.FromMinutes(1));
            return (await Game.PostForm("account/code?device=2", ("UUID", Game.Uuid))).Split("<h2>")[3].Split("</h2>")[0];
        }
    }

    [Fact]
    public async Task Only_two_codes_are_kept_however_fast_a_player_asks_for_them()
    {
        await Game.Start();
        for (var asked = 0; asked < 5; asked++)
            await Game.PostForm("account/code?device=2", ("UUID", Game.Uuid));
        Assert.Equal(2, Query("SELECT id FROM transfer_code").Count);
    }
}
