namespace RoomRx;

/// <summary>How a player introduces himself to a room service.</summary>
/// <param name="Token">
/// What the game server gave him when he asked for a match. It says who he is and which rooms he may use, also when he comes back.
/// </param>
/// <param name="Version">Only games of the same version play each other.</param>
/// <param name="Name">What the player reads of himself. The other one reads the name of his account.</param>
/// <param name="Properties">His table, until he sets another one.</param>
public sealed record RoomLogin(string Token, string Version, string Name, RoomTable Properties);
