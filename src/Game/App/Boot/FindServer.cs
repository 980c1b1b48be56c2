namespace Morvesk;

/// <summary>Tells the address of the game server, and waits for one that is still starting.</summary>
/// <exception cref="Failure">There is none, and the player is told why. Asked again, it looks again.</exception>
public delegate Task<string> FindServer();
