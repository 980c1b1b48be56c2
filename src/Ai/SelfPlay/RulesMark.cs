using System.Security.Cryptography;
using System.Text;

namespace QaGameAI;

/// <summary>
/// Two copies of the game play by the same rules if the same battles end alike in both. A mark is a short text for these ends.
/// </summary>
public static class RulesMark
{
    const int Battles = 50;

    /// <summary>The mark of this copy's rules with these master data. Takes some tenths of a second when the game has just begun.</summary>
    public static string Of(DATAPOOL data)
    {
        var matchmaker = new Matchmaker(data, seed: 1);
        return Of(Enumerable.Range(0, Battles).Select(number => End(matchmaker, number)));
    }

    /// <param name="ends">The last hash of each battle.</param>
    public static string Of(IEnumerable<string> ends) =>
        Convert.ToHexString(SHA256.HashData(Encoding.ASCII.GetBytes(string.Concat(ends))))[..16];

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
