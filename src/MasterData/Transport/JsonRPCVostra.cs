using System.Security.Cryptography;
using System.Text;

namespace Lib;

/// <summary>
/// How calls of the game server travel within an account session: encrypted, and refused if a single bit was changed on
/// the way. The id of the session goes ahead in the clear and tells the server which key to take.
/// </summary>
/// <param name="sessionId">At most 255 ASCII letters.</param>
/// <param name="sharedSecurityKey">What the account service handed out with the session.</param>
public sealed class JsonRPCVostra(string sessionId, string sharedSecurityKey) : JsonRPC
{
    const int NonceSize = 12, TagSize = 16;

    readonly byte[] head = [(byte)sessionId.Length, .. Encoding.ASCII.GetBytes(sessionId)];
    readonly byte[] key = SHA256.HashData(sharedSecurityKey.GetBytes());

    public override string ContentType => "application/octet-stream";

    public override byte[] Encode(string json)
    {
        var text = json.GetBytes();
        var nonce = RandomNumberGenerator.GetBytes(NonceSize);
        var tag = new byte[TagSize];
        var cipher = new byte[text.Length];
        using var aes = new AesGcm(key, TagSize);
        aes.Encrypt(nonce, text, cipher, tag, head);
        return [.. head, .. nonce, .. tag, .. cipher];
    }

    public override string Decode(byte[] data)
    {
        var sealedAt = head.Length + NonceSize + TagSize;
        if (data.Length < sealedAt || !data.AsSpan().StartsWith(head))
            throw new FormatException("The data do not belong to this session.");

        var text = new byte[data.Length - sealedAt];
        using var aes = new AesGcm(key, TagSize);
        try
        {
            aes.Decrypt(data.AsSpan(head.Length, NonceSize), data.AsSpan(sealedAt), data.AsSpan(head.Length + NonceSize, TagSize), text, head);
        }
        catch (AuthenticationTagMismatchException error)
        {
            throw new FormatException("The data were written with another key or changed on the way.", error);
        }
        return text.GetString();
    }

    /// <summary>The session that the data claim to belong to; only decoding them proves it.</summary>
    /// <exception cref="FormatException">The data name none.</exception>
    public static string SessionOf(byte[] data) =>
        data.Length > 0 && data[0] > 0 && data.Length > data[0]
            ? Encoding.ASCII.GetString(data, 1, data[0])
            : throw new FormatException("The data name no session.");
}
