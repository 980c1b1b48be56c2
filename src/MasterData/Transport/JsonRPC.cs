namespace Lib;

/// <summary>How calls of the game server travel while there is no session: as Base64 text.</summary>
public class JsonRPC
{
    /// <summary>
    /// The header with the key of a call. All tries of one call carry the same key, so that the server acts once however
    /// often it hears the call.
    /// </summary>
    public const string CallKeyHeader = "Idempotency-Key";

    public virtual string ContentType => "text/plain";

    public virtual byte[] Encode(string json) => json.Base64Encode().GetBytes();

    /// <exception cref="FormatException">The other side cannot have written this.</exception>
    public virtual string Decode(byte[] data) => data.GetString().Base64Decode();
}
