using Morvesk.Content.Story.Battles;

namespace Morvesk.Server;

/// <summary>
/// A campaign is a chain of stages, and a stage is a series of steps. Clearing a stage for the first time pays its reward and unlocks what follows.
/// </summary>
static class Story
{
    /// <summary>Returns the player's progress, after opening the stages and campaigns that are new since the last time.</summary>
    public static Answer UpdateProgress(Call call)
    {
        foreach (var progress in call.Player.Story.Campaigns)
            if (progress.status == StoryState.Cleared && FindStage(call, progress.story_id) is { } last)
                Advance(call, last, progress); // stages may have been added since
        OpenCampaigns(call);
        return CreateAnswer(call);
    }

    public static Answer Proceed(Call call, ProceedStory param)
    {
        var story = call.Player.Story;
        var stage = FindStage(call, param.story_id) ?? throw new Refusal(ErrorCode.Story);
        var progress = FindProgress(call, stage.scenario_id);
        if (progress is null || !IsReached(call, stage, progress.story_id))
            throw new Refusal(ErrorCode.Story);

        // A player who won the battle but has not finished the stage continues after the battle, even if they played other stages since.
        var isWon = story.Won.Contains(stage.ID);
        var completedStep = isWon ? FindBattleStep(call, stage) : -1;
        if (param.exec_type != 0 && story.Stage == stage.ID && !IsAtBattle(call))
            completedStep = Math.Max(completedStep, story.Step);
        else if (param.exec_type != 0 && !isWon)
            throw new Refusal(ErrorCode.Story, message: "The battle has not been won.");
        (story.Stage, story.Step) = (stage.ID, completedStep + 1);
        if (story.Step >= stage.action_id.Length)
            throw new Refusal(ErrorCode.Story, message: "The stage is over.");

        var step = GetStep(call, stage, story.Step);
        var isFirstTime = progress.story_id == stage.ID && progress.status != StoryState.Cleared;
        var clearsStage = step.event_type.Contains(StoryEvent.Clear) || step.event_type is [] && story.Step == stage.action_id.Length - 1;
        if (!isFirstTime || clearsStage)
            story.Won.Remove(stage.ID);
        var detail = new story_detail
        {
            action_id = step.ID,
            type = step.event_type.Contains(StoryEvent.Ending) ? StoryEvent.Ending : clearsStage ? StoryEvent.Clear : step.event_type.FirstOrDefault(),
            new_flag = isFirstTime,
            end_flag = clearsStage,
            battle_data = new battle_data { ID = step.event_type.Contains(StoryEvent.Battle) ? stage.ID : 0 },
        };
        if (isFirstTime)
            RecordStep(call, step.ID, progress);
        if (isFirstTime && clearsStage)
            detail.reward = Finish(call, stage, progress);

        var answer = CreateAnswer(call).WithPlayer(call).WithDecksAndItems(call).WithChangedCards(call);
        answer[nameof(DATAPOOL.story_detail)] = detail;
        answer[nameof(DATAPOOL.adventure_data)] = GetScene(call, step);
        return answer;
    }

    /// <summary>Also returns scenes outside the current stage.</summary>
    public static Answer GetSceneById(Call call, AdventureParam param) => new()
    {
        [nameof(DATAPOOL.adventure_data)] = call.Stories.FindScene(param.adventure_id)
            ?? throw new Refusal(ErrorCode.Story, message: "There is no such scene."),
    };

    /// <summary>Finds a battle that the player has reached.</summary>
    /// <param name="id">SingleStage id.</param>
    /// <returns>Includes the card id of the leader who must fight it.</returns>
    public static (StoryBattle Battle, int Leader) GetBattle(Call call, int id) =>
        IsBattlePending(call, id) && call.Stories.Battles.FirstOrDefault(battle => battle.Stage == id) is { } found
            ? (found, FindStage(call, id)!.leader_id)
            : throw new Refusal(ErrorCode.Story, message: "The story has not reached this battle.");

    /// <summary>The number of different steps that the player has seen in all stories.</summary>
    public static int CountSeenSteps(Call call) =>
        call.Player.Story.Steps.Count + call.Data.sd_SingleStage.Where(stage => IsCleared(call, stage)).Sum(stage => stage.action_id.Length);

    /// <summary>Records a victory, even if the player has opened another stage since.</summary>
    public static void MarkBattleAsWon(Call call, int stage)
    {
        var won = call.Player.Story.Won;
        if (!won.Contains(stage)) // the previous attempt may have been won just as this one began
            won.Add(stage);
    }

    static bool IsBattlePending(Call call, int stage) => call.Player.Story.Stage == stage && IsAtBattle(call) && !call.Player.Story.Won.Contains(stage);

    static Answer CreateAnswer(Call call) => new()
    {
        [nameof(DATAPOOL.user_play_data)] = call.Player.Story.Campaigns,
        [nameof(DATAPOOL.continue_id)] = call.Player.Story.Stage,
    };

    static adventure_data[] GetScene(Call call, SingleStageClient step) =>
        step.event_type.Zip(step.event_detail).Where(entry => entry.First is StoryEvent.Scene or StoryEvent.Ending)
            .Select(entry => call.Stories.FindScene(entry.Second)).FirstOrDefault() ?? [];

    static void RecordStep(Call call, int step, user_play_data progress)
    {
        progress.status = StoryState.Begun;
        if (call.Player.Story.Steps.Contains(step))
            return;
        call.Player.Story.Steps.Add(step);
        new MissionBoard(call).CountStoryStep();
    }

    /// <returns>The reward.</returns>
    static item[] Finish(Call call, SingleStage stage, user_play_data progress)
    {
        call.Player.Story.Steps.RemoveAll(stage.action_id.Contains);
        Advance(call, stage, progress);
        OpenCampaigns(call);

        var reward = Items.Of(stage.reward_type, stage.reward_id, stage.reward_num);
        foreach (var item in reward)
            call.Reward(item, RewardSource.Story);
        return reward;
    }

    /// <param name="cleared">The last stage that the player has cleared.</param>
    static void Advance(Call call, SingleStage cleared, user_play_data progress)
    {
        var next = FindNextStage(call, cleared);
        while (next?.menu_type == StoryStageKind.Heading)
            next = FindNextStage(call, next);
        (progress.story_id, progress.status) = next is null ? (cleared.ID, StoryState.Cleared) : (next.ID, StoryState.New);
    }

    /// <summary>
    /// Opens every campaign whose required stage is cleared, even if that happened before the campaign existed. The first ones are always open.
    /// </summary>
    static void OpenCampaigns(Call call)
    {
        foreach (var campaign in call.Data.sd_SingleScenario
            .Where(campaign => FindProgress(call, campaign.ID) is null && call.IsNowBetween(campaign.begin, campaign.end)))
        {
            var unlockingStages = Array.FindAll(call.Data.sd_SingleStage, stage => stage.release_id.Contains(campaign.ID));
            if ((unlockingStages is [] || unlockingStages.Any(stage => IsCleared(call, stage)))
                && Array.Find(call.Data.sd_SingleStage, row => row.scenario_id == campaign.ID && row.conditions.All(id => id == 0)) is { } first)
                call.Player.Story.Campaigns.Add(new user_play_data { story_id = first.ID, status = StoryState.New });
        }
    }

    /// <summary>The player's progress in a campaign.</summary>
    static user_play_data? FindProgress(Call call, int campaign) =>
        call.Player.Story.Campaigns.Find(progress => FindStage(call, progress.story_id)?.scenario_id == campaign);

    static bool IsCleared(Call call, SingleStage stage) =>
        FindProgress(call, stage.scenario_id) is { } progress && IsReached(call, stage, progress.story_id) && (progress.story_id != stage.ID || progress.status == StoryState.Cleared);

    /// <summary>Whether the stage is the furthest one or an earlier one.</summary>
    static bool IsReached(Call call, SingleStage stage, int furthest)
    {
        for (var current = FindStage(call, furthest); current is not null; current = FindStage(call, current.conditions.FirstOrDefault()))
            if (current.ID == stage.ID)
                return true;
        return false;
    }

    static SingleStage? FindStage(Call call, int id) => Array.Find(call.Data.sd_SingleStage, row => row.ID == id);

    static SingleStage? FindNextStage(Call call, SingleStage stage) =>
        Array.Find(call.Data.sd_SingleStage, row => row.scenario_id == stage.scenario_id && row.conditions.Contains(stage.ID));

    static SingleStageClient GetStep(Call call, SingleStage stage, int step) =>
        Array.Find(call.Data.sd_SingleStageClient, row => row.ID == stage.action_id[step]) ?? new() { ID = stage.action_id[step] };

    /// <summary>Whether the current step is a battle.</summary>
    static bool IsAtBattle(Call call) =>
        FindStage(call, call.Player.Story.Stage) is { } stage && call.Player.Story.Step == FindBattleStep(call, stage);

    /// <returns>The index of the stage's battle step, or -1.</returns>
    static int FindBattleStep(Call call, SingleStage stage) =>
        Array.FindIndex(stage.action_id, id => Array.Find(call.Data.sd_SingleStageClient, row => row.ID == id)?.event_type.Contains(StoryEvent.Battle) == true);
}
