using System.Text;
using System.Text.RegularExpressions;

namespace Morvesk;

/// <summary>Colours the words of a line that can be explained, and lets the player tap them once it stands.</summary>
public sealed partial class TipsBaseController(Text tipsText, TipsViewController tvcon) : GameComponent(tipsText.Node)
{
    public const string TIPS_KEYWORD_COLOR = "#FFEC82";

    readonly List<WordMatchesInfo> wordMatches = [];

    /// <summary>A word of the line, with its place among the letters and tags that are shown.</summary>
    public readonly record struct WordMatchesInfo(int start_index, int end_index, int tips_id, string text_value);

    /// <summary>Whether an explanation lies over the scene.</summary>
    public bool IsReading => tvcon.IsOpen;

    /// <summary>Begins a line. What it hands out is shown: a marked word has its colour in it and so keeps its place while the line is typed.</summary>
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

    /// <summary>Underlines the words of a line that is complete. A word that goes on in the next line gets two lines.</summary>
    public void SetupTipsObject()
    {
        foreach (var word in wordMatches)
        {
            var letters = Enumerable.Range(word.start_index, word.text_value.Length).Select(tipsText.PlaceOf);
            foreach (var line in letters.GroupBy(static letter => letter.Bottom))
                _ = new TipsItemController(Node, Rect.Between(line.First().Min, line.Last().Max), () => tvcon.TipsView(word.tips_id));
        }
    }

    public void DisableAllTips() => Node.Clear();

    [GeneratedRegex(@"<[^<>]*tips[^<>=]*=(?<id>\w*)[^<>]*>(?<word>[^<>]*)<[^<>]*>")]
    private static partial Regex TipTag();
}
