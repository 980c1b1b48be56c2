using System.Numerics;

namespace Morvesk.Tests;

/// <summary>The map and the list of a story that has begun.</summary>
public sealed class StoryScreenTests : IDisposable
{
    readonly StoryFixture story = new() { Server = { Refusal = "1" } };

    public StoryScreenTests() => story.Open(stages.Length - 1);

    TestStage test => story.Test;
    ScriptedServer server => story.Server;
    staticdata.SingleStage[] stages => story.Stages;

    public void Dispose() => story.Dispose();

    [Fact]
    public void A_tap_beside_the_middle_scrolls_and_the_next_one_begins_the_stage()
    {
        Assert.Equal((stages.Length - 1, stages[^1].ID), (List.GetIndex(), SelectedStage));
        Assert.Equal([.. Enumerable.Repeat(StoryState.Cleared, stages.Length - 1), StoryState.New], test.Stage.SingleStatus.statusDetail.Select(static stage => stage.status));
        // Only its edge peeks in.
        test.Send(Input.Press(test.Stage.Window.ToPixels(new(-300, test.Find(GetCellName(stages.Length - 2)).Bounds.Center.Y))));
        test.Release();
        WaitUntilSettled();
        Assert.Equal(stages[^2].ID, SelectedStage);
        Assert.Empty(server.Calls);

        test.Tap(GetCellName(stages.Length - 2));
        test.RunUntil(() => server.Calls.Count > 0);
        Assert.Equal(("Single/proceedStory", stages[^2].ID, 0), (server.Calls[0].Method, (int)server.Calls[0].Param["story_id"]!, (int)server.Calls[0].Param["exec_type"]!));
    }

    [Fact]
    public void A_chapter_heading_starts_nothing_and_does_not_move_the_map()
    {
        var heading = Array.FindIndex(stages, static stage => stage.menu_type == StoryStageKind.Heading);
        List.SetIndex(heading - 1);
        WaitUntilSettled();
        var mapPosition = Map.map3dobject.LocalPosition;
        List.SetIndex(heading);
        WaitUntilSettled();
        Assert.Equal(stages[heading].ID, SelectedStage);
        Assert.Contains($"Stage {heading}", test.Texts); // nor does it count as a stage
        Assert.True(Vector3.Distance(mapPosition, Map.map3dobject.LocalPosition) < 0.01f);
        test.Tap(GetCellName(heading));
        test.RunSeconds(1);
        Assert.Empty(server.Calls);
    }

    [Fact]
    public void Every_chosen_place_is_shown_between_the_title_and_the_list()
    {
        foreach (var (index, stage) in stages.Index())
        {
            List.SetIndex(index);
            WaitUntilSettled();
            var area = test.Stage.Data.Story.GetMainArea(stage.ID)![0];
            Assert.InRange(test.Find($"Place_{area}").Bounds.Center.Y, 130, 170);
        }
    }

    [Fact]
    public void Two_quick_taps_open_the_map()
    {
        WaitUntilSettled();
        test.Tap("MapButton");
        test.RunSeconds(0.2f);
        test.Tap("StoryMenuBtn");
        test.RunSeconds(1);
        Assert.False(test.Root.Find("MapButton")!.ActiveInTree);
        test.Tap("StoryMenuBtn");
        test.RunSeconds(1);
        Assert.True(test.Root.Find("MapButton")!.ActiveInTree);
    }

    [Fact]
    public void Names_on_the_map_are_complete_and_do_not_overlap()
    {
        var freeArea = Rect.Between(new(-320, -286), new(320, 378)); // between the title and the list
        foreach (var (index, _) in stages.Index())
        {
            List.SetIndex(index);
            WaitUntilSettled();
            Rect[] names = [.. from icon in test.Root.GetAllInChildren<StoryPartsIcon>() where icon.IsVisible from name in icon.Node.GetAllInChildren<Text>() where name.IsActive select name.Node.Bounds];
            Assert.NotEmpty(names);
            Assert.All(names, name => Assert.Equal((true, true), (freeArea.Contains(name.Min), freeArea.Contains(name.Max))));
            Assert.Empty(from one in names from other in names where one != other && !one.Intersect(other).IsEmpty select (one, other));
        }
    }

    StoryMenuScrollView List => story.List;

    StoryMapContorller Map => story.Map;

    int SelectedStage => test.Stage.SingleStatus.selectstory;

    string GetCellName(int index) => story.GetCellName(index);

    void WaitUntilSettled() => story.WaitUntilSettled();
}
