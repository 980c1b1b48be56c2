using System.Security.Cryptography;
using System.Text.Json;
using Lib;

namespace QaGameLib.BattleCore;

/// <summary>The format in which two players exchange operations: encrypted JSON, with the kind sent separately.</summary>
public static class RelayedOperation
{
    public static byte[] Encrypt(OpBase operation) =>
        AES.Encrypt256(Json.WriteUtf8(operation, indented: true), AES.RelayKey);

    /// <returns>null for kinds that are never sent, and for invalid data. The bytes come from another player, so they may contain anything.</returns>
    public static OpBase? Decrypt(byte[] bytes, OP_TYPE kind)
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
