using Microsoft.Extensions.Time.Testing;

namespace Morvesk.Server.Tests;

/// <summary>Both players of a room begin their battle, or neither.</summary>
public sealed class ReadyCheckTests
{
    readonly FakeTimeProvider clock = new();
    readonly Rooms rooms;
    readonly Peer anna, bert;

    public ReadyCheckTests()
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
        var first = SetReadyAndWait(anna);
        clock.Advance(TimeSpan.FromSeconds(4.99));
        Assert.False(first.IsCompleted);
        await SetReadyAndWait(bert);
        await first;
        Assert.True(TryConsumeAgreement());
        Assert.False(TryConsumeAgreement());
    }

    [Fact]
    public async Task A_player_who_comes_too_late_does_not_begin_alone()
    {
        var first = SetReadyAndWait(anna);
        var again = SetReadyAndWait(anna); // her game has heard no answer
        clock.Advance(TimeSpan.FromSeconds(5));
        await first;
        await again;
        Assert.False(TryConsumeAgreement());

        var second = SetReadyAndWait(bert);
        Assert.False(second.IsCompleted);
        Assert.False(TryConsumeAgreement());
    }

    [Fact]
    public void A_player_whose_opponent_has_gone_need_not_wait()
    {
        rooms.Leave("bert");
        Assert.True(SetReadyAndWait(anna).IsCompleted);
        Assert.False(TryConsumeAgreement());
    }

    Task SetReadyAndWait(Peer player) => Duels.SetReadyAndWait(rooms, player.Uid, player.Room);

    bool TryConsumeAgreement() => rooms.Find(anna.Room)!.ReadyCheck.TryConsumeAgreement();
}
