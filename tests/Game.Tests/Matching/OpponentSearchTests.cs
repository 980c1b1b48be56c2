using RoomRx;

namespace Morvesk.Tests;

/// <summary>Players look for an opponent in the rooms of a server, on a clock that the test steps.</summary>
public sealed class OpponentSearchTests : IDisposable
{
    const double Timeout = 30;

    readonly PlayerMeeting meeting = new();

    public void Dispose() => meeting.Dispose();

    [Fact]
    public void A_player_refused_in_one_room_tries_the_next()
    {
        var carl = StartSearch("carl");
        meeting.RunSeconds(1);
        var anna = StartSearch("anna", "gone", "gone too", carl.Guest.Manager.room!.Name);
        AssertMatched(anna, carl);
    }

    [Fact]
    public void A_player_who_finds_no_room_opens_one_and_waits_to_the_last_second()
    {
        var anna = StartSearch("anna", "gone", "gone too");
        meeting.RunSeconds(Timeout - 0.5);
        AssertMatched(anna, StartSearch("bert", anna.Guest.Manager.room!.Name));
    }

    [Fact]
    public void A_player_who_waits_in_vain_hears_it_when_time_is_up()
    {
        var anna = StartSearch("anna");
        meeting.RunSeconds(Timeout - 0.5);
        Assert.False(anna.Search.IsCompleted);
        meeting.RunSeconds(1);
        Assert.IsType<RoomTimeoutException>(anna.Search.Exception!.InnerException);
    }

    /// <param name="rooms">What the server offers.</param>
    (Guest Guest, Task<Room> Search) StartSearch(string uid, params string[] rooms)
    {
        var guest = meeting.AddGuest(uid, GameStage.Start());
        var stage = guest.Stage;
        stage.DATA.pc = new() { name = uid };
        stage.DATA.MatchingResponse = new()
        {
            addr = "rooms", room_name = rooms,
            custom_auth_pass = meeting.Rooms.Tickets.Issue(new(new(uid, uid, Emblem: 1, Title: 1, Rank: 1, LastSeen: 0), BattleKind.FREE_MATCHI, "")),
        };
        var found = new TaskCompletionSource<Room>();
        var search = new OpponentSearch(new Node("Search", stage.Root), _ => { });
        _ = stage.Run(async () =>
        {
            try
            {
                found.SetResult(await search.SearchUntil(stage.Clock.Now + Timeout));
            }
            catch (Failure failure)
            {
                found.SetException(failure);
            }
        });
        return (guest, found.Task);
    }

    void AssertMatched((Guest Guest, Task<Room> Search) first, (Guest Guest, Task<Room> Search) other)
    {
        meeting.RunUntil(() => first.Search.IsCompleted && other.Search.IsCompleted);
        Assert.Equal([first.Guest.Uid, other.Guest.Uid], first.Search.Result.Players.Select(player => player.UID).Order());
        Assert.Equal(2, other.Search.Result.Players.Count);
    }
}
