namespace Morvesk;

/// <summary>What follows a completed stage: its rewards, the stories that it unlocks, and the next stages.</summary>
sealed class StoryRewards(Node node) : GameComponent(node)
{
    const float RowHeight = 104, FrameHeight = 300;

    /// <summary>The panel that is open until the player closes it, in any of the usual ways.</summary>
    Node? openPanel;

    public bool IsOpen => openPanel is not null;

    public void Close()
    {
        SoundManager.PlaySE(SE.Tap);
        openPanel = null;
    }

    public async Task PlayClear(SceneStory screen, StoryAction action)
    {
        screen.IsCovered = false;
        await action.StoryClear();
        await ClearRewardDialog();
        foreach (var scenario in Data.Story.GetOpenScenario(Stage.SingleStatus.selectstory) ?? [])
            await OpenScenarioView(scenario);
        await action.StoryTelop();
        await screen.AddStory();
    }

    async Task ClearRewardDialog()
    {
        var received = Stage.ItemReceiptResultList;
        received.SetStoryResult();
        if (received.result.Count == 0)
            return;
        SoundManager.PlaySE(SE.Success);
        await ShowPanel("Your reward", FrameHeight + RowHeight * received.result.Count, "RewardClose", content =>
        {
            var rows = content.Column(4);
            for (var i = 0; i < received.result.Count; i++)
                new ResultItem(rows, 500, RowHeight - 4).UpdateItem(i);
        });
    }

    async Task OpenScenarioView(int id)
    {
        if (Data.Story.GetSingleScenario(id) is not { } scenario || Data.Card.GetCardData(scenario.leader_id) is not { } leader)
            return;
        SoundManager.PlaySE(SE.StoryNews);
        await ShowPanel(scenario.title, 760, "AddScenarioClose", content =>
        {
            content.Top(44).Label(GetHomeText("SINGLE_STORY_OPEN_SCENARIO_MESSAGE", leader.name), 27);
            var figure = new Node("Leader", content) { Anchor = Anchor.Bottom, Position = new(0, 20) };
            var puppet = new Puppet(figure) { HasShadow = true, TakesInput = false };
            _ = new Breath(puppet);
            _ = Run(() => puppet.Load(leader.AssetBundleCutin(), leader.AssetPuppet()));
        });
    }

    async Task ShowPanel(string title, float height, string button, Action<Node> fill)
    {
        var panel = openPanel = new Node("Panel", Node).Fill();
        var window = new Window(panel, title, height);
        window.Content.Bottom(92).GoldButton(button, "Go on", "check", Close);
        fill(window.Content.RemainingSpace());
        await Until(() => openPanel is null);
        await new Group(panel) { Interactable = false }.Fade(0, 0.2f);
        panel.Destroy();
    }
}
