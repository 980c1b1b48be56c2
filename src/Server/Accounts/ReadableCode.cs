using System.Security.Cryptography;
using System.Text;

namespace Morvesk.Server;

/// <summary>Codes that people copy by hand: twelve letters and digits that are hard to confuse.</summary>
static class ReadableCode
{
    const int Length = 12;
    const string Alphabet = "23456789ABCDEFGHJKLMNPQRSTUVWXYZ";

    public static string Random() => RandomNumberGenerator.GetString(Alphabet, Length);

    /// <summary>The same text always gives the same code.</summary>
    public static string Of(string text) =>
        new([.. SHA256.HashData(Encoding.UTF8.GetBytes(text)).Take(Length).Select(part => Alphabet[part % Alphabet.Length])]);

    public static string TrimAndUppercase(string input) => input.Trim().ToUpperInvariant();
}
