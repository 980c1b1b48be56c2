using System.Text.RegularExpressions;
using Morvesk.Content.Art.Basics;

namespace Morvesk.Content.Story.Script;

/// <summary>Reads a spoken line: its words, some with a tip, and the sounds and effects that go with them.</summary>
sealed partial class LineReader(ScriptContext context)
{
    // A blackout in hundredths of a second: fade out, hold, fade in.
    const int FadeOutTime = 50, HoldTime = 40, FadeInTime = 50;

    // When the blackout comes: codes of mask_timing.
    const int BeforeLine = 1, AfterLine = 2;

    // The text panel of a scene.
    const float Width = 540, FontSize = 30;
    const int MaxRows = 3;

    static readonly Dictionary<string, int> Sounds = new()
    {
        ["gong"] = SE.StoryNews, ["drum"] = SE.Formation, ["march"] = SE.March, ["gallop"] = SE.Gallop, ["cheer"] = SE.Cheer,
        ["sword"] = SE.LightSword, ["arrow"] = SE.Arrow, ["fire"] = SE.Fire, ["thunder"] = SE.Thunder, ["rain"] = SE.Rain, ["wind"] = SE.Wind,
    };

    /// <param name="row">Receives the effects of the line.</param>
    /// <returns>The line as it is shown.</returns>
    public string Read(Entry entry, string text, adventure_data row)
    {
        var marks = Mark.Matches(text);
        foreach (Match mark in marks)
            ApplyMark(entry, mark.Groups[1].Value, isFirst: Mark.Replace(text[..mark.Index], "").Trim() is "", row);
        if (marks.Count(mark => mark.Value is "*dark*") > 1 || marks.Count(mark => Sounds.ContainsKey(mark.Groups[1].Value)) > 1)
            context.Reject(entry, "a line can have one *dark* and one sound at most");
        var textWithTips = Blanks.Replace(Mark.Replace(text, " "), " ").Trim();

        var spoken = Tip.Replace(textWithTips, "$1");
        if (spoken is "")
            context.Reject(entry, "nobody says a word here");
        if (spoken.AsSpan().ContainsAny("<*[]"))
            context.Reject(entry, "a scene is spoken: a <, *, [ or ] that marks nothing would be read as it is written");
        context.CheckFit(entry, spoken, FontSize, FontFace.Text, Width, MaxRows);
        return Tip.Replace(textWithTips, tip => WithTip(entry, tip.Groups[1].Value));
    }

    void ApplyMark(Entry entry, string mark, bool isFirst, adventure_data row)
    {
        if (mark is "shake")
            row.shake = 1;
        else if (mark is "dark")
            (row.mask_timing, row.mask_fade_out, row.mask_fade_loop, row.mask_fade_in) = (isFirst ? BeforeLine : AfterLine, FadeOutTime, HoldTime, FadeInTime);
        else if (Sounds.TryGetValue(mark, out var sound))
            row.se = sound;
        else
            context.Reject(entry, $"nobody knows how to do *{mark}*, only shake, dark, {string.Join(", ", Sounds.Keys)}");
    }

    string WithTip(Entry entry, string word)
    {
        var tip = Array.Find(Texts.Guidance.Glossary.All, tip => tip.kanji.Equals(word, StringComparison.OrdinalIgnoreCase));
        if (tip is null)
            context.Reject(entry, $"the word [{word}] has no tip in the Glossary");
        return tip is null ? word : $"<tips={tip.tips_id}>{word}</tips>";
    }

    [GeneratedRegex(@"\*(\w+)\*")]
    static partial Regex Mark { get; }

    [GeneratedRegex(@"\[(.+?)\]")]
    static partial Regex Tip { get; }

    [GeneratedRegex(" {2,}")]
    static partial Regex Blanks { get; }
}
