namespace Morvesk.Gallery;

/// <summary>The map of every story, as a player who has just reached a stage finds it.</summary>
static class StoriesPage
{
    public static void Build(Node page)
    {
        var (stage, list) = (page.Stage, page.Parchment().ScrollList());
        stage.Scenes.Define(SceneName.SceneSelectLeader, static node => new Redirect(node, "Stories"));
        stage.DATA.pc = new() { tutorial_id = TutorialStep.TUTORIAL_FINISH };
        foreach (var story in stage.SD.sd_SingleScenario)
        {
            list.Label(story.title, 23);
            var row = list.Row(4);
            foreach (var storyStage in Array.FindAll(stage.SD.sd_SingleStage, row => row.scenario_id == story.ID))
                row.FlatButton($"Button_{storyStage.ID}", $"{storyStage.ID}", "", () => Open(storyStage), width: 76, height: 60);
        }

        void Open(staticdata.SingleStage storyStage)
        {
            stage.DATA.user_play_data = [new() { story_id = storyStage.ID, status = StoryState.New }];
            stage.SingleStatus.selectscenario = storyStage.scenario_id;
            stage.Instance<SceneManager>().AddScene(SceneName.SceneStory, new StoryParts.STORYPARAMS(storyStage.leader_id, StoryParts.StoryProg.reset, 0));
        }
    }
}
