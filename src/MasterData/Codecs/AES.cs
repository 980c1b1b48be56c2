using System.Security.Cryptography;
using System.Text;
using Org.BouncyCastle.Crypto.Engines;
using Org.BouncyCastle.Crypto.Modes;
using Org.BouncyCastle.Crypto.Parameters;

namespace Lib;

/// <summary>
/// Rijndael in CBC mode with keys and IVs given as text. The last block is padded with zeros, which stay in the decrypted bytes;
/// only the methods for text remove them.
/// </summary>
public static class AES
{
    static readonly Lazy<CipherKeys> keys = new(CipherKeys.Load);

    // All operations of a battle use the same key, and preparing it costs more than encrypting a short text.
    [ThreadStatic]
    static Dictionary<(bool Encrypt, string Password, int BlockBits), CbcBlockCipher>? ciphers;

    public static string AesIV128 => keys.Value.AesIV128;
    public static string AesIV256 => keys.Value.AesIV256;

    /// <summary>The key of the master-data file.</summary>
    public static string p => keys.Value.p;

    /// <summary>The key of the operations that two players of a battle send each other.</summary>
    public static string RelayKey => keys.Value.relay;

    /// <param name="data">Any number of bytes.</param>
    /// <param name="keySize">Key size in bits; a password of 16, 24 or 32 characters overrides it.</param>
    /// <param name="password">The key.</param>
    /// <param name="aesSize">Block size in bits: 128 or 256.</param>
    /// <param name="AesIV">As long as a block.</param>
    public static byte[] Encrypt(byte[] data, int keySize, string password, int aesSize, string AesIV)
    {
        var iv = Encoding.UTF8.GetBytes(AesIV);
        if (aesSize != 128)
            return TransformWideBlocks(true, data, password, aesSize, iv);

        using var aes = CreateAes(keySize, password);
        return aes.EncryptCbc(data, iv, PaddingMode.Zeros);
    }

    /// <inheritdoc cref="Encrypt"/>
    public static byte[] Decrypt(byte[] data, int keySize, string password, int aesSize, string AesIV)
    {
        var iv = Encoding.UTF8.GetBytes(AesIV);
        if (aesSize != 128)
            return TransformWideBlocks(false, data, password, aesSize, iv);

        using var aes = CreateAes(keySize, password);
        return aes.DecryptCbc(data, iv, PaddingMode.None);
    }

    public static byte[] Encrypt128(byte[] data, string password) => Encrypt(data, 128, password, 128, AesIV128);
    public static byte[] Decrypt128(byte[] data, string password) => Decrypt(data, 128, password, 128, AesIV128);
    public static byte[] Encrypt256(byte[] data, string password) => Encrypt(data, 256, password, 256, AesIV256);
    public static byte[] Decrypt256(byte[] data, string password) => Decrypt(data, 256, password, 256, AesIV256);

    public static string Encrypt128(string text, string password) => Encrypt128(text.GetBytes(), password).ToBase64String();
    public static string Decrypt128(string base64, string password) => Text(Decrypt128(base64.ToBytesFromBase64(), password));
    public static string Encrypt256(string text, string password) => Encrypt256(text.GetBytes(), password).ToBase64String();
    public static string Decrypt256(string base64, string password) => Text(Decrypt256(base64.ToBytesFromBase64(), password));

    /// <summary>Decrypts the master-data file.</summary>
    public static byte[] SDDecrypt(byte[] data, string iv) => Decrypt(data, 256, p, 128, iv);

    static string Text(byte[] bytes) => bytes.GetString().TrimEnd('\0');

    static Aes CreateAes(int keySize, string password)
    {
        var aes = Aes.Create();
        aes.KeySize = keySize;
        aes.Key = Encoding.UTF8.GetBytes(password);
        return aes;
    }

    /// <summary>For 256-bit blocks, which .NET doesn't support.</summary>
    static byte[] TransformWideBlocks(bool encrypt, byte[] data, string password, int blockBits, byte[] iv)
    {
        var cipher = GetCipher(encrypt, password, blockBits);
        cipher.Init(encrypt, new ParametersWithIV(null, iv));

        var block = cipher.GetBlockSize();
        var length = (data.Length + block - 1) / block * block;
        if (!encrypt && length != data.Length)
            throw new CryptographicException($"The data is {data.Length} bytes long, which is not a multiple of {block}.");

        var padded = new byte[length];
        data.CopyTo(padded, 0);
        var result = new byte[length];
        for (var at = 0; at < length; at += block)
            cipher.ProcessBlock(padded, at, result, at);
        return result;
    }

    static CbcBlockCipher GetCipher(bool encrypt, string password, int blockBits)
    {
        ciphers ??= [];
        if (ciphers.TryGetValue((encrypt, password, blockBits), out var cached))
            return cached;
        var cipher = new CbcBlockCipher(new RijndaelEngine(blockBits));
        cipher.Init(encrypt, new KeyParameter(Encoding.UTF8.GetBytes(password)));
        return ciphers[(encrypt, password, blockBits)] = cipher;
    }
}
