namespace Lib;

/// <summary>A call to the game server.</summary>
public sealed class RequestObject<T> where T : BaseParam, new()
{
    public string jsonrpc = "2.0";
    public string method = "";
    public T param_s = new();
    public int id;
}
