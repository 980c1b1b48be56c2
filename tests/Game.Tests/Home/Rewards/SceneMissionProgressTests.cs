using staticdata;

namespace Morvesk.Tests;

public sealed class SceneMissionProgressTests : IDisposable
{
    const int Open = 1, Secret = 2, Unknown = 3;

    readonly TestStage test = GameStage.Start(static data => data.sd_Mission =
    [
        new() { ID = Open, description = "March", required_value = 5 },
        new() { ID = Secret, description = "Hide", required_value = 5, progress_mask = 1 },
    ]);

    int closeCount;

    public void Dispose() => test.Dispose();

    [Theory]
    [InlineData(Open, 3, false, "3 / 5", "2 to go.")]
    [InlineData(Open, 5, false, "5 / 5", "Done! Take your reward under Missions.")]
    [InlineData(Open, 3, true, "5 / 5", "Done! Take your reward under Missions.")] // the server has counted more than it says
    [InlineData(Secret, 3, false, "Not yet", "2 to go.")]
    [InlineData(Secret, 5, false, "Done", "Done! Take your reward under Missions.")]
    public void A_page_shows_how_far_a_mission_is(int mission, int progress, bool isAchieved, string reached, string note)
    {
        Show(new advanced_missions { mission_id = mission, progress = progress, is_achieved = isAchieved });
        Assert.Empty(new[] { reached, note }.Except(test.Texts));
    }

    [Fact]
    public void Every_known_mission_has_a_page_and_the_last_one_closes_the_screen()
    {
        Show(new() { mission_id = Open }, new() { mission_id = Unknown }, new() { mission_id = Secret });
        Assert.Contains("March", test.Texts);
        test.Tap("Button_Close");
        test.RunUntil(() => test.Texts.Contains("Hide"));
        Assert.Equal(0, closeCount);
        test.Tap("Button_Close");
        test.RunUntil(() => closeCount > 0);
        test.RunSeconds(1);
        Assert.Equal((1, false), (closeCount, test.SceneManager.CheckScene(SceneName.SceneMissionProgress)));
    }

    void Show(params advanced_missions[] missions)
    {
        test.Stage.DATA.advanced_missions = missions;
        test.AddScene(SceneName.SceneMissionProgress, new MissionProgressParts(() => closeCount++));
    }
}
