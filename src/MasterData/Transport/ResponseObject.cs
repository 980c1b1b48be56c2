namespace Lib;

/// <summary>
/// All answers of the game server merged into one: what an answer leaves out keeps its earlier value.
/// </summary>
public sealed class ResponseObject
{
    public string jsonrpc = "2.0";
    public DATAPOOL result = new() { common = new common() };
    public ResponseError? error;
    public int id;
}
