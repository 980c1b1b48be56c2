namespace RoomRx;

/// <summary>Where the next rooms are, and as which player to enter them.</summary>
public sealed class RoomServiceSetting
{
    public string serverUrl { get; set; } = "";
    public string userId { get; set; } = "";

    /// <summary>The name that the others see.</summary>
    public string userName { get; set; } = "userNameA";

    /// <summary>The room that <see cref="RoomServiceManager.JoinRoomAsync"/> joins.</summary>
    public string roomId { get; set; } = "";

    /// <summary>What the service requires before it lets the player in: "token".</summary>
    public Dictionary<string, string> authValues { get; } = [];

    /// <summary>The player's initial properties.</summary>
    public Dictionary<string, string> playerValues { get; } = [];
}
