using System.Security.Cryptography;
using Lib;

namespace Morvesk;

/// <summary>
/// The master data as it travels from the content server and lies in the cache: the tables as JSON, packed, encrypted
/// and written as Base64.
/// </summary>
public static class MasterFile
{
    public static byte[] Pack(DATAPOOL tables, string version) =>
        AES.Encrypt(Gzip.GzipCompress(ToJson(tables)), 256, AES.p, 128, GetP(version)).ToBase64String().GetBytes();

    /// <summary>Any failure means that the file is damaged or belongs to another version.</summary>
    public static DATAPOOL Unpack(byte[] file, string version) =>
        FromJson(Gzip.GzipDecode(AES.SDDecrypt(file.GetString().ToBytesFromBase64(), GetP(version))));

    /// <summary>Writes the tables of a pool and nothing else. The rates of the card packs are one of them, in spite of their name.</summary>
    public static byte[] ToJson(DATAPOOL tables) => Json.WriteUtf8(typeof(DATAPOOL).GetFields()
        .Where(field => field.Name.StartsWith("sd_") || field.Name == nameof(DATAPOOL.GachaRateList))
        .ToDictionary(field => field.Name, field => field.GetValue(tables)));

    public static DATAPOOL FromJson(byte[] utf8) => Json.Read<DATAPOOL>(utf8).IndexAbilities();

    /// <summary>The IV of the file, which changes with the version of the data.</summary>
    static string GetP(string version) => SHA256.HashData(version.GetBytes()).GetStringBit().Base64Encode()[..16];
}
