using System.Globalization;
using System.Security.Cryptography;
using System.Text;

namespace Morvesk.Server;

/// <summary>Tokens and keys, all derived from one secret in the data folder, so that the server can compute them again even after a restart.</summary>
sealed class Secrets(string folder)
{
    const int Length = 32;

    static readonly TimeSpan tokenLife = TimeSpan.FromHours(1);

    readonly byte[] secret = Load(Path.Combine(folder, "secret"));

    /// <summary>The key that encrypts the calls of a session.</summary>
    public string KeyOf(string session) => Proof("session", session);

    /// <summary>Proves to the account service that a game has called the game server first.</summary>
    public string NewToken(DateTimeOffset now)
    {
        var end = (now + tokenLife).ToUnixTimeSeconds().ToString(CultureInfo.InvariantCulture);
        return $"{end}.{Proof("token", end)}";
    }

    public bool IsToken(string text, DateTimeOffset now) =>
        text.Split('.') is [var end, var proof]
        && CryptographicOperations.FixedTimeEquals(Encoding.UTF8.GetBytes(proof), Encoding.UTF8.GetBytes(Proof("token", end)))
        && long.Parse(end, CultureInfo.InvariantCulture) >= now.ToUnixTimeSeconds();

    string Proof(string use, string text) => Convert.ToHexStringLower(HMACSHA256.HashData(secret, Encoding.UTF8.GetBytes($"{use} {text}")));

    /// <summary>Replaces a damaged secret, since its keys could be guessed. That only ends the sessions, and games open new ones by themselves.</summary>
    static byte[] Load(string file)
    {
        if (File.Exists(file) && File.ReadAllBytes(file) is { Length: Length } kept)
            return kept;

        var made = RandomNumberGenerator.GetBytes(Length);
        SafeFile.Replace(file, made);
        return made;
    }
}
