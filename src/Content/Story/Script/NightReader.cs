using System.Globalization;
using System.Text.RegularExpressions;
using Morvesk.Content.Art.Basics;
using staticdata;

namespace Morvesk.Content.Story.Script;

/// <summary>Reads a whole night: its stages in their order, and the chapters between them.</summary>
sealed partial class NightReader(ScriptContext context, List<Entry> page)
{
    // What the end of a stage completes.
    const int Chapter = 1, Campaign = 2;

    // A stage's number divided by this is its night.
    const int StagesPerNight = 1000;

    // The title in the list of stages.
    const float TitleSize = 30, TitleWidth = 290;

    /// <returns>Null if the file does not say whose night it is.</returns>
    public Night? Read()
    {
        if (page is not [var top, ..] || Title.Match(top.Text) is not { Success: true } title)
        {
            context.Reject(page.FirstOrDefault() ?? new("An empty file", 1, ""), "a night begins with its number, its leader and its title: night 1 Xiang Yu: Sunk Boats");
            return null;
        }
        if (context.FindLeaderCard(top, title.Groups["leader"].Value) is not { } leader)
            return null;

        var number = int.Parse(title.Groups["number"].Value, CultureInfo.InvariantCulture);
        if (!context.Nights.Add(number))
        {
            context.Reject(top, $"another file already has night {number}");
            return null;
        }
        var night = new Night(new() { ID = number, sort_num = number, leader_id = leader.ID, title = title.Groups["title"].Value });
        var lines = page.Skip(1).ToArray();
        var ending = lines.FirstOrDefault(line => line.Keyword is "ending");
        if (ending is null)
            context.Reject(top, "the night has no ending");
        context.RejectDuplicatePrefixes(lines, "ending");
        foreach (var line in lines)
            Read(night, line, line == lines.LastOrDefault(other => other.Keyword is "stage") ? ending : null);
        if (night.Stages is [.., { menu_type: not StoryStageKind.Heading }])
            return night;
        context.Reject(top, "the night must end with a stage");
        return null;
    }

    void Read(Night night, Entry line, Entry? ending)
    {
        switch (line.Keyword)
        {
            case "stage" when CreateStage(night, line) is { } stage:
                if (night.Stages is [.., { end_message: not "" }])
                    context.Reject(line, "the stage before this one says what has ended, but no chapter begins here");
                new StageReader(context, night, stage).ReadContents(line, ending);
                stage.chapter_end = ending is null ? 0 : Campaign;
                night.Stages.Add(stage);
                if (ending is not null && stage.end_message is "")
                    context.Reject(line, "the last stage must say what has ended: closes \"…\"");
                break;
            case "chapter" when CreateStage(night, line) is { } heading:
                if (night.Stages is not [.., { menu_type: not StoryStageKind.Heading } last] || last.end_message is "")
                    context.Reject(line, "before a chapter there must be a stage that says what has ended: closes \"…\"");
                else
                {
                    last.chapter_end = Chapter;
                    (heading.main_area_id, heading.map_scale, heading.map_offsetY) = (last.main_area_id, last.map_scale, last.map_offsetY);
                }
                heading.menu_type = StoryStageKind.Heading;
                night.Stages.Add(heading);
                break;
            case "stage" or "chapter" or "ending":
                break;
            default:
                context.Reject(line, $"a night has stages, chapters and an ending, but no \"{line.Keyword}\"");
                break;
        }
    }

    SingleStage? CreateStage(Night night, Entry line)
    {
        var before = night.Stages.LastOrDefault();
        if (Heading.Match(line.Rest) is not { Success: true } match || int.Parse(match.Groups["id"].Value, CultureInfo.InvariantCulture) is var id
            && (id / StagesPerNight != night.Campaign.ID || id <= (before?.ID ?? 0)))
        {
            context.Reject(line, $"it needs a title, and a number that begins with the night's and is higher than the one before: {line.Keyword} {night.Campaign.ID}020 Three Days of Rice");
            return null;
        }
        context.CheckFit(line, match.Groups["title"].Value, TitleSize, FontFace.Title, TitleWidth, maxRows: 1);
        return new()
        {
            ID = id, title = match.Groups["title"].Value, scenario_id = night.Campaign.ID, leader_id = night.Campaign.leader_id, conditions = [before?.ID ?? 0],
            chapter_id = night.Stages.Count(stage => stage.menu_type == StoryStageKind.Heading) + (line.Keyword is "chapter" ? 2 : 1),
        };
    }

    [GeneratedRegex(@"^night (?<number>\d{1,2}) (?<leader>[^:]+): (?<title>.+)$")]
    static partial Regex Title { get; }

    [GeneratedRegex(@"^(?<id>\d{4,5}) (?<title>.+)$")]
    static partial Regex Heading { get; }
}
