using System.Security.Cryptography;
using System.Security.Cryptography.X509Certificates;

namespace Morvesk.Server;

/// <summary>
/// The certificate that a server creates at its first start. Games recognise it by its fingerprint, so it needs no authority, but it must never
/// change.
/// </summary>
static class SelfSignedCertificate
{
    const int Years = 50;

    /// <exception cref="InvalidDataException">It is damaged. A new one would lock out all friends, so its owner decides.</exception>
    public static X509Certificate2 GetOrCreate(string folder)
    {
        var file = Path.Combine(folder, "certificate.pfx");
        if (!File.Exists(file))
            SafeFile.Replace(file, Make());
        var stored = File.ReadAllBytes(file); // a file that belongs to another user is not damaged
        try
        {
            return X509CertificateLoader.LoadPkcs12(stored, password: null);
        }
        catch (CryptographicException error)
        {
            throw new InvalidDataException(
                $"{file} is damaged. Replace it with a backup. Without one, remove it: your friends then need the new line, and begin anew.", error);
        }
    }

    static byte[] Make()
    {
        using var key = ECDsa.Create(ECCurve.NamedCurves.nistP256);
        var now = DateTimeOffset.UtcNow;
        using var certificate = new CertificateRequest("CN=Morvesk", key, HashAlgorithmName.SHA256).CreateSelfSigned(now.AddDays(-1), now.AddYears(Years));
        return certificate.Export(X509ContentType.Pkcs12);
    }
}
