namespace Lib;

/// <summary>What every request says of its sender. The parameters of a method follow in a record derived from this one.</summary>
public class BaseParam
{
    public string uid = ""; // player; as the last answer named it
    public string sid = ""; // session; as the last answer named it
    public int device; // always 2
    public int scnt; // as the last answer counted
    public string av = ""; // version of the game
    public string dv = ""; // version of the master data; empty before the game has any
    public int tstep; // step of the tutorial
}
