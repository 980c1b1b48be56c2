namespace Morvesk.Tests;

/// <summary>Everything at once: screens that open, close, fail and replace each other while others are on their way.</summary>
public sealed class ScreenStormTests
{
    static readonly string[] Ids = ["SceneLogo", "SceneSettings", "SceneHelp", "SceneCardList", "SceneTerms"];

    [Fact]
    public void After_any_storm_the_next_screen_opens_alone() => Assert.All(Enumerable.Range(0, 40), Storm);

    static void Storm(int seed)
    {
        using var test = GameStage.Start(allowErrors: true);
        var random = new Random(seed);
        var scenes = test.SceneManager;
        foreach (var id in Ids)
            test.Define(id, node => new RestlessScreen(node, random, PickId));
        test.Define("SceneTitle", node => new SampleScreen(node));

        for (var i = 0; i < 60; i++)
        {
            switch (random.Next(8))
            {
                case 0:
                    scenes.SetScene(PickId());
                    break;
                case 1 or 2:
                    scenes.AddScene(PickId());
                    break;
                case 3:
                    scenes.RemoveScene(PickId());
                    break;
                case 4:
                    test.DialogManager.SetCommon("EXCEPTION_ERROR");
                    break;
                case 5:
                    test.DialogManager.Press("Button_C");
                    break;
                default:
                    test.Back();
                    break;
            }
            test.RunFrames(random.Next(12));
        }
        test.DialogManager.Close();
        test.SetScene("SceneTitle");
        test.RunSeconds(2);
        test.WaitFor("SceneTitle");
        Assert.Equal("SceneTitle", string.Join(", ", test.Stage.Scenes.Loaded.Select(scene => scene.Name)));
        Assert.Empty(test.Journal.Where(entry => entry.Error is not null and not Failure { Message: "restless" }).Select(entry => entry.Error));

        string PickId() => Ids[random.Next(Ids.Length)];
    }

    sealed class RestlessScreen(Node node, Random random, Func<string> pickId) : SceneBase(node)
    {
        protected override async Task BeforeInitializeScreen()
        {
            if (random.Next(3) == 0)
                await LoadPartsAsync();
            await Act();
        }

        protected override void InitializeScreen()
        {
            if (random.Next(6) == 0)
                SceneManager.RemoveScene(SceneID);
        }

        protected override Task InitializeScreenCoroutine() => Act();

        public override Task OnBack() => Act();

        async Task Act()
        {
            await Seconds(random.Next(3) * 0.05f);
            switch (random.Next(12))
            {
                case 0:
                    throw new Failure("restless");
                case 1:
                    await SceneManager.AddSceneCoroutine(pickId());
                    break;
                case 2:
                    SceneManager.SetScene(pickId());
                    break;
                case 3:
                    SceneManager.RemoveScene(SceneID);
                    break;
                case 4:
                    await DialogManager.SetCommonAsync("EXCEPTION_ERROR");
                    break;
            }
            await Seconds(random.Next(2) * 0.05f);
        }
    }
}
