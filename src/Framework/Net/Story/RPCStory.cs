using staticdata;
using Stage = Morvesk.Platform.Stage;

namespace Morvesk;

/// <summary>The player's progress in the stories.</summary>
public sealed class RPCStory(Stage stage) : ServerCalls(stage)
{
    const int ScenarioEnd = 2;

    public Routine GetSingle(int type) => Call("Single/getUserStory", new UserStory { type = type });

    public Routine GetProceedStory(int story_id, int exec_type) =>
        Call("Single/proceedStory", new ProceedStory { story_id = story_id, exec_type = exec_type }, RPCCard.OnUpdateCard); // a stage may pay in cards

    /// <summary>The leaders of the stories that the player has begun.</summary>
    /// <param name="selected">Index of the leader that was played last.</param>
    public List<Leader> GetLeaderList(out int selected)
    {
        var begun = BegunStories.Select(play => (play.Scenario, play.Record, Leader: Data.Card.GetLeader(play.Scenario.leader_id)))
            .Where(play => play.Leader is not null).ToList();
        selected = Math.Max(0, begun.FindIndex(play => play.Record.story_id == DATA.continue_id));
        return begun.ConvertAll(play => new Leader
        {
            ID = play.Leader!.ID,
            card_id = play.Leader.card_id,
            deck_name = play.Leader.deck_name,
            experience = play.Leader.experience,
            leader_gra_id = play.Leader.leader_gra_id,
            deck_gra_id = play.Leader.deck_gra_id,
            scenario_description = play.Leader.scenario_description,
            mordan = play.Leader.mordan,
            description = play.Leader.scenario_description,
            name = play.Scenario.title,
        });
    }

    public List<SingleParams> GetStoryParamList() =>
        [.. BegunStories.Select(play => new SingleParams(play.Scenario.leader_id, play.Stage.scenario_id, GetStatus(play.Stage, play.Record.status)))];

    /// <summary>Whether the last step has unlocked something new.</summary>
    public bool GetStoryNewFlg() => DATA.story_detail?.new_flag ?? false;

    /// <summary>In the order in which the stories are shown, without those that the master data do not know.</summary>
    IEnumerable<(user_play_data Record, SingleStage Stage, SingleScenario Scenario)> BegunStories =>
        from record in DATA.user_play_data ?? []
        let stage = Data.Story.GetSingleStory(record.story_id)
        where stage is not null
        let scenario = Data.Story.GetSingleScenario(stage.scenario_id)
        where scenario is not null
        orderby scenario.sort_num
        select (record, stage, scenario);

    static int GetStatus(SingleStage stage, int status) =>
        status == StoryState.New && stage.conditions.FirstOrDefault() == 0 ? StoryState.New
        : status == StoryState.Cleared && stage.chapter_end == ScenarioEnd ? StoryState.Cleared : StoryState.Begun;

    /// <param name="status">The <see cref="StoryState"/> of the story as a whole.</param>
    public sealed record SingleParams(int leaderid, int scenarioid, int status);
}
