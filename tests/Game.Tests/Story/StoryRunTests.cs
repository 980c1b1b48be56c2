using Lib;
using Morvesk.Content.Story;

namespace Morvesk.Tests;

/// <summary>A stage on its way from the tap to its end.</summary>
public sealed class StoryRunTests : IDisposable
{
    readonly StoryFixture story = new();
    readonly StoryBook book;
    readonly List<string> events = [];
    readonly HashSet<string> shown = [];

    public StoryRunTests() => book = StoryBook.Read(test.Stage.SD);

    TestStage test => story.Test;

    /// <summary>Place in the list. Nobody fights there, and a chapter ends.</summary>
    int FeastIndex => Array.FindIndex(story.Stages, static stage => stage.menu_type == StoryStageKind.Heading) - 1;

    public void Dispose() => story.Dispose();

    [Theory]
    [InlineData(1)]
    [InlineData(5)]
    [InlineData(120)]
    public void Everything_comes_in_the_same_order_however_late_the_server_answers(int frames)
    {
        story.Open(FeastIndex);
        Play(FeastIndex, 0, isNew: true, frames);
        Assert.Equal("march, scene, chapter, reward", string.Join(", ", events));
        Assert.Equal(story.Stages[FeastIndex + 2].ID, test.Stage.SingleStatus.selectstory);
    }

    [Fact]
    public void An_ending_that_is_heard_again_leads_back_to_the_list()
    {
        var last = story.Stages.Length - 1;
        story.Open(last, StoryState.Cleared);
        Play(last, story.Stages[last].action_id.Length - 2, isNew: false, frames: 1); // as after its battle
        Assert.Equal("scene, scene", string.Join(", ", events));
        test.RunSeconds(1);
        Assert.Equal((SceneName.SceneStory, false), (test.Screen!.SceneID, test.Stage.SingleStatus.isending));
        Assert.True(test.Root.Find("MapButton")!.ActiveInTree);
    }

    [Fact]
    public void A_scene_that_is_left_ends_the_stage_for_now()
    {
        story.Open(FeastIndex);
        story.Server.Result = call => CreateAnswer(FeastIndex, call - 1, isNew: true);
        test.Tap(story.GetCellName(FeastIndex));
        test.WaitForServer(() => test.Screen is { SceneID: SceneName.SceneAdventure, IsCompleteInitialize: true });
        test.SceneManager.RemoveScene(SceneName.SceneAdventure);
        story.WaitUntilSettled();
        Assert.Single(story.Server.Calls);
        Assert.True(test.Root.Find("MapButton")!.ActiveInTree);
    }

    /// <summary>Taps the stage and whatever leads on, until nothing more happens.</summary>
    /// <param name="step">The step with which the server begins.</param>
    /// <param name="frames">How many frames pass before it answers.</param>
    void Play(int stage, int step, bool isNew, int frames)
    {
        var (answer, answeredCount, framesLeft) = (new TaskCompletionSource(), 0, frames);
        story.Server.Delay = answer.Task;
        story.Server.Result = call => CreateAnswer(stage, step + call - 1, isNew);
        test.Tap(story.GetCellName(stage));
        var runner = test.Root.GetAllInChildren<StoryRunner>().First();
        test.WaitForServer(() => !runner.IsRunning, () =>
        {
            Assert.True(test.Root.Find("SceneStory")!.Find("Mask")!.Active);
            TrackScreens();
            Continue();
            if (story.Server.Calls.Count == answeredCount || framesLeft-- > 0)
                return;
            var next = new TaskCompletionSource();
            story.Server.Delay = next.Task;
            answer.SetResult();
            (answer, answeredCount, framesLeft) = (next, answeredCount + 1, frames);
        });
    }

    string CreateAnswer(int stage, int step, bool isNew)
    {
        var row = story.Stages[stage];
        var next = test.Stage.SD.sd_SingleStageClient.First(next => next.ID == row.action_id[step]);
        var clears = next.event_type.Contains(StoryEvent.Clear);
        var scene = next.event_type.Zip(next.event_detail).Where(static part => part.First is StoryEvent.Scene or StoryEvent.Ending).Select(static part => part.Second).FirstOrDefault();
        return Json.Write(new Dictionary<string, object>
        {
            ["story_detail"] = new story_detail
            {
                action_id = next.ID, type = clears ? StoryEvent.Clear : next.event_type[0], new_flag = isNew, reward = clears && isNew ? [new() { item_type = 1, item_num = 100 }] : [],
            },
            ["user_play_data"] = clears && isNew
                ? [new user_play_data { story_id = story.Stages[stage + 2].ID, status = StoryState.New }] // after the heading of a chapter
                : test.Stage.DATA.user_play_data!,
            ["adventure_data"] = scene is null ? [] : book.FindScene(scene)!,
        });
    }

    void TrackScreens()
    {
        TrackVisibility("march", test.Root.GetAllInChildren<StoryArmy>().First().Node.Get<Group>()!.Opacity > 0);
        TrackVisibility("scene", test.Screen?.SceneID == SceneName.SceneAdventure);
        TrackVisibility("reward", test.Root.Find("RewardClose") is not null);
        TrackVisibility("chapter", test.Root.Find("Chapter") is { ActiveInTree: true });
    }

    void TrackVisibility(string name, bool isVisible)
    {
        if (!isVisible)
            shown.Remove(name);
        else if (shown.Add(name))
            events.Add(name);
    }

    void Continue()
    {
        if (test.Screen is not { IsCompleteInitialize: true } screen || test.SceneManager.isLock())
        {
            if (test.DialogManager.isOpenDialog() && test.Root.Find("Button_R") is { ActiveInTree: true })
                test.Tap("Button_R");
            return;
        }
        if (screen.SceneID == SceneName.SceneAdventure && !screen.Node.GetAllInChildren<AdventurePlayer>().First().AdvCompleteCheck())
            test.Tap("SkipButton");
        else if (test.Root.Find("RewardClose") is { ActiveInTree: true })
            test.Tap("RewardClose");
    }
}
