using System.Text;
using System.Text.RegularExpressions;

namespace Morvesk;

/// <summary>Highlights words that have an explanation, and lets the player tap them once the line is complete.</summary>
public sealed partial class TipsBaseController(Text tipsText, TipsViewController tvcon) : GameComponent(tipsText.Node)
{
    public const string TIPS_KEYWORD_COLOR = "#FFEC82";

    readonly List<WordMatchesInfo> wordMatches = [];

    /// <summary>A word in the line. Its position counts the displayed text including tags.</summary>
    public readonly record struct WordMatchesInfo(int start_index, int end_index, int tips_id, string text_value);

    /// <summary>Whether an explanation is open.</summary>
    public bool IsTipOpen => tvcon.IsOpen;

    /// <summary>Prepares a line and returns the text to show. Marked words already have their colour, so they don't move while it is typed.</summary>
    public string TipsTagAllReplace(string message)
    {
        DisableAllTips();
        wordMatches.Clear();
        var shown = new StringBuilder();
        var next = 0;
        foreach (Match tip in TipTag().Matches(message))
        {
            var word = tip.Groups["word"].Value;
            shown.Append(message, next, tip.Index - next).Append("<color=").Append(TIPS_KEYWORD_COLOR).Append('>');
            wordMatches.Add(new(shown.Length, shown.Length + word.Length, int.TryParse(tip.Groups["id"].Value, out var id) ? id : 0, word));
            shown.Append(word).Append("</color>");
            next = tip.Index + tip.Length;
        }
        return shown.Append(message, next, message.Length - next).ToString();
    }

    /// <summary>Underlines the words of a completed line. A word that wraps gets two underlines.</summary>
    public void SetupTipsObject()
    {
        foreach (var word in wordMatches)
        {
            var letters = Enumerable.Range(word.start_index, word.text_value.Length).Select(tipsText.GetCharacterRect);
            foreach (var line in letters.GroupBy(static letter => letter.Bottom))
                _ = new TipsItemController(Node, Rect.Between(line.First().Min, line.Last().Max), () => tvcon.TipsView(word.tips_id));
        }
    }

    public void DisableAllTips() => Node.Clear();

    [GeneratedRegex(@"<[^<>]*tips[^<>=]*=(?<id>\w*)[^<>]*>(?<word>[^<>]*)<[^<>]*>")]
    private static partial Regex TipTag();
}
