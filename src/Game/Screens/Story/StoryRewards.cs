namespace Morvesk;

/// <summary>What follows a completed stage: its rewards, the stories that it unlocks, and the next stages.</summary>
sealed class StoryRewards(Node node) : GameComponent(node)
{
    const float RowHeight = 104, Frame = 300;

    /// <summary>The panel that is open until the player closes it, in any of the usual ways.</summary>
    Node? open;

    public bool IsOpen => open is not null;

    public void Close()
    {
        SoundManager.PlaySE(SE.Tap);
        open = null;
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
        SoundManager.PlaySE(SE.CountEnds);
        await Wait("Your reward", Frame + RowHeight * received.result.Count, "RewardClose", inside =>
        {
            var rows = inside.Column(4);
            for (var i = 0; i < received.result.Count; i++)
                new ResultItem(rows, 500, RowHeight - 4).UpdateItem(i);
        });
    }

    async Task OpenScenarioView(int id)
    {
        if (Data.Story.GetSingleScenario(id) is not { } scenario || Data.Card.GetCardData(scenario.leader_id) is not { } leader)
            return;
        SoundManager.PlaySE(SE.NewChapter);
        await Wait(scenario.title, 760, "AddScenarioClose", inside =>
        {
            inside.Top(44).Label(Home("SINGLE_STORY_OPEN_SCENARIO_MESSAGE", leader.name), 27);
            var figure = new Node("Leader", inside) { Anchor = Anchor.Bottom, Position = new(0, 20) };
            var puppet = new Puppet(figure) { HasShadow = true, TakesInput = false };
            _ = new Breath(puppet);
            _ = Run(() => puppet.Load(leader.AssetBundleCutin(), leader.AssetPuppet()));
        });
    }

    async Task Wait(string title, float height, string button, Action<Node> fill)
    {
        var panel = open = new Node("Panel", Node).Fill();
        var window = new Window(panel, title, height);
        window.Inside.Bottom(92).GoldButton(button, "Go on", "check", Close);
        fill(window.Inside.Rest());
        await Until(() => open is null);
        await new Group(panel) { TakesInput = false }.Fade(0, 0.2f);
        panel.Destroy();
    }
}
