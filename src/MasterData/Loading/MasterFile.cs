using System.Security.Cryptography;
using Lib;

namespace Morvesk;

/// <summary>
/// The master data in the form in which it is downloaded and cached: the tables as JSON, compressed, encrypted and
/// Base64-encoded.
/// </summary>
public static class MasterFile
{
    public static byte[] Pack(DATAPOOL tables, string version) =>
        AES.Encrypt(Gzip.GzipCompress(ToJson(tables)), 256, AES.p, 128, GetP(version)).ToBase64String().GetBytes();

    /// <summary>Any exception means that the file is damaged or belongs to another version.</summary>
    public static DATAPOOL Unpack(byte[] file, string version) =>
        FromJson(Gzip.GzipDecode(AES.SDDecrypt(file.GetString().ToBytesFromBase64(), GetP(version))));

    /// <summary>Writes only the tables of a pool. The card-pack rates are one of them, although their name doesn't say so.</summary>
    public static byte[] ToJson(DATAPOOL tables) => Json.WriteUtf8(typeof(DATAPOOL).GetFields()
        .Where(field => field.Name.StartsWith("sd_") || field.Name == nameof(DATAPOOL.GachaRateList))
        .ToDictionary(field => field.Name, field => field.GetValue(tables)));

    public static DATAPOOL FromJson(byte[] utf8) => Json.Read<DATAPOOL>(utf8).IndexAbilities();

    /// <summary>The IV of the file, which changes with the version of the data.</summary>
    static string GetP(string version) => SHA256.HashData(version.GetBytes()).GetStringBit().Base64Encode()[..16];
}
