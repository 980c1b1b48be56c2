using Lib;
using Morvesk.Content.Story.Battles;

namespace Morvesk.Server;

sealed class StoryParam : BaseParam
{
    public int story_id; // SingleStage id
    public int exec_type; // 0 begins a stage, 1 goes on with it
}

sealed class AdventureParam : BaseParam
{
    public string adventure_id = "";
}

/// <summary>
/// A campaign is a chain of stages, a stage a series of steps. The step that clears a stage for the first time pays the
/// reward and opens what follows.
/// </summary>
static class Story
{
    public static Answer Progress(Call call)
    {
        foreach (var place in call.Player.Story.Campaigns)
            if (place.status == StoryState.Cleared && Stage(call, place.story_id) is { } last)
                GoOn(call, last, place); // a night may have grown since
        OpenCampaigns(call);
        return Standing(call);
    }

    public static Answer Proceed(Call call, StoryParam param)
    {
        var story = call.Player.Story;
        var stage = Stage(call, param.story_id) ?? throw new Refusal(ErrorCode.Story);
        var place = Place(call, stage.scenario_id);
        if (place is null || !IsReached(call, stage, place.story_id))
            throw new Refusal(ErrorCode.Story);

        // Whoever has won the battle and has not seen the end of the stage yet goes on behind the battle, wherever he has been since.
        var isWon = story.Won.Contains(stage.ID);
        var done = isWon ? BattleIn(call, stage) : -1;
        if (param.exec_type != 0 && story.Stage == stage.ID && !HasBattle(call))
            done = Math.Max(done, story.Step);
        else if (param.exec_type != 0 && !isWon)
            throw new Refusal(ErrorCode.Story, message: "The battle is not won.");
        (story.Stage, story.Step) = (stage.ID, done + 1);
        if (story.Step >= stage.action_id.Length)
            throw new Refusal(ErrorCode.Story, message: "The stage is over.");

        var step = Step(call, stage, story.Step);
        var isFirstTime = place.story_id == stage.ID && place.status != StoryState.Cleared;
        var clears = step.event_type.Contains(StoryEvent.Clear) || step.event_type is [] && story.Step == stage.action_id.Length - 1;
        if (!isFirstTime || clears)
            story.Won.Remove(stage.ID);
        var detail = new story_detail
        {
            action_id = step.ID,
            type = step.event_type.Contains(StoryEvent.Ending) ? StoryEvent.Ending : clears ? StoryEvent.Clear : step.event_type.FirstOrDefault(),
            new_flag = isFirstTime,
            end_flag = clears,
            battle_data = new battle_data { ID = step.event_type.Contains(StoryEvent.Battle) ? stage.ID : 0 },
        };
        if (isFirstTime)
            Note(call, step.ID, place);
        if (isFirstTime && clears)
            detail.reward = Finish(call, stage, place);

        var answer = Standing(call).WithPlayer(call).WithBelongings(call).WithChangedCards(call);
        answer[nameof(DATAPOOL.story_detail)] = detail;
        answer[nameof(DATAPOOL.adventure_data)] = SceneOf(call, step);
        return answer;
    }

    /// <summary>A scene by its id, for those that belong to no stage under way.</summary>
    public static Answer Adventure(Call call, AdventureParam param) => new()
    {
        [nameof(DATAPOOL.adventure_data)] = call.Stories.Scene(param.adventure_id) ?? throw new Refusal(ErrorCode.Story, message: "Nobody plays this scene."),
    };

    /// <summary>The battle to which the player has come.</summary>
    /// <param name="id">SingleStage id.</param>
    /// <returns>With the card of the leader who must fight it.</returns>
    public static (StoryBattle Battle, int Leader) BattleOf(Call call, int id) =>
        IsWaiting(call, id) && call.Stories.Battles.FirstOrDefault(battle => battle.Stage == id) is { } found
            ? (found, Stage(call, id)!.leader_id)
            : throw new Refusal(ErrorCode.Story, message: "The story has not come to this battle.");

    /// <summary>How many steps the player has taken forward, in all stories.</summary>
    public static int StepsOf(Call call) =>
        call.Player.Story.Steps.Count + call.Data.sd_SingleStage.Where(stage => IsCleared(call, stage)).Sum(stage => stage.action_id.Length);

    /// <summary>Notes a victory, also when the player has looked at another stage meanwhile.</summary>
    public static void Win(Call call, int stage)
    {
        var won = call.Player.Story.Won;
        if (!won.Contains(stage)) // the battle before may have been won in the moment in which it was begun anew
            won.Add(stage);
    }

    static bool IsWaiting(Call call, int stage) => call.Player.Story.Stage == stage && HasBattle(call) && !call.Player.Story.Won.Contains(stage);

    static Answer Standing(Call call) => new()
    {
        [nameof(DATAPOOL.user_play_data)] = call.Player.Story.Campaigns,
        [nameof(DATAPOOL.continue_id)] = call.Player.Story.Stage,
    };

    static adventure_data[] SceneOf(Call call, SingleStageClient step) =>
        step.event_type.Zip(step.event_detail).Where(next => next.First is StoryEvent.Scene or StoryEvent.Ending)
            .Select(next => call.Stories.Scene(next.Second)).FirstOrDefault() ?? [];

    static void Note(Call call, int step, user_play_data place)
    {
        place.status = StoryState.Begun;
        if (call.Player.Story.Steps.Contains(step))
            return;
        call.Player.Story.Steps.Add(step);
        new MissionBoard(call).CountStoryStep();
    }

    /// <returns>The reward.</returns>
    static item[] Finish(Call call, SingleStage stage, user_play_data place)
    {
        call.Player.Story.Steps.RemoveAll(stage.action_id.Contains);
        GoOn(call, stage, place);
        OpenCampaigns(call);

        var reward = Items.Of(stage.reward_type, stage.reward_id, stage.reward_num);
        foreach (var item in reward)
            call.Reward(item, RewardFrom.Story);
        return reward;
    }

    /// <param name="cleared">The furthest stage so far.</param>
    static void GoOn(Call call, SingleStage cleared, user_play_data place)
    {
        var next = Next(call, cleared);
        while (next?.menu_type == StoryStageKind.Heading)
            next = Next(call, next);
        (place.story_id, place.status) = next is null ? (cleared.ID, StoryState.Cleared) : (next.ID, StoryState.New);
    }

    /// <summary>Each campaign opens behind the last stage of another one, also when that was cleared before there was a next; the first ones are always open.</summary>
    static void OpenCampaigns(Call call)
    {
        foreach (var campaign in call.Data.sd_SingleScenario.Where(campaign => Place(call, campaign.ID) is null && call.IsOpen(campaign.begin, campaign.end)))
        {
            var before = Array.FindAll(call.Data.sd_SingleStage, stage => stage.release_id.Contains(campaign.ID));
            if ((before is [] || before.Any(stage => IsCleared(call, stage)))
                && Array.Find(call.Data.sd_SingleStage, row => row.scenario_id == campaign.ID && row.conditions.All(id => id == 0)) is { } first)
                call.Player.Story.Campaigns.Add(new user_play_data { story_id = first.ID, status = StoryState.New });
        }
    }

    /// <summary>The furthest stage that the player reached in a campaign.</summary>
    static user_play_data? Place(Call call, int campaign) =>
        call.Player.Story.Campaigns.Find(place => Stage(call, place.story_id)?.scenario_id == campaign);

    static bool IsCleared(Call call, SingleStage stage) =>
        Place(call, stage.scenario_id) is { } place && IsReached(call, stage, place.story_id) && (place.story_id != stage.ID || place.status == StoryState.Cleared);

    /// <summary>Earlier stages can be played again.</summary>
    static bool IsReached(Call call, SingleStage stage, int furthest)
    {
        for (var at = Stage(call, furthest); at is not null; at = Stage(call, at.conditions.FirstOrDefault()))
            if (at.ID == stage.ID)
                return true;
        return false;
    }

    static SingleStage? Stage(Call call, int id) => Array.Find(call.Data.sd_SingleStage, row => row.ID == id);

    static SingleStage? Next(Call call, SingleStage stage) =>
        Array.Find(call.Data.sd_SingleStage, row => row.scenario_id == stage.scenario_id && row.conditions.Contains(stage.ID));

    static SingleStageClient Step(Call call, SingleStage stage, int step) =>
        Array.Find(call.Data.sd_SingleStageClient, row => row.ID == stage.action_id[step]) ?? new() { ID = stage.action_id[step] };

    /// <summary>Whether a battle is the step under way.</summary>
    static bool HasBattle(Call call) =>
        Stage(call, call.Player.Story.Stage) is { } stage && call.Player.Story.Step == BattleIn(call, stage);

    /// <returns>The step in which a stage has its battle, or -1.</returns>
    static int BattleIn(Call call, SingleStage stage) =>
        Array.FindIndex(stage.action_id, id => Array.Find(call.Data.sd_SingleStageClient, row => row.ID == id)?.event_type.Contains(StoryEvent.Battle) == true);
}
