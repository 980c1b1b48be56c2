using System.Security.Cryptography;
using System.Text.Json;
using Lib;

namespace QaGameLib.BattleCore;

/// <summary>An operation as it travels between two players: JSON, enciphered, with its kind beside it.</summary>
public static class RelayedOperation
{
    public static byte[] Encipher(OpBase operation) =>
        AES.Encrypt256(Json.WriteUtf8(operation, indented: true), AES.RelayKey);

    /// <returns>None for a kind that isn't sent, and for bytes that are no operation. They come from another player: anything may be in them.</returns>
    public static OpBase? Decipher(byte[] bytes, OP_TYPE kind)
    {
        if (OpBase.Of(kind) is not { } operation)
            return null;
        try
        {
            Json.ReadInto(operation, AES.Decrypt256(bytes, AES.RelayKey));
        }
        catch (Exception error) when (error is JsonException or CryptographicException)
        {
            return null;
        }
        return operation.t == kind ? operation : null;
    }
}
