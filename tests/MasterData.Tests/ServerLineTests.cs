using System.Net.Security;
using System.Security.Cryptography;
using System.Security.Cryptography.X509Certificates;
using Lib;

namespace Morvesk.MasterData.Tests;

public sealed class ServerLineTests
{
    const string Fingerprint = "3f9c00112233445566778899aabbccddeeff00112233445566778899aabbccdd";

    [Theory]
    [InlineData($"192.168.1.20:5443/#{Fingerprint}", $"192.168.1.20:5443/#{Fingerprint}", "3f9c001122334455")]
    [InlineData($"https://192.168.1.20:5443/#{Fingerprint}", $"192.168.1.20:5443/#{Fingerprint}", "3f9c001122334455")] // older games wrote it so
    [InlineData("https://game.example.org", "https://game.example.org/", "game.example.org-443")]
    [InlineData("http://[::1]:5000/", "http://[::1]:5000/", "--1-5000")]
    [InlineData("http://192.168.1.20:5000/", null, null)]
    [InlineData("https://192.168.1.20:5443/#3f9c0011", null, null)] // half of it was copied
    [InlineData($"http://127.0.0.1:5000/#{Fingerprint}", null, null)]
    [InlineData("a friend", null, null)]
    public void A_line_is_read_whole_or_not_at_all(string text, string? line, string? name)
    {
        Assert.Equal(line, ServerLine.Parse(text)?.ToString());
        Assert.Equal(name, ServerLine.Parse(text)?.Name);
    }

    [Fact]
    public void At_its_host_only_the_certificate_named_in_the_line_is_accepted()
    {
        using var key = ECDsa.Create(ECCurve.NamedCurves.nistP256);
        X509Certificate2 CreateCertificate() =>
            new CertificateRequest("CN=somebody", key, HashAlgorithmName.SHA256).CreateSelfSigned(DateTime.Now, DateTime.Now.AddDays(1));
        using var own = CreateCertificate();
        using var other = CreateCertificate();
        var line = ServerLine.Parse($"https://friend:5443/#{ServerLine.GetFingerprint(own)}")!;

        Assert.True(line.Accepts("friend", own, SslPolicyErrors.RemoteCertificateChainErrors));
        Assert.False(line.Accepts("friend", other, SslPolicyErrors.None));
        Assert.False(line.Accepts("friend", null, SslPolicyErrors.RemoteCertificateNotAvailable));
        Assert.False(line.Accepts("elsewhere", own, SslPolicyErrors.RemoteCertificateChainErrors));
        Assert.True(line.Accepts("elsewhere", other, SslPolicyErrors.None));
    }
}
