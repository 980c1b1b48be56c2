using System.Security.Cryptography;
using Lib;

namespace Morvesk.MasterData.Tests;

public class CodecTests
{
    const string Key16 = "0123456789abcdef";

    [Fact]
    public void A_file_of_the_content_server_can_be_decrypted()
    {
        var file = "Q6VX0W3uaXzg1mBms+bqNxnFlz1o+I6nHhpuYp+fiXc=".ToBytesFromBase64();

        Assert.Equal("0123456789abcdef0123456789abcdef", AES.SDDecrypt(file, "Qw7RtZp2Lm9XvB4k").GetString());
    }

    [Theory]
    [InlineData(128, 0, 0)]
    [InlineData(128, 32, 32)]
    [InlineData(128, 33, 48)]
    [InlineData(256, 32, 32)]
    [InlineData(256, 33, 64)]
    public void Zeros_pad_the_last_block_and_are_kept(int blockBits, int length, int encryptedLength)
    {
        var data = Enumerable.Repeat((byte)7, length).ToArray();
        var iv = blockBits == 128 ? AES.AesIV128 : AES.AesIV256;

        var encrypted = AES.Encrypt(data, 128, Key16, blockBits, iv);

        Assert.Equal(encryptedLength, encrypted.Length);
        Assert.Equal([.. data, .. new byte[encryptedLength - length]], AES.Decrypt(encrypted, 128, Key16, blockBits, iv));
    }

    [Theory]
    [InlineData("")]
    [InlineData("玄徳")]
    [InlineData("exactly 32 letters, not one more")]
    public void Texts_come_back_as_they_were(string text)
    {
        Assert.Equal(text, AES.Decrypt128(AES.Encrypt128(text, Key16), Key16));
        Assert.Equal(text, AES.Decrypt256(AES.Encrypt256(text, Key16), Key16));
        Assert.Equal(text, text.GzipCompress().GzipDecompress());
        Assert.Equal(text, text.Base64Encode().Base64Decode());
    }

    [Fact]
    public void What_cannot_be_decrypted_is_an_error()
    {
        Assert.ThrowsAny<CryptographicException>(() => AES.Decrypt128(new byte[17], Key16));
        Assert.ThrowsAny<CryptographicException>(() => AES.Decrypt256(new byte[33], Key16));
        Assert.ThrowsAny<Exception>(() => AES.Encrypt128([1], "short"));
        Assert.ThrowsAny<Exception>(() => AES.Encrypt([1], 256, Key16, 256, AES.AesIV128));
        Assert.ThrowsAny<Exception>(() => Gzip.GzipDecode("no gzip"u8.ToArray()));
    }

    [Fact]
    public void Deflated_texts_come_in_lines_of_76_letters()
    {
        var noise = string.Concat(Enumerable.Range(0, 100).Select(number => $"{number}".MD5()));

        Assert.All(noise.Deflate().Split("\r\n")[..^1], line => Assert.Equal(76, line.Length));
    }

    [Fact]
    public void Md5_digests_are_lower_case_hex() =>
        Assert.Equal("d41d8cd98f00b204e9800998ecf8427e", "".MD5());

    [Fact]
    public void Maps_are_written_as_keys_and_values_and_unpaired_keys_are_dropped()
    {
        Assert.Equal("""{"keys":["a","b"],"values":[1,2]}""", Json.Write(new Dictionary<string, int> { ["a"] = 1, ["b"] = 2 }.Serializable()));

        var map = Json.Read<Serialization<string, int>>("""{"keys":["a","b","c"],"values":[1,2]}""").ToDictionary();

        Assert.Equal(new Dictionary<string, int> { ["a"] = 1, ["b"] = 2 }, map);
    }
}
