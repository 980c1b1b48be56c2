using QaGameLib.BattleCore;

namespace Morvesk.Tests;

public class AbilityBannerTests
{
    [Fact]
    public void A_banner_that_replaces_another_stays_for_its_full_time()
    {
        using var battle = new ScenarioScreen("""
            player
              "Zhuge Liang" c6
              "Guan Yu" b6
            enemy
              "Xiang Yu" c1
            """);
        var banner = battle.Stage.Get<AbilityStatus>();
        var node = battle.Test.Find("AbilityStatus");

        banner.SetAbilityData(battle.GetUnit(2, 5), battle.GetUnit(2, 5).qaUnit.abilities[0].sdata);
        battle.Test.RunSeconds(0.5);
        banner.SetAbilityData(battle.GetUnit(1, 5), battle.GetUnit(1, 5).qaUnit.abilities[0].sdata);
        battle.Test.RunSeconds(2.2);
        Assert.Equal((370, 1), (node.Position.Y, node.Get<Group>()!.Opacity));
        Assert.Contains("Guan Yu", node.GetAllInChildren<Text>().Select(text => text.Value));

        battle.Test.RunSeconds(0.5);
        Assert.Equal(0, node.Get<Group>()!.Opacity);
    }

    [Theory]
    [InlineData(5, false)]
    [InlineData(0, true)]
    public void A_banner_says_when_the_card_is_the_enemys(int row, bool isEnemy)
    {
        using var battle = new ScenarioScreen("""
            player
              "Liu Bang" c6
              "Battlefield Looters" b6
            enemy
              "Xiang Yu" c1
              "Battlefield Looters" b1
            """);
        battle.Stage.Get<AbilityStatus>().SetAbilityData(battle.GetUnit(1, row), battle.GetUnit(1, row).qaUnit.abilities[0].sdata);

        Assert.Equal(isEnemy, battle.Test.Texts.Any(text => text.StartsWith("The enemy's card says:")));
    }

    [Theory]
    [InlineData("Liu Bang", "Liu Bang has 2 points less")]
    [InlineData("Xiang Yu", "The opponent has 2 points less")] // the enemy leader has the same name
    public void An_enemys_card_names_the_player_by_their_leader(string leader, string expected)
    {
        using var battle = new ScenarioScreen($"""
            player
              "{leader}" c6
            enemy
              "Xiang Yu" c1
              "Li Si" b1
            """);
        battle.Stage.Get<AbilityStatus>().SetAbilityData(battle.GetUnit(1, 0), battle.GetUnit(1, 0).qaUnit.abilities[0].sdata);

        Assert.Contains(battle.Test.Texts, text => text.Contains(expected));
    }

    [Theory]
    [InlineData(Actor.ENEMY, 0, true)]
    [InlineData(Actor.PLAYER, 5, false)] // the player chose it
    public void A_formation_of_the_opponent_is_explained_after_it_has_been_shown(Actor side, int row, bool isExplained)
    {
        using var battle = new ScenarioScreen("""
            player
              "Liu Bang" c6
            enemy
              "Xiang Yu" c1
            """);
        var formation = battle.Stage.SD.sd_Formation[0];
        battle.Manager.game.AddTL(new(TL_Type.FORMATION_USER) { user = side, what = formation.ID, values = [new(battle.GetUnit(2, row).qaUnit.Copy())] });
        battle.Stage.Get<BattleCommandManager>().Add(battle.Manager.game.GetResult());

        battle.Test.RunSeconds(10);
        Assert.Equal(isExplained, battle.Test.Find("AbilityStatus").GetAllInChildren<Text>().Any(text => text.Value.EndsWith(formation.text)));
    }

    [Theory]
    [InlineData("Guan Yu")]
    [InlineData("Xu Chu")] // who has much to explain
    public void All_of_the_text_fits_on_the_banner(string hero)
    {
        using var battle = new ScenarioScreen($"""
            player
              "Zhuge Liang" c6
            enemy
              "Xiang Yu" c1
              "{hero}" b1
            """);
        battle.Stage.Get<AbilityStatus>().SetAbilityData(battle.GetUnit(1, 0), battle.GetUnit(1, 0).qaUnit.abilities[0].sdata);
        battle.Test.RunSeconds(0.5);

        var banner = battle.Test.Find("AbilityStatus");
        Assert.All(banner.GetAllInChildren<Text>(), text => Assert.InRange(text.Node.Bounds.Center.Y, banner.Bounds.Bottom + text.Node.Bounds.Height / 2, banner.Bounds.Top - text.Node.Bounds.Height / 2));
    }
}
