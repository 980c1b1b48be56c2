using System.Globalization;
using System.Security.Cryptography;
using System.Text;

namespace Morvesk.Server;

/// <summary>Tokens and keys, all derived from one secret in the data folder, so that the server can compute them again even after a restart.</summary>
sealed class Secrets(string folder)
{
    const int Length = 32;

    static readonly TimeSpan tokenLifetime = TimeSpan.FromHours(1);

    readonly byte[] secret = Load(Path.Combine(folder, "secret"));

    /// <summary>The key that encrypts the calls of a session.</summary>
    public string GetSessionKey(string session) => ComputeHmac("session", session);

    /// <summary>Proves to the account service that a game has called the game server first.</summary>
    public string CreateToken(DateTimeOffset now)
    {
        var end = (now + tokenLifetime).ToUnixTimeSeconds().ToString(CultureInfo.InvariantCulture);
        return $"{end}.{ComputeHmac("token", end)}";
    }

    public bool IsValidToken(string text, DateTimeOffset now) =>
        text.Split('.') is [var end, var hmac]
        && CryptographicOperations.FixedTimeEquals(Encoding.UTF8.GetBytes(hmac), Encoding.UTF8.GetBytes(ComputeHmac("token", end)))
        && long.Parse(end, CultureInfo.InvariantCulture) >= now.ToUnixTimeSeconds();

    string ComputeHmac(string use, string text) => Convert.ToHexStringLower(HMACSHA256.HashData(secret, Encoding.UTF8.GetBytes($"{use} {text}")));

    /// <summary>Replaces a damaged secret, since its keys could be guessed. That only ends the sessions, and games open new ones by themselves.</summary>
    static byte[] Load(string file)
    {
        if (File.Exists(file) && File.ReadAllBytes(file) is { Length: Length } existing)
            return existing;

        var created = RandomNumberGenerator.GetBytes(Length);
        SafeFile.Replace(file, created);
        return created;
    }
}
