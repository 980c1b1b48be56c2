using RoomRx;

namespace Morvesk.Server;

/// <summary>Estimates the size of messages in characters, to limit traffic and memory.</summary>
static class MessageLengths
{
    /// <summary>The overhead of each message.</summary>
    const int Overhead = 100;

    extension(RoomProperties properties)
    {
        public int TextLength => properties.Sum(entry => entry.Key.Length + $"{entry.Value}".Length);
    }

    extension(RoomCall call)
    {
        public int TextLength => call.Name.Length + call.Arguments.Sum(argument => $"{argument}".Length);
    }

    extension(RoomNews news)
    {
        public int EstimatedLength => Overhead + news switch
        {
            RoomCalled called => called.Call.TextLength,
            RoomEntered entered => entered.Properties.TextLength + entered.Players.Sum(player => player.Properties.TextLength),
            PlayerJoined joined => joined.Player.Properties.TextLength,
            PlayerChanged player => player.Changed.TextLength,
            RoomChanged room => room.Changed.TextLength,
            _ => 0,
        };
    }
}
