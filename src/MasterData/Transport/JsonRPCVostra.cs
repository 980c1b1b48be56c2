using System.Security.Cryptography;
using System.Text;

namespace Lib;

/// <summary>
/// Encodes calls to the game server within an account session: encrypted, and refused if a single bit has changed on the way.
/// The session id is sent first and unencrypted; it tells the server which key to use.
/// </summary>
/// <param name="sessionId">At most 255 ASCII characters.</param>
/// <param name="sharedSecurityKey">The key that the account service issued with the session.</param>
public sealed class JsonRPCVostra(string sessionId, string sharedSecurityKey) : JsonRPC
{
    const int NonceSize = 12, TagSize = 16;

    readonly byte[] header = [(byte)sessionId.Length, .. Encoding.ASCII.GetBytes(sessionId)];
    readonly byte[] key = SHA256.HashData(sharedSecurityKey.GetBytes());

    public override string ContentType => "application/octet-stream";

    public override byte[] Encode(string json)
    {
        var text = json.GetBytes();
        var nonce = RandomNumberGenerator.GetBytes(NonceSize);
        var tag = new byte[TagSize];
        var cipher = new byte[text.Length];
        using var aes = new AesGcm(key, TagSize);
        aes.Encrypt(nonce, text, cipher, tag, header);
        return [.. header, .. nonce, .. tag, .. cipher];
    }

    public override string Decode(byte[] data)
    {
        var cipherStart = header.Length + NonceSize + TagSize;
        if (data.Length < cipherStart || !data.AsSpan().StartsWith(header))
            throw new FormatException("The data does not belong to this session.");

        var text = new byte[data.Length - cipherStart];
        using var aes = new AesGcm(key, TagSize);
        try
        {
            aes.Decrypt(data.AsSpan(header.Length, NonceSize), data.AsSpan(cipherStart), data.AsSpan(header.Length + NonceSize, TagSize), text, header);
        }
        catch (AuthenticationTagMismatchException error)
        {
            throw new FormatException("The data was written with another key or changed on the way.", error);
        }
        return text.GetString();
    }

    /// <summary>The session id that the data contains; only successful decoding proves it.</summary>
    /// <exception cref="FormatException">The data contains no session id.</exception>
    public static string ParseSessionId(byte[] data) =>
        data.Length > 0 && data[0] > 0 && data.Length > data[0]
            ? Encoding.ASCII.GetString(data, 1, data[0])
            : throw new FormatException("The data does not name a session.");
}
