using Morvesk.Arena.Scenarios;
using QaGameLib.BattleCore;

namespace Morvesk.Tests;

/// <summary>The list of skills and states, as any screen opens it.</summary>
public class SkillMenuTests
{
    [Theory]
    [InlineData("Zhuge Liang", "ability_0 state_1 ability_2 formation_3 state_4")] // the Wooden Ox, and Paralysis from the Eight Gates
    [InlineData("Chu Spearmen", "")]
    public void A_card_lists_its_skills_and_all_that_they_mention(string name, string entries)
    {
        using var test = GameStage.Start();
        var data = SDataPool.Of(test.Stage.SD);
        var card = data.ROOT.sd_Card.First(card => card.name == name);

        test.SetScene(SceneName.SceneGameMenuSkill, new MenuSendData { ability = card.Abilities(data), formation = card.Formations(data) });

        Assert.Equal(entries, string.Join(' ', GetEntries(test)));
    }

    [Fact]
    public void Skills_are_listed_under_the_time_when_they_act()
    {
        using var test = GameStage.Start();
        var data = SDataPool.Of(test.Stage.SD);

        test.SetScene(SceneName.SceneGameMenuSkill, new MenuSendData { ability = data.ROOT.sd_Card.First(card => card.name == "Zhuge Liang").Abilities(data) });

        Assert.Contains("At the start of your turn\nGain 1 point.", test.Texts);
    }

    [Fact]
    public void A_state_that_several_skills_bring_is_explained_once_and_again_where_it_is_in_force()
    {
        using var test = GameStage.Start();
        var unit = new Scenario("""
            game
            player
              "Zhuge Liang" c6 paralysis
            enemy
              "Xiang Yu" c1
            """, () => test.Stage.SD).Find("c6");

        test.SetScene(SceneName.SceneGameMenuSkill, new MenuSendData { formation = [.. unit.formations, .. unit.formations], state = [.. unit.states] });

        Assert.Equal("state_0 formation_1 state_2 formation_3", string.Join(' ', GetEntries(test)));
    }

    [Fact]
    public void A_unit_held_by_the_ground_explains_why_on_the_panel_and_in_the_list()
    {
        using var battle = new ScenarioScreen("""
            player
              "Liu Bang" c6
              "Han Spearmen" c4
            enemy
              "Xiang Yu" c1
            ground
              4 c4
            """);
        const string Meaning = "Whoever starts a turn in it is rooted to the spot and cannot act.";
        battle.Stage.Get<UnitStatus>().SetUnitParams(battle.GetUnit(2, 3));
        Assert.Contains(battle.Test.Texts, static text => text.Contains(Meaning));
        battle.Test.AddScene(SceneName.SceneGameMenuSkill, battle.Stage.Get<UnitStatus>().GetMenuData);
        Assert.Contains(Meaning, battle.Test.Texts);
    }

    static IEnumerable<string> GetEntries(TestStage test) =>
        test.Root.GetAllInChildren<UIDetail>().Select(entry => entry.Node.Name).OrderBy(name => int.Parse(name[(name.IndexOf('_') + 1)..]));
}
