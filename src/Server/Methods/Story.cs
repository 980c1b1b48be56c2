using Lib;

namespace Morvesk.Server;

sealed class StoryParam : BaseParam
{
    public int story_id; // SingleStage id
    public int exec_type; // 0 begins a stage, 1 goes on with it
}

/// <summary>
/// A campaign is a chain of stages, a stage a series of steps. The step that clears a stage for the first time pays the
/// reward and opens what follows.
/// </summary>
static class Story
{
    public static Answer Progress(Call call)
    {
        var later = call.Data.sd_SingleStage.SelectMany(stage => stage.release_id).ToHashSet();
        foreach (var campaign in call.Data.sd_SingleScenario.Where(campaign => !later.Contains(campaign.ID) && call.IsOpen(campaign.begin, campaign.end)))
            Open(call, campaign.ID);
        return Standing(call);
    }

    public static Answer Proceed(Call call, StoryParam param)
    {
        var story = call.Player.Story;
        var stage = Stage(call, param.story_id) ?? throw new Refusal(ErrorCode.Story);
        var place = Place(call, stage.scenario_id);
        if (place is null || !IsReached(call, stage, place.story_id))
            throw new Refusal(ErrorCode.Story);

        if (param.exec_type == 0)
            (story.Stage, story.Step) = (stage.ID, 0);
        else if (story.Stage == stage.ID && (story.IsBattleWon || !Events(call, stage, story.Step).Contains(StoryEvent.Battle)))
            story.Step++;
        else
            throw new Refusal(ErrorCode.Story, message: "The battle is not won.");
        if (story.Step >= stage.action_id.Length)
            throw new Refusal(ErrorCode.Story, message: "The stage is over.");
        story.IsBattleWon = false;

        var events = Events(call, stage, story.Step);
        var isFirstTime = place.story_id == stage.ID && place.status != StoryState.Cleared;
        var clears = events.Contains(StoryEvent.Clear) || events is [] && story.Step == stage.action_id.Length - 1;
        var detail = new story_detail
        {
            action_id = stage.action_id[story.Step],
            type = events.Contains(StoryEvent.Ending) ? StoryEvent.Ending : clears ? StoryEvent.Clear : events.FirstOrDefault(),
            new_flag = isFirstTime,
            end_flag = clears,
            battle_data = new battle_data { ID = events.Contains(StoryEvent.Battle) ? stage.ID : 0 },
        };
        if (isFirstTime)
            place.status = StoryState.Begun;
        if (isFirstTime && clears)
            detail.reward = Finish(call, stage, place);

        var answer = Standing(call).WithPlayer(call).WithBelongings(call).WithChangedCards(call);
        answer[nameof(DATAPOOL.story_detail)] = detail;
        return answer;
    }

    static Answer Standing(Call call) => new()
    {
        [nameof(DATAPOOL.user_play_data)] = call.Player.Story.Campaigns,
        [nameof(DATAPOOL.continue_id)] = call.Player.Story.Stage,
    };

    /// <returns>The reward.</returns>
    static item[] Finish(Call call, SingleStage stage, user_play_data place)
    {
        var next = Array.Find(call.Data.sd_SingleStage, row => row.scenario_id == stage.scenario_id && row.conditions.Contains(stage.ID));
        (place.story_id, place.status) = next is null ? (stage.ID, StoryState.Cleared) : (next.ID, StoryState.New);
        foreach (var campaign in stage.release_id)
            Open(call, campaign);

        var reward = Items.Of(stage.reward_type, stage.reward_id, stage.reward_num);
        foreach (var item in reward)
            call.Reward(item, RewardFrom.Story);
        return reward;
    }

    static void Open(Call call, int campaign)
    {
        if (Place(call, campaign) is null && Array.Find(call.Data.sd_SingleStage, row => row.scenario_id == campaign && row.conditions.All(id => id == 0)) is { } first)
            call.Player.Story.Campaigns.Add(new user_play_data { story_id = first.ID, status = StoryState.New });
    }

    /// <summary>The furthest stage that the player reached in a campaign.</summary>
    static user_play_data? Place(Call call, int campaign) =>
        call.Player.Story.Campaigns.Find(place => Stage(call, place.story_id)?.scenario_id == campaign);

    /// <summary>Earlier stages can be played again.</summary>
    static bool IsReached(Call call, SingleStage stage, int furthest)
    {
        for (var at = Stage(call, furthest); at is not null; at = Stage(call, at.conditions.FirstOrDefault()))
            if (at.ID == stage.ID)
                return true;
        return false;
    }

    static SingleStage? Stage(Call call, int id) => Array.Find(call.Data.sd_SingleStage, row => row.ID == id);

    static int[] Events(Call call, SingleStage stage, int step) =>
        Array.Find(call.Data.sd_SingleStageClient, row => row.ID == stage.action_id.ElementAtOrDefault(step))?.event_type ?? [];
}
