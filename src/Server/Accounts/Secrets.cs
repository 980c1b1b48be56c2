using System.Globalization;
using System.Security.Cryptography;
using System.Text;

namespace Morvesk.Server;

/// <summary>
/// Proofs and keys that the server can work out again at any time, also after a restart, because all of them come from
/// one secret in its data folder.
/// </summary>
sealed class Secrets(string folder)
{
    const int Length = 32;

    static readonly TimeSpan tokenLife = TimeSpan.FromHours(1);

    readonly byte[] secret = Load(Path.Combine(folder, "secret"));

    /// <summary>The key with which the calls of a session are encrypted.</summary>
    public string KeyOf(string session) => Proof("session", session);

    /// <summary>Shows the account service that a game asked the game server first.</summary>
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

    /// <summary>Everybody could guess the keys of a damaged one. A new one only ends the sessions, and games open others by themselves.</summary>
    static byte[] Load(string file)
    {
        if (File.Exists(file) && File.ReadAllBytes(file) is { Length: Length } kept)
            return kept;

        var made = RandomNumberGenerator.GetBytes(Length);
        SafeFile.Replace(file, made);
        return made;
    }
}
