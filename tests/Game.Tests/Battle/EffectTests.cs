using System.Numerics;
using QaGameLib.BattleCore;
using static Morvesk.Tests.InteractiveBattle;

namespace Morvesk.Tests;

/// <summary>When numbers change and units move while an ability's effect is shown.</summary>
public sealed class EffectTests
{
    [Fact]
    public void Damage_appears_with_the_remaining_health_and_the_effect_ends_on_time()
    {
        using var battle = PlayToFirstTurn();
        var unit = battle.Manager.GetMyLeader();
        var change = new QaValue(unit.qaUnit.Copy());
        change.hpDown = change.units!.Damage(2);
        var show = Play(battle, new() { duration = 1, damageTime = 20, changeStatusTime = 20, AudioId = [SE.LightSword, SE.Stamp], AudioTime = [0, 130] }, unit, change);

        Assert.Contains($"effect {SE.LightSword}", battle.Test.Sounds);
        battle.Test.RunSeconds(0.15);
        Assert.DoesNotContain("-2", battle.Test.Texts);
        battle.Test.RunSeconds(0.1);
        Assert.Contains("-2", battle.Test.Texts);
        Assert.Equal(change.units.HP(), unit.NowHP);
        battle.Test.RunSeconds(0.7);
        Assert.False(show.IsDone);
        battle.Test.RunSeconds(0.1);
        Assert.True(show.IsDone);
        battle.Test.RunSeconds(1);
        Assert.DoesNotContain($"effect {SE.Stamp}", battle.Test.Sounds);
    }

    [Fact]
    public void A_quick_player_chooses_the_next_unit_while_an_effect_is_still_seen()
    {
        using var battle = PlayToFirstTurn();
        var (unit, commands) = (battle.Manager.GetMyLeader(), battle.Stage.Get<BattleCommandManager>());
        var strike = Array.Find(battle.Stage.SD.sd_AbilityEffect, static effect => effect.asset == "strike")!;
        battle.Game.AddTL(new(TL_Type.ABILITY) { user = battle.Game.data.myActor, what = strike.ID, values = [new(unit.qaUnit.Copy())] });
        commands.Add(battle.Game.GetResult());
        battle.Test.RunSeconds(0.3);
        battle.Test.Tap(GetNodeName(unit.previousPos));
        Assert.False(commands.EndCommand());
        Assert.Same(unit, battle.Manager.selectedunitparam);
    }

    [Fact]
    public void Riders_can_be_chosen_before_they_are_seen()
    {
        using var battle = PlayToFirstTurn("Wei Light Horse");
        var (riders, cell) = (battle.EndTurnsUntilPlayable("Wei Light Horse"), battle.Me.PutSpaces()[^1]);
        battle.Test.DragTo(GetNodeName(riders), GetNodeName(cell));
        battle.Test.Tap(GetNodeName(cell));
        var chosen = battle.Manager.selectedunitparam!;
        Assert.Same(riders, chosen.qaUnit);
        Assert.False(chosen.IsModelVisible);
        Assert.True(battle.Stage.Get<BattleField>().HasTargets);
    }

    [Fact]
    public void The_brackets_return_to_the_unit_that_was_chosen_while_another_one_marched()
    {
        using var battle = PlayToFirstTurn();
        var (leader, chosen) = (battle.Manager.GetMyLeader(), battle.Me.board.First(unit => unit.role != UNIT_ROLE.LEADER));
        battle.Test.Tap(GetNodeName(chosen.pos));
        battle.Game.AddTL(new(TL_Type.MOVE) { user = Actor.PLAYER, values = [new(leader.qaUnit.Copy()) { move = leader.previousPos }] });
        battle.Stage.Get<BattleCommandManager>().Add(battle.Game.GetResult());
        battle.Test.RunSeconds(2);
        Assert.Equal(battle.Stage.Get<BattleField>().GetBattleFiledPosition(chosen.pos), battle.Test.Find("Chosen").WorldPosition);
    }

    [Fact]
    public void A_fight_caused_by_an_effect_leaves_the_lit_cells_usable()
    {
        using var battle = PlayToFirstTurn();
        var (attacker, target) = (battle.Manager.GetMyLeader(), battle.Manager.GetLeader(Actor.ENEMY));
        var unit = battle.Me.board.First(unit => unit.role != UNIT_ROLE.LEADER && unit.actCnt > 0);
        var cell = unit.EnableRange().First(entry => entry is { type: RANGE_TYPE.MOVE, status: RANGE_STATUS.ENABLE }).Pos;
        battle.Game.AddTL(new(TL_Type.DAMAGE) { user = Actor.PLAYER, what = (int)FightKind.Forced, values = [new(attacker.qaUnit.Copy()), new(target.qaUnit.Copy())] });

        battle.Test.Tap(GetNodeName(unit.pos));
        battle.Stage.Get<BattleCommandManager>().Add(battle.Game.GetResult());
        battle.Test.RunSeconds(0.5);
        battle.Test.Tap(GetNodeName(cell));
        battle.Test.Tap(GetNodeName(cell));

        Assert.Equal(cell, Assert.IsType<OpMove>(Assert.Single(battle.TakeNewOperations())).p);
    }

    [Fact]
    public void Nothing_is_shown_twice_while_the_clock_stands_still()
    {
        using var battle = PlayToFirstTurn();
        var unit = battle.Manager.GetMyLeader();
        battle.Stage.Clock.Scale = 0;
        Play(battle, new() { duration = 1, AudioId = [SE.Stamp], AudioTime = [0] }, unit, new(unit.qaUnit.Copy()));
        battle.Test.RunFrames(5);
        Assert.Single(battle.Test.Sounds, $"effect {SE.Stamp}");
    }

    [Theory]
    [InlineData(null)]
    [InlineData(2)]
    public void An_attack_bonus_is_heard_once_with_or_without_a_number(int? gain)
    {
        using var battle = PlayToFirstTurn();
        var unit = battle.Manager.GetMyLeader();
        Play(battle, new() { duration = 1, stateTime = 30, AudioId = [SE.AttackUp], AudioTime = [0] }, unit, new(unit.qaUnit.Copy()) { atkUp = gain });
        battle.Test.RunSeconds(1);
        Assert.Single(battle.Test.Sounds, $"effect {SE.AttackUp}");
    }

    [Fact]
    public void A_unit_held_by_the_ground_is_seen_to_be_held()
    {
        using var battle = new ScenarioScreen("""
            player
              "Liu Bang" c6
            enemy
              "Xiang Yu" c1
              "Chu Lancers" d2
            ground
              4 d2

            end turn
            """);
        Assert.Contains($"effect {SE.Rain}", battle.Test.Sounds);
    }

    [Fact]
    public void Strengthening_and_healing_at_once_is_shown_as_one_effect()
    {
        using var battle = new ScenarioScreen("""
            player points 9
              "Liu Bang" c6
              "Zhao Yun" c4
              "Guan Ying" hand
            enemy
              "Xiang Yu" c1
              "Chu Spearmen" c3

            play "Guan Ying" b6
            """);
        Assert.Single(battle.Test.Sounds, $"effect {SE.AttackUp}");
    }

    [Fact]
    public void Nothing_of_an_effect_stays_on_the_stage()
    {
        using var battle = PlayToFirstTurn();
        var (unit, world) = (battle.Manager.GetMyLeader(), battle.Stage.Get<CameraUtil>().World);
        battle.Stage.Get<ParticlePlayer>().LoadParticle(new() { name = "leaf", picture = "fx-leaf", size = 30, life = 50 });
        Play(battle, new() { duration = 1, particleObjName = ["leaf"], effectTime = [0], position = [[0, 1, 0]], rotation = [[0, 0, 45]] }, unit, new(unit.qaUnit.Copy()));
        battle.Test.RunSeconds(0.2);
        Assert.NotNull(world.Find("fx-leaf"));
        battle.Test.RunSeconds(3);
        // Water on the board goes on rippling.
        Assert.DoesNotContain(world.Children, node => node.Name == "Effect" && node.Find("fx-ring") is null);
    }

    [Fact]
    public void A_pushed_unit_stands_in_the_middle_of_the_cell_behind()
    {
        using var battle = PlayToFirstTurn();
        var unit = battle.Manager.GetMyLeader();
        var home = unit.previousPos;
        var target = home with { y = home.y - 1 };
        Play(battle, new() { duration = 1, moveTime = 10 }, unit, new(unit.qaUnit.Copy()) { move = target });
        battle.Test.RunSeconds(1.1);
        Assert.Equal(target, unit.previousPos);
        Assert.True(Vector3.Distance(battle.Stage.Get<UnitSpawnController>().GetFeetPosition(target), unit.GetFigure().Node.WorldPosition) < 0.001f);
    }

    [Fact]
    public void A_unit_folded_into_a_card_stands_upright_again_when_it_comes_back()
    {
        using var battle = PlayToFirstTurn();
        var unit = battle.Manager.GetMyLeader();
        battle.Stage.Run(unit.View.Fold);
        battle.Test.RunSeconds(1);
        unit.ViewModel(false);
        unit.ViewModel(true);
        Assert.Equal(Vector3.One, unit.GetFigure().Node.Find("Body")!.Scale);
    }

    [Fact]
    public void Every_scene_and_blow_named_in_the_data_exists()
    {
        using var battle = PlayToFirstTurn();
        var (data, scenes) = (battle.Stage.SD, Cutscenes.Build(new Node("Shows", battle.Stage.Root)));
        Assert.Empty(data.sd_Stage.Select(stage => stage.cutscene).Except(scenes.Keys));
        Assert.Empty(data.sd_Model.SelectMany(model => new[] { model.effect_unit, model.effect_unit_trail }).Where(name => name.Length > 0).Except(EffectTable.Names));
    }

    static Routine Play(InteractiveBattle battle, AbilityPlayBase timeline, UnitParams unit, QaValue change) =>
        battle.Stage.Run(() => battle.Stage.Get<PlayEffectAbility>().PlayingAbility(timeline, new(change, unit), null!));
}
