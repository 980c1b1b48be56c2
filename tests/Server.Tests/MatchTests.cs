using Morvesk.Benchmarks;

namespace Morvesk.Server.Tests;

public sealed class MatchTests : RunningServer
{
    [Fact]
    public async Task A_player_alone_on_the_server_need_not_wait_for_anybody()
    {
        await Game.Start();
        Assert.Empty(await RequestMatch(Game));

        using var other = new ScriptedGame(Server.LocalAddress);
        await other.Start();
        Assert.Equal($"{Server.LocalAddress}rooms", await RequestMatch(Game));

        Clock.Advance(TimeSpan.FromMinutes(59));
        Assert.NotEmpty(await RequestMatch(Game));
        Clock.Advance(TimeSpan.FromMinutes(1));
        Assert.Empty(await RequestMatch(Game));
        Assert.NotEmpty(await RequestMatch(other));
    }

    [Fact]
    public async Task A_player_who_searches_again_sees_what_the_last_battle_has_brought()
    {
        await Game.Start();
        SetForAllPlayers("$.RankPoints", "20");
        await RequestMatch(Game, MatchKind.RANK_MATCHI);
        Assert.Equal((20, 1), (Game.Pool.pc!.rank_point, Game.Pool.pc.ranking));
    }

    [Fact]
    public async Task A_rooms_number_works_only_while_the_room_is_open()
    {
        await Game.Start();
        await RequestMatch(Game, MatchKind.ROOM_MATCHI);
        var number = Game.Pool.MatchingResponse!.matching_pass;
        Assert.Matches("^[0-9]{5}$", number);
        Assert.Equal("ERR_ROOM", await Game.CallAndGetError("PVPMatchingFunction/matchingInformationRequest", new { battle_type = (int)MatchKind.ROOM_MATCHI, matcing_pass = number }));

        // An old invitation opens a room of one's own.
        await Game.Call("PVPMatchingFunction/matchingInformationRequest", new { battle_type = (int)MatchKind.URL_MATCHI, matcing_pass = number });
        Assert.Empty(Game.Pool.MatchingResponse.room_name);
        Assert.NotEqual(number, Game.Pool.MatchingResponse.matching_pass);
    }

    [Theory]
    [InlineData("battle/singleBattleStart", "ERR_DECK")]
    [InlineData("battle/storyBattleStart", "ERR_STORY")]
    [InlineData("TsumeSyogi/battleStart", "ERR_BATTLE")]
    [InlineData("PVPMatchingFunction/matchingInformationRequest", null)] // an earlier try of the call that brought the room, which arrives late
    public async Task A_room_outlives_a_refused_battle_and_a_repeated_request(string method, string? refusal)
    {
        const string key = "room";
        var ownRoom = new { battle_type = (int)MatchKind.ROOM_MATCHI };
        await Game.Start();
        await Game.Call("PVPMatchingFunction/matchingInformationRequest", ownRoom, key);
        var number = Game.Pool.MatchingResponse!.matching_pass;
        using var connection = await RawConnection.Open(Game, RoomService.Version);
        await connection.SendCall("Create", new { });
        using var friend = new ScriptedGame(Server.LocalAddress);
        await friend.Start();
        for (var tries = 0; await GetRoomError() is not null; tries++)
        {
            Assert.InRange(tries, 0, 500);
            await Task.Delay(10);
        }

        Assert.Equal(refusal, await Game.CallAndGetError(method, ownRoom, key));
        Assert.Null(await GetRoomError());

        Task<string?> GetRoomError() => friend.CallAndGetError("PVPMatchingFunction/matchingInformationRequest", new { battle_type = (int)MatchKind.ROOM_MATCHI, matcing_pass = number });
    }

    /// <returns>Where the rooms are.</returns>
    static async Task<string> RequestMatch(ScriptedGame game, MatchKind kind = MatchKind.PL_MATCHI)
    {
        await game.Call("PVPMatchingFunction/matchingInformationRequest", new { battle_type = (int)kind, matcing_pass = "" });
        return game.Pool.MatchingResponse!.addr;
    }
}
