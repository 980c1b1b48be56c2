using System.Net;
using System.Text;
using System.Text.Json.Nodes;
using Lib;

namespace Morvesk.Server.Tests;

public sealed class CallTests : RunningServer
{
    static readonly object onePack = new { shop_item_id = TestContent.DrumPack, cost_type = TestContent.Copper, cost_idx = 0, buy_item_num = 1 };

    [Fact]
    public async Task Calls_for_developers_are_unknown_to_ordinary_servers()
    {
        await Game.Start();
        Assert.Equal("ERR_METHOD", await Game.CallAndGetError("Present/testPresent"));
    }

    [Fact]
    public async Task A_call_that_is_sent_twice_acts_once()
    {
        await Game.Start();
        var cp = Game.Pool.pc!.cp;

        await Game.Call("Shop/buyShopGoods", onePack, key: "first");
        await Game.Call("Shop/buyShopGoods", onePack, key: "first");
        Assert.Equal((cp - 1, 1), (Game.Pool.pc.cp, Game.Pool.buy_result!.buy_count));

        await Game.Call("Shop/buyShopGoods", onePack, key: "second");
        Assert.Equal((cp - 2, 2), (Game.Pool.pc.cp, Game.Pool.buy_result.buy_count));
    }

    [Fact]
    public async Task Nobody_can_fill_the_disk_with_long_call_keys()
    {
        await Game.Start();
        Assert.Equal("ERR_REQUEST", await Game.CallAndGetError("Login/setName", new { name = "Guan Yu" }, key: new('k', 65)));
        Assert.Empty(Query("SELECT call FROM answer WHERE length(call) > 64"));
    }

    [Fact]
    public async Task A_game_with_other_rules_is_told_to_update()
    {
        await Game.Start();
        Assert.Equal("ERR_APP_VERSION", await Game.CallAndGetError("Home/index", new { av = "1.0+other" }));
        Assert.Equal("ERR_DATA_VERSION", await Game.CallAndGetError("Home/index", new { av = "1.0+other", dv = "old" })); // its fingerprint includes other data
        Assert.Null(await Game.CallAndGetError("Home/index", new { av = $"1.0+{QaGameAI.RulesFingerprint.Compute(Content.MasterData)}" }));
    }

    [Fact]
    public async Task Only_the_latest_answers_of_a_player_are_kept()
    {
        await Game.Start();
        for (var i = 10; i < 50; i++)
            await Game.Call("Login/setName", new { name = $"Liu {i}" }, key: $"{i}");
        Assert.Equal(Enumerable.Range(30, 20).Select(key => $"{key}"), Query("SELECT call FROM answer ORDER BY call"));
    }

    [Fact]
    public async Task Answers_are_forgotten_after_a_day_even_if_their_player_never_returns()
    {
        using var other = new ScriptedGame(Server.LocalAddress);
        foreach (var game in (ScriptedGame[])[Game, other])
        {
            await game.Start();
            await game.Call("Login/setName", new { name = "Guan Yu" });
            Clock.Advance(TimeSpan.FromHours(25));
        }
        Assert.Equal([other.Pool.common!.uid], Query("SELECT DISTINCT player FROM answer"));
    }

    [Fact]
    public async Task A_restart_changes_neither_sessions_nor_answers()
    {
        await Game.Start();
        await Game.Call("deck/createDeckCode", new { deck_id = 10001 });
        await Game.Call("deck/deckUpdate", new { deck_name = "New", general_card_id = TestContent.Leader, sleeve = 1 }, key: "deck");
        var id = Game.Pool.update_deck!.deck_id;

        await Server.DisposeAsync();
        await StartServer(Game.Address);
        await Game.Call("deck/deckUpdate", new { deck_name = "New", general_card_id = TestContent.Leader, sleeve = 1 }, key: "deck");

        Assert.Equal(id, Game.Pool.update_deck.deck_id);
        await Game.Call("Top/index");
        Assert.Equal(2, Game.Pool.user_decks!.Length);
    }

    [Fact]
    public async Task Nobody_acts_for_somebody_else()
    {
        await Game.Start();
        using var thief = new ScriptedGame(Server.LocalAddress);
        await thief.Start();

        Assert.Equal("ERR_SESSION", await thief.CallAndGetError("Login/setName", new { name = "Thief", Game.Pool.common!.uid }));
        Assert.Equal("ERR_SESSION", await thief.CallAndGetError("Login/setName", new { name = "Thief", Game.Pool.common.sid }));

        var body = new JsonRPCVostra(Game.Session, "a guess").Encode(Game.CreateRequest("Login/setName", new { name = "Thief" }));
        Assert.Equal(HttpStatusCode.BadRequest, (await thief.Post(body, "application/octet-stream")).StatusCode);

        await Game.Call("Home/index");
        Assert.Equal("Liu", Game.Pool.pc!.name);
    }

    [Theory]
    [InlineData("text/plain", "not Base64!")]
    [InlineData("application/octet-stream", "")]
    [InlineData("application/octet-stream", "\u0005abc")]
    [InlineData("application/octet-stream", "\u0003abc and no more than that")]
    public async Task A_body_that_nobody_can_read_is_a_bad_request(string type, string body) =>
        Assert.Equal(HttpStatusCode.BadRequest, (await Game.Post(Encoding.UTF8.GetBytes(body), type)).StatusCode);

    [Theory]
    [InlineData("..")]
    [InlineData("a:99999")]
    public async Task A_host_that_is_no_address_is_a_bad_request(string host)
    {
        using var http = new HttpClient();
        http.DefaultRequestHeaders.TryAddWithoutValidation("Host", host);
        using var answer = await http.PostAsync(Game.Address, new StringContent(Game.CreateRequest("Connection/get").Base64Encode()));
        Assert.Equal(HttpStatusCode.BadRequest, answer.StatusCode);
    }

    [Theory]
    [InlineData("multipart/form-data", "UUID")]
    [InlineData("multipart/form-data; boundary=x", "--x\r\nContent-Disposition: form-data; name=UUID\r\n\r\n")]
    [InlineData("application/x-www-form-urlencoded; charset=utf-7", "UUID=+-")]
    public async Task A_broken_form_is_a_bad_request(string type, string body)
    {
        using var http = new HttpClient();
        var form = new ByteArrayContent(Encoding.UTF8.GetBytes(body));
        form.Headers.TryAddWithoutValidation("Content-Type", type);
        Assert.Equal(HttpStatusCode.BadRequest, (await http.PostAsync(Game.Address + "account/transfer", form)).StatusCode);
    }

    [Theory]
    [InlineData("""{"method":"Login/setName","param_s":{"name":"Thief"}}""", "ERR_METHOD")]
    [InlineData("""{"method":"login/loginUser","param_s":{"key1":"100000001"}}""", "ERR_METHOD")]
    [InlineData("""{"method":"login/Login","param_s":{"nsid":"x'; DROP TABLE player; --"}}""", "ERR_SESSION")]
    [InlineData("""{"method":"login/Login","param_s":{"nsid":["a"]}}""", "ERR_REQUEST")]
    [InlineData("""{"method":7}""", "ERR_REQUEST")]
    [InlineData("[]", "ERR_REQUEST")]
    [InlineData("{", "ERR_REQUEST")]
    public async Task Nonsense_is_refused_with_an_error_code(string request, string code)
    {
        var answer = await Game.Post(Encoding.UTF8.GetBytes(request.Base64Encode()), "text/plain");
        var text = (await answer.Content.ReadAsStringAsync()).Base64Decode();
        Assert.Equal(code, Json.Read<ResponseObject>(text).error!.code);
    }

    [Theory]
    [InlineData("card/sellUserCard", """{"card_id":200,"card_num":-5}""")]
    [InlineData("card/sellUserCard", """{"card_id":200,"card_num":99999999999}""")]
    [InlineData("card/buyUserCard", """{"card_id":204,"card_num":2000000000}""")]
    [InlineData("card/buyUserCard", """{"card_id":901,"card_num":1}""")] // a treasure that only mixing brings
    [InlineData("Shop/buyShopGoods", """{"shop_item_id":1,"cost_type":1,"cost_idx":-1,"buy_item_num":1}""")]
    [InlineData("Shop/buyShopGoods", """{"shop_item_id":1,"cost_type":1,"cost_idx":0,"buy_item_num":-1}""")]
    [InlineData("deck/deckDelete", """{"deck_id":1}""")]
    [InlineData("profile/setTitle", """{"title":2}""")]
    [InlineData("Follow/addFollow", """{"target_uid":"0100000001"}""")] // the player's own, written in another way
    [InlineData("Purchase/setBirth", """{"year":12026,"month":5}""")]
    [InlineData("Login/setName", """{"name":null}""")]
    [InlineData("Login/setName", """{"name":"a name that is too long"}""")]
    [InlineData("Login/setName", """{"name":" \u3164\u200B "}""")] // nothing that can be seen
    [InlineData("Login/setName", """{"name":"Wei\u202E"}""")] // turns around what follows it
    [InlineData("Battle/steal", "{}")]
    public async Task A_refused_call_changes_nothing(string method, string parameters)
    {
        await Game.Start();
        var before = Game.PlayerState;

        Assert.NotNull(await Game.CallAndGetError(method, JsonNode.Parse(parameters)));

        await Game.Start();
        Assert.Equal(before, Game.PlayerState);
    }

    [Fact]
    public async Task A_damaged_record_is_a_server_error()
    {
        await Game.Start();
        SetForAllPlayers("$.Purse", "\"empty\"");
        using var answer = await Game.Post(Game.SessionTransport.Encode(Game.CreateRequest("Home/index")), Game.SessionTransport.ContentType);
        Assert.Equal(HttpStatusCode.InternalServerError, answer.StatusCode);
    }

    [Theory]
    [InlineData(0)] // it is no database at all
    [InlineData(5000)]
    public async Task No_server_starts_on_a_damaged_database(int offset)
    {
        await Game.Start();
        await Server.DisposeAsync();
        var path = Path.Combine(Folder.FullName, "players.db");
        using (var file = File.OpenWrite(path))
        {
            file.Position = offset;
            file.Write(new byte[5000]);
        }
        Assert.Equal(path, (await Assert.ThrowsAsync<DamagedDatabaseException>(() => StartServer())).File);

        File.Delete(path);
        await StartServer();
    }

    [Fact]
    public async Task A_stopped_server_leaves_an_empty_log_for_programs_that_synchronise_its_folder()
    {
        await Game.Start();
        await Server.DisposeAsync();
        Assert.Equal(0, new FileInfo(Path.Combine(Folder.FullName, "players.db-wal")).Length);
    }

    [Fact]
    public async Task A_server_can_be_stopped_twice()
    {
        await Server.DisposeAsync();
        await Server.DisposeAsync().AsTask().WaitAsync(TimeSpan.FromMinutes(1));
    }

    [Fact]
    public async Task A_huge_body_is_turned_away()
    {
        // A client that begins to send without asking may lose the connection before it hears why.
        using var http = new HttpClient(new SocketsHttpHandler { Expect100ContinueTimeout = Timeout.InfiniteTimeSpan });
        using var request = new HttpRequestMessage(HttpMethod.Post, Game.Address) { Content = new ByteArrayContent(new byte[200_000]) };
        request.Headers.ExpectContinue = true;
        using var answer = await http.SendAsync(request);
        Assert.Equal(HttpStatusCode.RequestEntityTooLarge, answer.StatusCode);
    }
}
