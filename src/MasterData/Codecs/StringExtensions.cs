using System.IO.Compression;
using System.Text;

namespace Lib;

/// <summary>Converts, compresses and hashes text.</summary>
public static class StringExtensions
{
    public static byte[] GetBytes(this string text) => Encoding.UTF8.GetBytes(text);
    public static string GetString(this byte[] bytes) => Encoding.UTF8.GetString(bytes);

    public static string ToBase64String(this byte[] bytes) => Convert.ToBase64String(bytes);
    public static byte[] ToBytesFromBase64(this string base64) => Convert.FromBase64String(base64);
    public static string Base64Encode(this string text) => text.GetBytes().ToBase64String();
    public static string Base64Decode(this string base64) => base64.ToBytesFromBase64().GetString();

    /// <summary>Compresses a text and returns it as Base64.</summary>
    public static string GzipCompress(this string text) => Gzip.GzipCompress(text.GetBytes()).ToBase64String();
    public static string GzipDecompress(this string base64) => Gzip.GzipDecode(base64.ToBytesFromBase64()).GetString();

    /// <summary>Base64 in lines of 76 characters, of the deflated text without a header.</summary>
    public static string Deflate(this string text)
    {
        using var packed = new MemoryStream();
        using (var deflate = new DeflateStream(packed, CompressionLevel.Optimal))
            deflate.Write(text.GetBytes());
        return Convert.ToBase64String(packed.ToArray(), Base64FormattingOptions.InsertLineBreaks);
    }

    /// <summary>The digest as 32 hexadecimal digits.</summary>
    public static string MD5(this string text) => System.Security.Cryptography.MD5.HashData(text.GetBytes()).GetStringBit();

    public static string GetStringBit(this byte[] bytes) => Convert.ToHexStringLower(bytes);
}
