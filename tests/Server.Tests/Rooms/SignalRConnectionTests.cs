using Microsoft.AspNetCore.SignalR;
using RoomRx;

namespace Morvesk.Server.Tests;

public sealed class SignalRConnectionTests : IClientProxy
{
    static readonly RoomCalled Operation = new(1, "anna", new(RoomCall.ReceiveLog, [new string('o', 300), 1, 6]));
    static readonly RoomCalled Shout = new(1, "anna", new("ReceiveEmotion", [1, new string('!', 10_000), 0, 0, ""]));

    readonly TaskCompletionSource reading = new();

    [Fact]
    public void A_player_who_does_not_read_is_dropped_before_filling_the_memory()
    {
        var isDropped = false;
        using var connection = new SignalRConnection(this, () => isDropped = true);
        for (var i = 0; i < 300; i++)
            connection.Send(Operation); // a whole battle, for somebody who comes back
        Assert.False(isDropped);

        var shouts = 0;
        for (; !isDropped; shouts++)
            connection.Send(Shout);
        Assert.InRange(shouts, 50, 100);
        reading.SetResult();
    }

    Task IClientProxy.SendCoreAsync(string method, object?[] arguments, CancellationToken end) => reading.Task;
}
