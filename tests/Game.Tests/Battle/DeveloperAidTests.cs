namespace Morvesk.Tests;

public class DeveloperAidTests
{
    [Fact]
    public void Every_card_gets_the_skill_and_the_formation_that_are_to_be_tried()
    {
        using var test = GameStage.Start(data => data.sd_Card = [new() { ID = 1, ability = [7, 8], formation = [9] }, new() { ID = 2 }]);
        test.Define(SceneName.DebugGameMenu, static node => new SceneGameDebugMenu(node));
        test.SetScene(SceneName.DebugGameMenu);
        var (ability, formation) = (test.Stage.SD.sd_Ability[0].ID, test.Stage.SD.sd_Formation[^1].ID);

        test.Tap($"Button_Ability_{ability}");
        test.Root.GetAllInChildren<ScrollController>().Single().ScrollVerticalPositionUpdate(0);
        test.RunFrames();
        test.Tap($"Button_Formation_{formation}");
        Assert.Equal([[ability, 8], [ability]], test.Stage.SD.sd_Card.Select(card => card.ability));
        Assert.All(test.Stage.SD.sd_Card, card => Assert.Equal([formation], card.formation));
    }

    [Fact]
    public void One_field_at_a_time_lies_behind_the_board()
    {
        using var battle = new ScenarioScreen("""
            player
              "Zhuge Liang" c6
            enemy
              "Xiang Yu" c1
            """);
        var debugManager = new BattleDebugManager(battle.Stage.Get<BattleLayers>().Overlay) { debug = true };
        battle.Test.Run(debugManager.AllStageSetAsync);
        debugManager.StageScrollActive();
        battle.Test.RunFrames(2);
        battle.Test.Tap("stage_3");
        debugManager.StageButton("stage_2");

        var visible = battle.Stage.Get<BattleLayers>().Background.GetAllInChildren<Image>().Where(image => image.IsActive && image.Node.Size.Y > 1000);
        Assert.Equal(battle.Test.Stage.SD.sd_Stage.Select(stage => stage.gra_id).Distinct().Count(),
            battle.Test.Find("Stages").GetAllInChildren<PushButton>().Count());
        Assert.Single(visible);
    }
}
