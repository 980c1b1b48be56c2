using System.Net.Security;
using System.Security.Cryptography;
using System.Security.Cryptography.X509Certificates;

namespace Lib;

/// <summary>
/// A server's address and the fingerprint of its certificate, in one line of text that its owner gives to friends: 192.168.1.20:5443/#3f9c…
/// </summary>
/// <param name="Address">Ends in a slash.</param>
/// <param name="Fingerprint">SHA-256 of the only certificate accepted there. Empty for normal certificate validation.</param>
public sealed record ServerLine(string Address, string Fingerprint = "")
{
    const int FingerprintLength = 64;
    const string SecureScheme = "https://";

    /// <returns>Null if the text is not a safe address, or has an incomplete fingerprint.</returns>
    public static ServerLine? Parse(string text)
    {
        if (WebAddress.ParseSafe(text.Contains('#') && !text.Contains("://") ? SecureScheme + text : text) is not { } uri)
            return null;
        var fingerprint = uri.Fragment.TrimStart('#').ToLowerInvariant();
        var isValid = uri.Fragment is "" || uri.Scheme == Uri.UriSchemeHttps && fingerprint.Length == FingerprintLength && fingerprint.All(char.IsAsciiHexDigit);
        return isValid ? new(uri.GetLeftPart(UriPartial.Path).TrimEnd('/') + "/", fingerprint) : null;
    }

    public static string GetFingerprint(X509Certificate certificate) => certificate.GetCertHashString(HashAlgorithmName.SHA256).ToLowerInvariant();

    /// <summary>Identifies this server, even after it has moved. Valid as a folder name.</summary>
    public string Name => Fingerprint is "" ? $"{Uri.IdnHost}-{Uri.Port}".Replace(':', '-') : Fingerprint[..16];

    Uri Uri => new(Address);

    /// <summary>Whether to connect to a host with this certificate.</summary>
    /// <param name="errors">The errors found by normal validation.</param>
    public bool Accepts(string host, X509Certificate? certificate, SslPolicyErrors errors) =>
        Fingerprint is not "" && host == Uri.IdnHost
            ? certificate is not null && GetFingerprint(certificate) == Fingerprint
            : errors == SslPolicyErrors.None;

    /// <summary>
    /// A fingerprint goes without https://. Chats would make a link of it, and browsers warn of attackers where a server has made its certificate itself.
    /// </summary>
    public override string ToString() => Fingerprint is "" ? Address : $"{Address[SecureScheme.Length..]}#{Fingerprint}";
}
