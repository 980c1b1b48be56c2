namespace Morvesk;

/// <summary>Where the player is in the stories. Screens before, between and after their battles go on from here.</summary>
public sealed class SingleStatus(Stage stage)
{
    /// <summary>SingleStage id of the stage that was chosen last.</summary>
    public int selectstory { get; set; }

    /// <summary>SingleScenario id of the story that is open.</summary>
    public int selectscenario { get; set; }

    /// <summary>The farthest stage of the open story.</summary>
    public int laststory { get; private set; }

    /// <summary>The stages of the open story that the player has reached, in their order.</summary>
    public List<SingleStatusDettail> statusDetail { get; private set; } = [];

    /// <summary>Whether a story has just been heard to its end for the first time: the choice of leaders celebrates it.</summary>
    public bool isending { get; set; }

    /// <summary>Reads the stages of the open story from the player's progress, which names only the farthest of each.</summary>
    public void SetSingle()
    {
        statusDetail = [];
        foreach (var play in StoryProgress)
        {
            laststory = play.story_id;
            statusDetail.Add(new(play.story_id, play.status));
            for (var before = GetPreviousStage(play.story_id); before > 0; before = GetPreviousStage(before))
                statusDetail.Add(new(before, StoryState.Cleared));
        }
        statusDetail.Sort(static (one, other) => one.story_id.CompareTo(other.story_id));
    }

    /// <summary>The stages that the last answer has added to the open story. If there are any, the farthest stage is selected.</summary>
    public List<SingleStatusDettail> GetOpenStory()
    {
        var known = statusDetail;
        SetSingle();
        var opened = statusDetail.FindAll(stage => !known.Exists(old => old.story_id == stage.story_id));
        if (opened.Count > 0)
            selectstory = laststory;
        return opened;
    }

    /// <summary>The <see cref="StoryState"/> of a stage that the player has reached.</summary>
    public int GetStatus(int story_id) => statusDetail.Find(stage => stage.story_id == story_id)?.status ?? 0;

    public int IndexOf(int story_id) => statusDetail.FindIndex(stage => stage.story_id == story_id);

    /// <summary>Whether the stage is only the heading of a chapter.</summary>
    public bool CheckPreNote(int storyid = 0) =>
        stage.Data.Story.GetSingleStory(storyid == 0 ? selectstory : storyid) is { menu_type: StoryStageKind.Heading };

    /// <summary>The places that the player's route has passed so far.</summary>
    public List<int> GetRouteSymbol() =>
        [.. statusDetail.Where(entry => !CheckPreNote(entry.story_id)).SelectMany(entry => stage.Data.Story.GetMainArea(entry.story_id) ?? [])];

    IEnumerable<user_play_data> StoryProgress =>
        (stage.DATA.user_play_data ?? []).Where(play => stage.Data.Story.GetSingleStory(play.story_id)?.scenario_id == selectscenario);

    int GetPreviousStage(int story_id) => stage.Data.Story.GetSingleStory(story_id)?.conditions.FirstOrDefault() ?? 0;
}

/// <param name="status">Its <see cref="StoryState"/>.</param>
public sealed record SingleStatusDettail(int story_id, int status);

public static class SingleStatusStageExtensions
{
    extension(Stage stage)
    {
        public SingleStatus SingleStatus => stage.GetOrAdd(static stage => new SingleStatus(stage));
    }
}
