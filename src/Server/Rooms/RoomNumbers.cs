using System.Globalization;
using System.Security.Cryptography;

namespace Morvesk.Server;

/// <summary>The numbers by which friends find a room. Each belongs to one room, or for a short while to the player who is about to open it.</summary>
sealed class RoomNumbers(TimeProvider clock)
{
    const int First = 10_000, End = 100_000, Most = (End - First) / 10 * 9; // random draws take too long when few are left

    static readonly TimeSpan Unopened = TimeSpan.FromMinutes(1);

    readonly Dictionary<string, Held> held = [];
    readonly Queue<Held> unopened = [];
    readonly Dictionary<string, string> last = []; // by uid

    /// <summary>Reserves a number for a player. Their previous one is released if it has no room.</summary>
    /// <returns>null when nearly all are taken.</returns>
    public string? Take(string uid)
    {
        if (last.TryGetValue(uid, out var before) && held.GetValueOrDefault(before) is { Room: null } own && own.Uid == uid)
            held.Remove(before);
        while (unopened.TryPeek(out var oldest) && oldest.Until <= clock.GetUtcNow())
            if (held.GetValueOrDefault(unopened.Dequeue().Number) == oldest && oldest.Room is null)
                held.Remove(oldest.Number);
        if (held.Count >= Most)
            return null;

        string number;
        do
            number = RandomNumberGenerator.GetInt32(First, End).ToString(CultureInfo.InvariantCulture);
        while (held.ContainsKey(number));
        unopened.Enqueue(held[number] = new(number, uid, clock.GetUtcNow() + Unopened));
        return last[uid] = number;
    }

    public Room? Find(string number) => held.GetValueOrDefault(number)?.Room;

    /// <returns>Whether a player may open a room under this number.</returns>
    public bool IsFor(Ticket founder) => held.GetValueOrDefault(founder.Code) is { Room: null } own && own.Uid == founder.Uid;

    public void Open(Room room) => held[room.Founder.Code].Room = room;

    public void Close(Room room)
    {
        if (Find(room.Founder.Code) == room)
            held.Remove(room.Founder.Code);
    }

    sealed class Held(string number, string uid, DateTimeOffset until)
    {
        public string Number => number;
        public string Uid => uid;
        public DateTimeOffset Until => until;
        public Room? Room { get; set; }
    }
}
