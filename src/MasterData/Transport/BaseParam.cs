namespace Lib;

/// <summary>The sender's data in every request. Each method adds its parameters in a derived class.</summary>
public class BaseParam
{
    public string uid = ""; // player id from the last answer
    public string sid = ""; // session id from the last answer
    public int device; // always 2
    public int scnt; // request counter from the last answer
    public string av = ""; // version of the game
    public string dv = ""; // version of the master data; empty before the game has any
    public int tstep; // step of the tutorial
}
