namespace Morvesk.Tests;

public class AbilityBannerTests
{
    [Fact]
    public void A_banner_can_be_read_to_its_end_though_the_last_one_is_only_half_over()
    {
        using var battle = new WrittenScreen("""
            player
              "Zhuge Liang" c6
              "Guan Yu" b6
            enemy
              "Xiang Yu" c1
            """);
        var banner = battle.Stage.One<AbilityStatus>();
        var node = battle.Test.Find("AbilityStatus");

        banner.SetAbilityData(battle.On(2, 5), battle.On(2, 5).qaUnit.abilities[0].sdata);
        battle.Test.Seconds(0.5);
        banner.SetAbilityData(battle.On(1, 5), battle.On(1, 5).qaUnit.abilities[0].sdata);
        battle.Test.Seconds(2.2);
        Assert.Equal((370, 1), (node.Position.Y, node.Get<Group>()!.Opacity));
        Assert.Contains("Guan Yu", node.GetAll<Text>().Select(text => text.Value));

        battle.Test.Seconds(0.5);
        Assert.Equal(0, node.Get<Group>()!.Opacity);
    }
}
