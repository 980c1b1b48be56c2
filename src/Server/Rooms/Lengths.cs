using RoomRx;

namespace Morvesk.Server;

/// <summary>Estimates the size of messages in characters, to limit traffic and memory.</summary>
static class Lengths
{
    /// <summary>The overhead of each message.</summary>
    const int Overhead = 100;

    extension(RoomProperties properties)
    {
        public int Length => properties.Sum(entry => entry.Key.Length + $"{entry.Value}".Length);
    }

    extension(RoomCall call)
    {
        public int Length => call.Name.Length + call.Arguments.Sum(argument => $"{argument}".Length);
    }

    extension(RoomNews news)
    {
        public int Length => Overhead + news switch
        {
            RoomCalled called => called.Call.Length,
            RoomEntered entered => entered.Properties.Length + entered.Players.Sum(player => player.Properties.Length),
            PlayerJoined joined => joined.Player.Properties.Length,
            PlayerChanged player => player.Changed.Length,
            RoomChanged room => room.Changed.Length,
            _ => 0,
        };
    }
}
