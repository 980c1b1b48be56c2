namespace Lib;

/// <summary>
/// The answers of the game server, merged one into the other: what an answer leaves out stays as an earlier one said.
/// </summary>
public sealed class ResponseObject
{
    public string jsonrpc = "2.0";
    public DATAPOOL result = new() { common = new common() };
    public ResponseError? error;
    public int id;
}
