namespace Morvesk.Gallery;

/// <summary>The land of every story, as who begins it finds it, and who has come to its last stage.</summary>
static class StoriesPage
{
    public static void Build(Node page)
    {
        var (stage, column) = (page.Stage, page.Column());
        stage.Scenes.Define(SceneName.SceneSelectLeader, static node => new WayBack(node, "Stories"));
        stage.DATA.pc = new() { tutorial_id = TutorialStep.TUTORIAL_FINISH };
        foreach (var story in stage.SD.sd_SingleScenario)
        {
            var stages = Array.FindAll(stage.SD.sd_SingleStage, row => row.scenario_id == story.ID);
            var row = column.Row(10);
            row.DarkButton($"Button_First_{story.ID}", story.title, "", () => Open(stages[0]), width: 400);
            row.DarkButton($"Button_Last_{story.ID}", "Last", "", () => Open(stages[^1]), width: 150);
        }

        void Open(staticdata.SingleStage reached)
        {
            stage.DATA.user_play_data = [new() { story_id = reached.ID, status = StoryState.New }];
            stage.SingleStatus.selectscenario = reached.scenario_id;
            stage.Instance<SceneManager>().AddScene(SceneName.SceneStory, new StoryParts.STORYPARAMS(reached.leader_id, StoryParts.StoryProg.reset, 0));
        }
    }
}
