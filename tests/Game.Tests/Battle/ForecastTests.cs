using QaGameLib.BattleCore;

namespace Morvesk.Tests;

/// <summary>What the plaques above the board say before an attack.</summary>
public class ForecastTests
{
    [Theory]
    [InlineData(0, "First, strikes – Second, strikes")] // spears against riders
    [InlineData(1, "strikes – strikes")]
    [InlineData(2, "strikes – ")] // a paralysed unit does not strike back
    public void Aiming_shows_which_unit_strikes_first_and_with_what(int column, string expected)
    {
        using var battle = new ScenarioScreen("""
            player
              "Liu Bang" c6
              "Chu Spearmen" a4
              "Chu Spearmen" b4
              "Chu Spearmen" c4
            enemy
              "Xiang Yu" e1
              "Chu Lancers" a3
              "Wu River Boatmen" b3
              "Chu Lancers" c3 paralysis
            """);
        var (attacker, target) = (battle.GetUnit(column, 3), battle.GetUnit(column, 2));
        var panel = battle.Stage.Get<CanvasForecastUI>();

        panel.SetActive(true);
        panel.SetUnitparams(attacker, target, attacker.qaUnit.GetPredictionData(target.qaUnit));

        Assert.Equal(expected, $"{Describe("Attacker")} – {Describe("Target")}");

        string Describe(string name)
        {
            var side = battle.Test.Find(name);
            var order = side.GetAllInChildren<Text>().Select(text => text.Value).Where(text => text is "First" or "Second");
            return string.Join(", ", side.DescendantsAndSelf().Any(node => node is { Name: "AttackType", ActiveInTree: true })
                ? order.Append("strikes") : order);
        }
    }

    /// <summary>Skills that begin with the attack count, where they are sure to change it.</summary>
    [Theory]
    [InlineData("Sword Dancers", "", "c3 2/4", 4, true, 2)]
    [InlineData("Zhang Liao", "", "c3 2/4", 5, true, 0)]
    [InlineData("Chu Spearmen", "", "c3 2/4", 2, false, 2)]
    [InlineData("Taishi Ci", "", "c3 2/4 shield", 4, true, 2)]
    [InlineData("Ma Chao", "", "b4 2/7", 6, false, 2)]
    [InlineData("Ma Chao", "", "b4 2/1", 1, true, -1)] // before anybody strikes
    [InlineData("Ma Chao", "", "b4 2/7 shield", 5, false, 2)]
    [InlineData("Stone Thrower", "", "c3 2/5", 5, true, 2)]
    [InlineData("Hua Mulan", "1028", "c3 2/4", 4, true, -1)] // a veteran
    public void What_is_foretold_comes_true(string name, string states, string enemy, int damageDealt, bool targetDies, int damageTaken)
    {
        using var battle = new ScenarioScreen($"""
            player
              "Liu Bang" c6
              "{name}" c4 {states}
            enemy
              "Xiang Yu" e1
              "Militia" {enemy}
            """);
        var (attacker, target) = (battle.GetCard(name).qaUnit, battle.Manager.GetEnemyParams().Player.board.First(unit => unit.role != UNIT_ROLE.LEADER));
        var forecast = attacker.GetPredictionData(target);
        Assert.Equal((damageDealt, targetDies, damageTaken), (forecast.EnemyDamage, forecast.IsEnemyUnitDead, forecast.PlayerDamage));

        var health = attacker.HP();
        battle.Post(new OpMove(attacker.uid, target.pos.x, target.pos.y));
        Assert.Equal((targetDies, health - Math.Max(0, damageTaken)), (target.status == UNIT_STATUS.DESTROY, attacker.HP()));
    }

    [Theory]
    [InlineData(0, true)] // somebody else stands behind them
    [InlineData(1, true)] // nobody does
    [InlineData(2, false)]
    public void A_charge_shows_which_unit_it_meets_first(int column, bool meetsSwords)
    {
        using var battle = new ScenarioScreen($"""
            player
              "Liu Bang" e6
              "Black Steed Riders" {"abc"[column]}4 charge
            enemy
              "Xiang Yu" e1
              "Village Volunteers" a2
              "Han Swordsmen" a3
              "Han Swordsmen" b3
            """);
        battle.Test.Tap($"Field_{column}_3");
        battle.Test.Tap($"Field_{column}_1");

        Assert.Equal(meetsSwords, battle.Test.Texts.Contains("Han Swordsmen"));
    }

    [Fact]
    public void A_unit_that_would_fall_before_it_strikes_is_marked_with_the_skull()
    {
        using var battle = new ScenarioScreen("""
            player
              "Liu Bang" e6
              "Black Steed Riders" b4
            enemy
              "Xiang Yu" e1
              "Han Spearmen" b3 3/4
            """);
        battle.Test.Tap("Field_1_3");
        battle.Test.Tap("Field_1_2");

        var loss = battle.Test.Find("Losses").GetAllInChildren<Text>().Single(text => text.Node.ActiveInTree && text.Value == "-3?");
        Assert.True(loss.Node.Bounds.Center.Y < battle.Test.Find("Field_1_2").Bounds.Bottom);
    }

    [Theory]
    [InlineData("", true)]
    [InlineData("ambush", false)]
    public void A_forecast_loss_does_not_cover_the_unit_behind_but_betrays_no_ambush(string state, bool isLow)
    {
        using var battle = new ScenarioScreen($"""
            player
              "Liu Bang" e6
              "Chu Spearmen" b5
            enemy
              "Xiang Yu" e1
              "Han Swordsmen" b4
              "Han Spearmen" b3 {state}
            """);
        battle.Test.Tap("Field_1_4");
        battle.Test.Tap("Field_1_3");

        var highest = battle.Test.Find("Losses").GetAllInChildren<Text>().Where(text => text.Node.ActiveInTree).Max(text => text.Node.Bounds.Center.Y);
        Assert.Equal(isLow, highest < battle.Test.Find("Field_1_2").Bounds.Bottom);
    }

    [Fact]
    public void Nobody_is_asked_to_strike_once_the_opponent_has_given_up()
    {
        using var battle = new ScenarioScreen("""
            player
              "Liu Bang" e6
              "Han Spearmen" b4
            enemy
              "Xiang Yu" b3
            """);
        battle.Test.Tap("Field_1_3");
        battle.Test.Tap("Field_1_2");
        Assert.True(battle.Stage.Get<CanvasForecastUI>().IsVisible);

        battle.Post(new OpRetire(Actor.ENEMY, 0));
        battle.Test.RunSeconds(1);
        Assert.False(battle.Stage.Get<CanvasForecastUI>().IsVisible);
    }

    [Fact]
    public void Nobody_is_asked_to_strike_once_a_duel_has_begun()
    {
        using var battle = new ScenarioScreen("""
            player points 9
              "Liu Bang" e6
              "Han Spearmen" b4
              "Xu Chu" hand
            enemy
              "Xiang Yu" e1
              "Chu Spearmen" b3
            """);
        battle.Post(new OpUseCard(battle.GetCard("Xu Chu").GetUID(), new(0, 5), null)); // challenges somebody once he stands there
        battle.Test.Tap("Field_1_3");
        battle.Test.Tap("Field_1_2");
        Assert.True(battle.Stage.Get<CanvasForecastUI>().IsVisible);

        battle.Test.RunUntil(() => !battle.Stage.Get<DraggingUnit>().TapCursorActive);
        Assert.False(battle.Stage.Get<CanvasForecastUI>().IsVisible);
    }

    [Fact]
    public void Long_names_stay_on_their_plaques()
    {
        const string name = "Tiger and Leopard Riders";
        using var battle = new ScenarioScreen($"""
            player
              "Liu Bang" c6
              "{name}" c4
            enemy
              "Xiang Yu" e1
              "{name}" c3
            """);
        var (attacker, target) = (battle.GetUnit(2, 3), battle.GetUnit(2, 2));
        var panel = battle.Stage.Get<CanvasForecastUI>();
        panel.SetActive(true);
        panel.SetUnitparams(attacker, target, attacker.qaUnit.GetPredictionData(target.qaUnit));
        battle.Test.RunSeconds(0.5);

        foreach (var side in (string[])["Attacker", "Target"])
        {
            var (plaque, text) = (battle.Test.Find(side), battle.Test.Find(side).DescendantsAndSelf().SelectMany(node => node.GetAllInChildren<Text>()).First(text => text.Value == name));
            Assert.InRange(text.Node.Bounds.Left, plaque.Bounds.Left, plaque.Bounds.Right);
            Assert.InRange(text.Node.Bounds.Right, plaque.Bounds.Left, plaque.Bounds.Right);
        }
    }
}
