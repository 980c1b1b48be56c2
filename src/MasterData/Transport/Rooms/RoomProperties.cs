using System.Globalization;

namespace RoomRx;

/// <summary>The properties of a room or of a player in it.</summary>
public sealed class RoomProperties : Dictionary<string, RoomValue>
{
    /// <summary>The keys that identify a player in the player's own properties. The relay sets them, overwriting what the client sent.</summary>
    public const string PlayerUid = "ownerid", Emblem = "emblem", Title = "title", Rank = "rank";

    public RoomProperties()
    {
    }

    public RoomProperties(IEnumerable<KeyValuePair<string, RoomValue>> entries) : base(entries)
    {
    }

    /// <summary>The value as a number, even if it was sent as text; 0 if there is none.</summary>
    public int GetNumber(string key) =>
        TryGetValue(key, out var value) && int.TryParse($"{value}", NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out var number) ? number : 0;
}
