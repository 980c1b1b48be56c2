namespace Lib;

/// <summary>The outcome of a call.</summary>
public sealed class ResponseError
{
    public string? code; // null = it succeeded
    public string desc = "";
    public string server_error_code = ""; // key into the list of errors
    public string title = "";
    public string error_param = "";

    public override string ToString() => $"[ResponseError: code={code}, message={desc}]";
}
