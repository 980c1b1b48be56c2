namespace Morvesk;

/// <summary>Asks the account service for a session.</summary>
public sealed class NativeSessionRequest
{
    public string UUID = ""; // identifies the player's device, and serves as its password
    public int deviceType; // always 2
    public string nativeToken = ""; // from the game server
}

public sealed class NativeSessionResponse
{
    public string nativeSessionId = ""; // empty = there is no session
    public string sharedSecurityKey = ""; // for the calls of the session
    public string resultcode = "";
}
