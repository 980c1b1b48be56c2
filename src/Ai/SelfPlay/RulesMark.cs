using System.Security.Cryptography;
using System.Text;

namespace QaGameAI;

/// <summary>
/// Two copies of the game play by the same rules if the same battles end alike in both, and if their rules are written alike.
/// A mark is a short text for that.
/// </summary>
public static class RulesMark
{
    const int Battles = 50;

    /// <summary>The mark of this copy's rules with these master data. Takes some tenths of a second when the game has just begun.</summary>
    public static string Of(DATAPOOL data)
    {
        var matchmaker = new Matchmaker(data, seed: 1);
        return Of(Enumerable.Range(0, Battles).Select(number => End(matchmaker, number)).Concat(Sources()));
    }

    /// <summary>One short text for many.</summary>
    public static string Of(IEnumerable<string> texts) =>
        Convert.ToHexString(SHA256.HashData(Encoding.ASCII.GetBytes(string.Concat(texts))))[..16];

    /// <summary>Few battles meet a rule that is seldom needed, so what rules and computer are written in counts too, but for comments.</summary>
    static IEnumerable<string> Sources() =>
        from assembly in new[] { typeof(QaGameManager).Assembly, typeof(RulesMark).Assembly }
        from name in assembly.GetManifestResourceNames().Order(StringComparer.Ordinal)
        from line in new StreamReader(assembly.GetManifestResourceStream(name)!).ReadToEnd().Split('\n')
        select line.Split("//")[0].Trim();

    static string End(Matchmaker matchmaker, int number)
    {
        try
        {
            var play = new SelfPlay(matchmaker, matchmaker.Pair(number).Start);
            play.Finish();
            return play.Battle.GameHash();
        }
        catch (Exception)
        {
            // Data of newer rules may hold what these don't know. That such a battle has no end tells them apart, too.
            return "";
        }
    }
}
