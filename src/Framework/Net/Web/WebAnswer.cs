using System.Net;

namespace Lib;

/// <summary>What a web server has answered.</summary>
/// <param name="Headers">Their names are case-insensitive.</param>
public sealed record WebAnswer(HttpStatusCode StatusCode, IReadOnlyDictionary<string, string> Headers, byte[] Bytes)
{
    public string Text => Bytes.GetString();
}
