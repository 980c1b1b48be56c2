using System.Globalization;

namespace RoomRx;

/// <summary>The properties of a room or of a player in it.</summary>
public sealed class RoomTable : Dictionary<string, RoomValue>
{
    /// <summary>Who a player is, in his own table. The relay sets it, whatever he writes there.</summary>
    public const string OwnerId = "ownerid", Emblem = "emblem", Title = "title", Rank = "rank";

    public RoomTable()
    {
    }

    public RoomTable(IEnumerable<KeyValuePair<string, RoomValue>> entries) : base(entries)
    {
    }

    /// <summary>A number, however it is written; 0 if there is none.</summary>
    public int Number(string key) =>
        TryGetValue(key, out var value) && int.TryParse($"{value}", NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out var number) ? number : 0;
}
