using System.Globalization;
using System.Security.Cryptography;

namespace Morvesk.Server;

/// <summary>The numbers by which friends find a room. Each belongs to one room, or for a short while to the player who is about to open it.</summary>
sealed class RoomNumbers(TimeProvider clock)
{
    const int First = 10_000, End = 100_000, MaxHeld = (End - First) / 10 * 9; // random draws take too long when few are left

    static readonly TimeSpan ReservationTime = TimeSpan.FromMinutes(1);

    readonly Dictionary<string, Reservation> byNumber = [];
    readonly Queue<Reservation> reservations = [];
    readonly Dictionary<string, string> last = []; // by uid

    /// <summary>Reserves a number for a player. Their previous one is released if it has no room.</summary>
    /// <returns>null when nearly all are taken.</returns>
    public string? Reserve(string uid)
    {
        if (last.TryGetValue(uid, out var previous) && byNumber.GetValueOrDefault(previous) is { Room: null } reservation && reservation.Uid == uid)
            byNumber.Remove(previous);
        while (reservations.TryPeek(out var oldest) && oldest.Expiry <= clock.GetUtcNow())
            if (byNumber.GetValueOrDefault(reservations.Dequeue().Number) == oldest && oldest.Room is null)
                byNumber.Remove(oldest.Number);
        if (byNumber.Count >= MaxHeld)
            return null;

        string number;
        do
            number = RandomNumberGenerator.GetInt32(First, End).ToString(CultureInfo.InvariantCulture);
        while (byNumber.ContainsKey(number));
        reservations.Enqueue(byNumber[number] = new(number, uid, clock.GetUtcNow() + ReservationTime));
        return last[uid] = number;
    }

    public Room? Find(string number) => byNumber.GetValueOrDefault(number)?.Room;

    /// <returns>Whether a player may open a room under this number.</returns>
    public bool CanOpen(Ticket founder) => byNumber.GetValueOrDefault(founder.Code) is { Room: null } reservation && reservation.Uid == founder.Uid;

    public void Open(Room room) => byNumber[room.Founder.Code].Room = room;

    public void Close(Room room)
    {
        if (Find(room.Founder.Code) == room)
            byNumber.Remove(room.Founder.Code);
    }

    sealed class Reservation(string number, string uid, DateTimeOffset expiry)
    {
        public string Number => number;
        public string Uid => uid;
        public DateTimeOffset Expiry => expiry;
        public Room? Room { get; set; }
    }
}
