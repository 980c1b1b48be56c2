namespace RoomRx;

/// <summary>Where the next rooms are, and as whom the player enters them.</summary>
public sealed class RoomServiceSetting
{
    public string serverUrl { get; set; } = "";
    public string userId { get; set; } = "";

    /// <summary>What the others read.</summary>
    public string userName { get; set; } = "userNameA";

    /// <summary>The room that <see cref="RoomServiceManager.JoinRoomAsync"/> joins.</summary>
    public string roomId { get; set; } = "";

    /// <summary>What the service wants to see before it lets the player in: "token".</summary>
    public Dictionary<string, string> authValues { get; } = [];

    /// <summary>His properties at first.</summary>
    public Dictionary<string, string> playerValues { get; } = [];
}
