namespace Morvesk.Tests;

public sealed class ScenePresentsTests : IDisposable
{
    readonly TestStage test = GameStage.Start();

    public ScenePresentsTests()
    {
        test.Define("SceneHomePresent", node => new ScenePresents(node));
        test.Stage.DATA.user_present =
        [
            new() { present_id = 7, present_text = "Coin", item_num = 300 }, new() { present_id = 8, present_text = "Pack", item_num = 1 },
        ];
        test.SetScene("SceneHomePresent");
    }

    public void Dispose() => test.Dispose();

    [Fact]
    public void A_taken_present_leaves_the_list()
    {
        test.Tap("Button_Receive_7");
        Assert.DoesNotContain("Coin × 300", test.Texts);
        Assert.Contains("Pack × 1", test.Texts);
        Assert.Equal(["effect 2015"], test.Sounds);
    }

    [Fact]
    public void Presents_are_given_up_only_after_a_question()
    {
        test.Tap("Button_GiveUp");
        test.AnswerDialog("Button_L");
        Assert.Contains("Pack × 1", test.Texts);

        test.Tap("Button_GiveUp");
        test.AnswerDialog("Button_R");
        Assert.Contains("Nothing waits for you today.", test.Texts);
    }
}
