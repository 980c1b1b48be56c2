namespace Morvesk.Gallery;

/// <summary>The land of every story, as a player who has just reached a stage finds it.</summary>
static class StoriesPage
{
    public static void Build(Node page)
    {
        var (stage, list) = (page.Stage, page.Parchment().Scroll());
        stage.Scenes.Define(SceneName.SceneSelectLeader, static node => new WayBack(node, "Stories"));
        stage.DATA.pc = new() { tutorial_id = TutorialStep.TUTORIAL_FINISH };
        foreach (var story in stage.SD.sd_SingleScenario)
        {
            list.Label(story.title, 23);
            var row = list.Row(4);
            foreach (var reached in Array.FindAll(stage.SD.sd_SingleStage, row => row.scenario_id == story.ID))
                row.FlatButton($"Button_{reached.ID}", $"{reached.ID}", "", () => Open(reached), width: 76, height: 60);
        }

        void Open(staticdata.SingleStage reached)
        {
            stage.DATA.user_play_data = [new() { story_id = reached.ID, status = StoryState.New }];
            stage.SingleStatus.selectscenario = reached.scenario_id;
            stage.Instance<SceneManager>().AddScene(SceneName.SceneStory, new StoryParts.STORYPARAMS(reached.leader_id, StoryParts.StoryProg.reset, 0));
        }
    }
}
