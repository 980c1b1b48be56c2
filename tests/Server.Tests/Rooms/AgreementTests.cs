using Microsoft.Extensions.Time.Testing;

namespace Morvesk.Server.Tests;

/// <summary>Both players of a room begin their battle, or neither.</summary>
public sealed class AgreementTests
{
    readonly FakeTimeProvider clock = new();
    readonly Rooms rooms;
    readonly Peer anna, bert;

    public AgreementTests()
    {
        rooms = new(clock);
        (anna, bert) = (new(rooms, "anna"), new(rooms, "bert"));
        anna.Connect();
        anna.Create();
        bert.Connect();
        bert.Join(anna);
    }

    [Fact]
    public async Task Players_who_are_ready_in_time_begin_together_and_only_once()
    {
        var first = Ask(anna);
        clock.Advance(TimeSpan.FromSeconds(4.99));
        Assert.False(first.IsCompleted);
        await Ask(bert);
        await first;
        Assert.True(IsAgreed());
        Assert.False(IsAgreed());
    }

    [Fact]
    public async Task A_player_who_comes_too_late_does_not_begin_alone()
    {
        var first = Ask(anna);
        var again = Ask(anna); // her game has heard no answer
        clock.Advance(TimeSpan.FromSeconds(5));
        await first;
        await again;
        Assert.False(IsAgreed());

        var second = Ask(bert);
        Assert.False(second.IsCompleted);
        Assert.False(IsAgreed());
    }

    [Fact]
    public void A_player_whose_opponent_has_gone_need_not_wait()
    {
        rooms.GiveUp("bert");
        Assert.True(Ask(anna).IsCompleted);
        Assert.False(IsAgreed());
    }

    Task Ask(Peer player) => Duels.Agree(rooms, player.Uid, player.Room);

    bool IsAgreed() => rooms.Find(anna.Room)!.Agreement.Take();
}
