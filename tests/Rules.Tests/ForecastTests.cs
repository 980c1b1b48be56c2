using Morvesk.Arena.Scenarios;
using Morvesk.Content.Data;

namespace Morvesk.Rules.Tests;

public class ForecastTests
{
    /// <summary>"dealt" and "taken" are followed by the damage, and by a cross if it kills; -1 means that nobody strikes.</summary>
    [Theory]
    [InlineData("Swords b4", "Spears b3", "dealt 3† taken 2")]
    [InlineData("Swords b4 1/1", "Spears b3", "dealt 1 taken 2†")]
    [InlineData("Riders b4", "Spears b3", "dealt -1 taken 2†, they strike first")]
    [InlineData("Spears b4 3/1", "Riders b3", "dealt 3† taken -1, we strike first")]
    [InlineData("Spears b4 3/1", "Riders b3 3/9", "dealt 3 taken 3†, we strike first")]
    [InlineData("Riders b4 3/3", "Spears b3 2/3", "dealt 3† taken 2, they strike first")]
    [InlineData("Swords b4 ambush", "Spears b3", "dealt 3† taken -1, from ambush")]
    [InlineData("Swords b4", "Spears b3 paralysis", "dealt 3† taken -1")]
    [InlineData("Swords b4 paralysis", "Spears b3", "dealt -1 taken 2")]
    [InlineData("Swords b4", "Spears b3 shield", "dealt 0 taken 2")]
    [InlineData("Swords b4", "Spears b3 armour=2", "dealt 1 taken 2")]
    [InlineData("Swords b4", "Spears b3 rattan", "dealt 2 taken 2")]
    [InlineData("Archers b5", "Spears b3", "dealt 2 taken -1, shot")]
    [InlineData("Archers b5 2/9", "Engine b3 4/9", "dealt 2 taken 4, shot")]
    [InlineData("Archers b5 2/9", "Mounted b3 2/9", "dealt 2 taken 2, shot")] // a unit that could ride there can shoot there as well
    [InlineData("Archers b5", "Spears b3 arrow-ward", "dealt 0 taken -1, shot")]
    public void Foretells(string attacker, string defender, string forecast)
    {
        var (battle, unit, enemy) = CreateFight(attacker, defender);
        var before = battle.GameHash();
        var prediction = unit.GetPredictionData(enemy);
        Assert.Equal(forecast, Text(prediction));
        Assert.Equal(before, battle.GameHash());
    }

    [Theory]
    [InlineData("swords", "c4", "move Attacker c3")]
    [InlineData("archers", "c5", "shoot Attacker Target")]
    public void What_is_foretold_comes_true_on_every_ground(string type, string cell, string attack) => Assert.All(
        GameData.Build().sd_BoardObject.Where(ground => ground.move == 1), ground =>
        {
            var scenario = new Scenario($"""
                game
                card Attacker {type} 3/9
                card Target archers 2/9
                player
                  "Liu Bang" c6
                  Attacker {cell}
                enemy
                  "Xiang Yu" c1
                  Target c3
                ground
                  {ground.ID} {cell} player holds 5
                  {ground.ID} c3 enemy holds 5
                {attack}
                """, GameData.Build);
            var (unit, enemy) = (scenario.Find("Attacker"), scenario.Find("Target"));
            var (forecast, own, other) = (unit.GetPredictionData(enemy), unit.HP(), enemy.HP());
            Assert.Null(scenario.Run());
            Assert.True((own - Math.Max(0, forecast.PlayerDamage), other - forecast.EnemyDamage) == (unit.HP(), enemy.HP()),
                $"{ground.name} changes a fight, and the forecast does not know: see QaUnitParam.Forecast.cs.");
        });

    [Theory]
    [InlineData("3/9", "3")]
    [InlineData("3/3", "3†")]
    [InlineData("3/1", "1†")] // nobody pricks the fallen
    [InlineData("9/4", "3")] // the fallen still prick
    [InlineData("3/9 shield", "2")]
    [InlineData("3/9", "0", "16 4")] // but not those felled by the attack itself
    [InlineData("3/9", "1", "2 1022 1 99 10000 0")] // nor those silenced by it
    [InlineData("3/9", "0", "2 1029 1 99 10000 0")]
    public void Spikes_are_foretold(string attacker, string damage, string effect = "16 0")
    {
        var scenario = new Scenario($"""
            card Spiked swords 1/4
              DEFENCE 22 sealed wound: 16 2
            card Schemer swords 3/9
              ATTACK 22: {effect}
            player
              Leader c6
              Schemer b4 {attacker}
            enemy
              Rival c1
              Spiked b3
            move Schemer b3
            """);
        var unit = scenario.Find("b4");
        var (forecast, health) = (unit.GetPredictionData(scenario.Find("b3")), unit.HP());
        Assert.Null(scenario.Run());
        Assert.Equal(damage, $"{Math.Max(0, forecast.PlayerDamage)}{(forecast.IsPlayerUnitDead ? "†" : "")}");
        Assert.Equal(damage, unit.status == UNIT_STATUS.FIELD ? $"{health - unit.HP()}" : damage.TrimEnd('†') + "†");
    }

    [Theory]
    [InlineData("Spears e3 guard", "Spears")]
    [InlineData("Spears e3 guard ambush", "Rival")] // nobody sees it yet
    public void Shows_the_guard_that_will_be_hit(string guard, string target)
    {
        var (_, unit, enemy) = CreateFight("Swords b2", "Rival b1 2/3", guard);
        var prediction = unit.GetPredictionData(enemy);
        Assert.Equal(target, prediction.EnemyUnit.sdata.name);
        // The leader lives on, so it strikes back.
        Assert.Equal(2, prediction.PlayerDamage);
    }

    [Fact]
    public void Foretells_the_shot_of_a_unit_that_cannot_ride_to_the_enemy()
    {
        var scenario = new Scenario("""
            player
              Leader c6
              Mounted b5
              Swords b4
            enemy
              Rival c1
              Spears b3
            """);
        Assert.Equal("dealt 2 taken -1, shot", Text(scenario.Find("b5").GetPredictionData(scenario.Find("b3"))));
    }

    /// <summary>A step onto the free cell d1, from where most are sent back to d2.</summary>
    [Theory]
    [InlineData("Swords c2", "Spears d2", "dealt 3† taken 2")]
    [InlineData("Swords e2 1/2", "Spears d2", "dealt 1 taken 2†")]
    [InlineData("Swords c2 1/3 charge", "Spears d2", "dealt 1 taken 2")]
    [InlineData("Swords c2 ambush", "Spears d2", "dealt 3† taken -1, from ambush")]
    [InlineData("Spears e1 2/1", "Riders d2 3/2", "dealt 2† taken -1, we strike first")]
    [InlineData("Swords c2", "Spears e2", null)]
    [InlineData("Swords d2", "Spears c2", null)]
    [InlineData("Riders e1", "Spears d2", null)] // they break through
    [InlineData("Swords c2", "Spears d2 ambush", null)] // nobody sees them yet
    public void Foretells_the_fight_after_being_sent_back_from_the_far_edge(string mover, string other, string? forecast)
    {
        var (battle, unit, enemy) = CreateFight(mover, other);
        var step = Array.Find(unit.EnableRange(), entry => entry.Pos == new Position(3, 0));
        var prediction = unit.FindOpponent(step) is { } opponent ? unit.GetPredictionData(opponent, step) : null;
        Assert.Equal(forecast, prediction == null ? null : Text(prediction));
        if (prediction == null)
            return;
        var healthLeft = (unit.HP() - Math.Max(0, prediction.PlayerDamage), enemy.HP() - prediction.EnemyDamage);
        Assert.True(battle.PostOperation(new OpMove(unit.uid, 3, 0)));
        Assert.Equal(healthLeft, (GetHealth(unit), GetHealth(enemy)));

        static int GetHealth(QaUnitParam unit) => unit.status == UNIT_STATUS.FIELD ? unit.HP() : 0;
    }

    [Theory]
    [InlineData("2 1043 99 99 10000 0")] // takes them over
    [InlineData("2 1007 99 99 10000 0")] // charms them
    [InlineData("34 1")] // ends their states
    [InlineData("16 2")] // hurts them
    public void Foretelling_an_attack_does_not_trigger_its_effects(string effect)
    {
        var scenario = new Scenario($"""
            card Schemer swords 3/3
              ATTACK 22: {effect}
            player
              Leader c6
              Schemer b4
            enemy
              Rival c1
              Spears b3 shield cover
            ground
              3 b3 enemy holds 5
            """);
        var before = DescribeBoard();
        scenario.Find("b4").GetPredictionData(scenario.Find("b3"));
        Assert.Equal(before, DescribeBoard());
        Assert.Empty(scenario.Battle.GetTimelines());

        string DescribeBoard() => string.Join('\n', scenario.Battle.data.field.Select(unit => $"{unit} {unit.HP()} {unit.states.Count}"));
    }

    [Theory]
    [InlineData("Swords b4", "Spears b3", true)]
    [InlineData("Swords b4", "Spears b3 2/4", false)]
    [InlineData("Swords b4", "Spears b3 shield", false)]
    [InlineData("Riders b4 99/9", "Spears b3 2/1", false)] // they strike first
    [InlineData("Spears b4 1/1", "Riders b3 9/50", true)] // strikes first
    public void The_computer_knows_whom_it_beats(string attacker, string defender, bool wins)
    {
        var (_, unit, enemy) = CreateFight(attacker, defender);
        Assert.Equal(wins, unit.IsDefeat(enemy));
    }

    static (QaGameManager, QaUnitParam, QaUnitParam) CreateFight(string attacker, string defender, string? other = null)
    {
        var rival = defender.StartsWith("Rival") ? "" : "\n  Rival c1";
        var scenario = new Scenario($"player\n  Leader c6\n  {attacker}\nenemy{rival}\n  {defender}" + (other == null ? "" : $"\n  {other}"));
        return (scenario.Battle, scenario.Find(attacker.Split(' ')[1]), scenario.Find(defender.Split(' ')[1]));
    }

    static string Text(QaPredictionData prediction) =>
        $"dealt {prediction.EnemyDamage}{(prediction.IsEnemyUnitDead ? "†" : "")} taken {prediction.PlayerDamage}{(prediction.IsPlayerUnitDead ? "†" : "")}"
        + (prediction.PlayerPriority == 1 ? ", we strike first" : prediction.PlayerPriority == 2 ? ", from ambush" : "")
        + (prediction.EnemyPriority == 1 ? ", they strike first" : "")
        + (prediction.IsIndirectAttack ? ", shot" : "");
}
