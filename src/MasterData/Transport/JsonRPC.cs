namespace Lib;

/// <summary>Encodes calls to the game server while there is no session: as Base64 text.</summary>
public class JsonRPC
{
    /// <summary>
    /// The header with the key of a call. Retries of a call carry the same key, so that the server acts only once, however often
    /// it receives the call.
    /// </summary>
    public const string CallKeyHeader = "Idempotency-Key";

    public virtual string ContentType => "text/plain";

    public virtual byte[] Encode(string json) => json.Base64Encode().GetBytes();

    /// <exception cref="FormatException">The data was not encoded by the other side.</exception>
    public virtual string Decode(byte[] data) => data.GetString().Base64Decode();
}
