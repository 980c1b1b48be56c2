using System.Security.Cryptography;
using System.Text;

namespace QaGameAI;

/// <summary>
/// Two copies of the game play by the same rules if the same battles end alike in both, and if the code of their rules is the same.
/// A fingerprint is a short text that sums this up.
/// </summary>
public static class RulesFingerprint
{
    const int Battles = 50;

    /// <summary>The fingerprint of this copy's rules with these master data. Takes a few tenths of a second when the game has just started.</summary>
    public static string Compute(DATAPOOL data)
    {
        var matchFactory = new MatchFactory(data, seed: 1);
        return Hash(Enumerable.Range(0, Battles).Select(number => GetFinalHash(matchFactory, number)).Concat(GetSourceLines()));
    }

    /// <summary>Sums up many texts in a short one.</summary>
    public static string Hash(IEnumerable<string> texts) =>
        Convert.ToHexString(SHA256.HashData(Encoding.ASCII.GetBytes(string.Concat(texts))))[..16];

    /// <summary>The battles may miss a rarely used rule, so the source code of the rules and the computer player counts too, without comments.</summary>
    static IEnumerable<string> GetSourceLines() =>
        from assembly in new[] { typeof(QaGameManager).Assembly, typeof(RulesFingerprint).Assembly }
        from name in assembly.GetManifestResourceNames().Order(StringComparer.Ordinal)
        from line in new StreamReader(assembly.GetManifestResourceStream(name)!).ReadToEnd().Split('\n')
        select line.Split("//")[0].Trim();

    static string GetFinalHash(MatchFactory matchFactory, int number)
    {
        try
        {
            var play = new SelfPlay(matchFactory, matchFactory.CreateMatch(number).StartData);
            play.Run();
            return play.Battle.GameHash();
        }
        catch (Exception)
        {
            // Data for newer rules may hold values that these don't know. Having no result for such a battle tells the copies apart too.
            return "";
        }
    }
}
