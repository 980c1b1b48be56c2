using System.Text.Json;
using RoomRx;

public class RoomNewsTests
{
    [Fact]
    public void News_arrives_as_it_was_sent()
    {
        RoomPlayer anna = new(1, "Anna", new() { ["ownerid"] = "a", ["ready"] = 1, ["deck"] = "1" }, IsAway: true);
        RoomNews[] sent =
        [
            new RoomEntered("r1", 2, 1, new() { ["stage"] = 7 }, [anna]),
            new RoomCalled(1, "a", new(RoomCall.ReceiveLog, [new byte[] { 0, 255 }, 1, 6], IsBuffered: true)),
            new PlayerReconnected(1),
        ];

        var options = new JsonSerializerOptions(JsonSerializerDefaults.Web);
        var text = JsonSerializer.Serialize(sent, sent.GetType(), options);
        var received = JsonSerializer.Deserialize<RoomNews[]>(text, options)!;

        var entered = Assert.IsType<RoomEntered>(received[0]);
        var call = Assert.IsType<RoomCalled>(received[1]).Call;
        Assert.Equal(anna.Properties, entered.Players[0].Properties);
        Assert.True(entered.Players[0].IsAway);
        Assert.Equal([0, 255], call.Arguments[0].Bytes);
        Assert.Equal([1, 6], call.Arguments[1..].Select(argument => argument.Number));
        Assert.True(call.IsBuffered && call.ToAll);
        Assert.Equal(sent[2], received[2]);
    }
}
