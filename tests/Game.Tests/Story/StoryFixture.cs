using static Morvesk.StoryParts;

namespace Morvesk.Tests;

/// <summary>The screen of the first story, and a server that says what the test wants.</summary>
sealed class StoryFixture : IDisposable
{
    public StoryFixture()
    {
        var stage = Test.Stage;
        stage.Register(new HttpClient(Server));
        stage.DefineURL.GAMESERVER_URL = "http://localhost/";
        (stage.RPCClient.nativesettionid, stage.RPCClient.SSK) = (ScriptedServer.Session, ScriptedServer.Key);
        stage.DATA.pc = new() { tutorial_id = TutorialStep.TUTORIAL_FINISH };
        Stages = Array.FindAll(stage.SD.sd_SingleStage, static row => row.scenario_id == 1);
    }

    public TestStage Test { get; } = GameStage.Start();

    public ScriptedServer Server { get; } = new();

    public staticdata.SingleStage[] Stages { get; }

    public StoryMenuScrollView List => Test.Root.GetAllInChildren<StoryMenuScrollView>().First();

    public StoryMapContorller Map => Test.Root.GetAllInChildren<StoryMapContorller>().First();

    public void Dispose() => Test.Dispose();

    /// <summary>Opens the screen for a player who has come this far.</summary>
    /// <param name="status">The <see cref="StoryState"/> of the farthest stage.</param>
    public void Open(int farthest, int status = StoryState.New)
    {
        Test.Stage.DATA.user_play_data = [new() { story_id = Stages[farthest].ID, status = status }];
        Test.Stage.SingleStatus.selectscenario = 1;
        Test.SetScene(SceneName.SceneStory, new STORYPARAMS(Stages[0].leader_id, StoryProg.reset, 0));
        WaitUntilSettled();
    }

    public string GetCellName(int index) => $"{StoryMenuScrollViewCell.BUTTON_MENU}-{Stages[index].ID}-{index}";

    /// <summary>Until list and map stand still.</summary>
    public void WaitUntilSettled()
    {
        Test.RunSeconds(0.2);
        Test.RunUntil(() => List.IsSettled && !Map.IsMoving);
        Test.RunSeconds(0.6);
    }
}
