using System.Net.Security;
using System.Security.Cryptography;
using System.Security.Cryptography.X509Certificates;

namespace Lib;

/// <summary>
/// Where a server is, and the certificate by which it is known, in one line that its owner gives to his friends:
/// https://192.168.1.20:5443/#3f9c…
/// </summary>
/// <param name="Address">Ends in a slash.</param>
/// <param name="Fingerprint">SHA-256 of the one certificate that is right there. Empty where the usual rules for certificates hold.</param>
public sealed record ServerLine(string Address, string Fingerprint = "")
{
    const int FingerprintLength = 64;

    /// <returns>None for a text that is no safe address, or whose end is lost.</returns>
    public static ServerLine? Read(string text)
    {
        if (WebAddress.Safe(text) is not { } uri)
            return null;
        var fingerprint = uri.Fragment.TrimStart('#').ToLowerInvariant();
        var isWhole = uri.Fragment is "" || uri.Scheme == Uri.UriSchemeHttps && fingerprint.Length == FingerprintLength && fingerprint.All(char.IsAsciiHexDigit);
        return isWhole ? new(uri.GetLeftPart(UriPartial.Path).TrimEnd('/') + "/", fingerprint) : null;
    }

    public static string FingerprintOf(X509Certificate certificate) => certificate.GetCertHashString(HashAlgorithmName.SHA256).ToLowerInvariant();

    /// <summary>Tells this server from all others, wherever it moves. Fits as the name of a folder.</summary>
    public string Name => Fingerprint is "" ? $"{Uri.IdnHost}-{Uri.Port}".Replace(':', '-') : Fingerprint[..16];

    Uri Uri => new(Address);

    /// <summary>Whether a host may be talked to that shows this certificate.</summary>
    /// <param name="errors">What the usual rules have against it.</param>
    public bool Accepts(string host, X509Certificate? certificate, SslPolicyErrors errors) =>
        Fingerprint is not "" && host == Uri.IdnHost
            ? certificate is not null && FingerprintOf(certificate) == Fingerprint
            : errors == SslPolicyErrors.None;

    public override string ToString() => Fingerprint is "" ? Address : $"{Address}#{Fingerprint}";
}
