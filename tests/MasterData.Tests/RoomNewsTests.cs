using System.Text.Json;
using RoomRx;

public class RoomNewsTests
{
    [Fact]
    public void News_arrives_as_it_was_sent()
    {
        RoomPlayer anna = new(1, "Anna", new() { ["ownerid"] = "a", ["ready"] = 1, ["deck"] = "1" }, IsAway: true);
        RoomNews[] told =
        [
            new RoomEntered("r1", 2, 1, new() { ["stage"] = 7 }, [anna]),
            new RoomCalled(1, "a", new(RoomCall.ReceiveLog, [new byte[] { 0, 255 }, 1, 6], IsBuffered: true)),
            new PlayerReturned(1),
        ];

        var wire = new JsonSerializerOptions(JsonSerializerDefaults.Web);
        var text = JsonSerializer.Serialize(told, told.GetType(), wire);
        var heard = JsonSerializer.Deserialize<RoomNews[]>(text, wire)!;

        var entered = Assert.IsType<RoomEntered>(heard[0]);
        var call = Assert.IsType<RoomCalled>(heard[1]).Call;
        Assert.Equal(anna.Properties, entered.Players[0].Properties);
        Assert.True(entered.Players[0].IsAway);
        Assert.Equal([0, 255], call.Arguments[0].Bytes);
        Assert.Equal([1, 6], call.Arguments[1..].Select(argument => argument.Number));
        Assert.True(call.IsBuffered && call.ToAll);
        Assert.Equal(told[2], heard[2]);
    }
}
