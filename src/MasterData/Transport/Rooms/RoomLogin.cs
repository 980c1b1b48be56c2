namespace RoomRx;

/// <summary>The data with which a player logs in to a room service.</summary>
/// <param name="Token">
/// Issued by the game server with a match. It identifies the player and the allowed rooms, also when reconnecting.
/// </param>
/// <param name="Version">Only games of the same version play each other.</param>
/// <param name="Name">The name that the player sees. The other player sees the account's name.</param>
/// <param name="Properties">The player's properties, until others are set.</param>
public sealed record RoomLogin(string Token, string Version, string Name, RoomProperties Properties);
