namespace Morvesk;

/// <summary>The header of every answer.</summary>
public sealed class common : IDataPool
{
    public string appver = ""; // version of the game
    public string dataver = ""; // version of the master data
    public string uid = "";
    public string sid = ""; // session
    public int scnt; // counts the requests of a session
    public int time; // of the server, epoch seconds
}
