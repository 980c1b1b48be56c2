using System.Numerics;
using Morvesk.Gallery;
using QaGameLib.BattleCore;
using static Morvesk.Tests.InteractiveBattle;

namespace Morvesk.Tests;

/// <summary>Figures march and strike in the time that the battle gives them, and units in ambush are nowhere to be seen.</summary>
public sealed class FigureTests
{
    [Theory]
    [InlineData(2, 4, 1, 2, false, 0.6f)]
    [InlineData(1, 4, 2, 2, false, 0.45f)] // already looks there
    [InlineData(2, 4, 2, 2, false, 0.4f)] // nobody turns to go straight ahead
    [InlineData(2, 4, 0, 2, true, 0.52f)]
    [InlineData(2, 4, 2, 3, true, 0)] // neighbours already stand where they fight
    public void Distance_and_turning_decide_how_long_a_march_takes(int x, int y, int toX, int toY, bool isApproach, float seconds)
    {
        using var battle = PlayToFirstTurn();
        var (actions, unit) = (battle.Stage.Get<UnitActionController>(), battle.Manager.GetMyLeader());
        var (from, to) = (new Position(x, y), new Position(toX, toY));
        battle.Stage.Get<UnitSpawnController>().SetUnitPosition(unit, from);
        var (start, positions) = (battle.Stage.Clock.Now, new List<Vector3>());

        var march = battle.Stage.Run(() => isApproach ? actions.BoradAttackMove(unit, false, from, to) : actions.BoradStraightMove(unit, [from, to]));
        battle.Test.RunUntil(() =>
        {
            positions.Add(unit.GetFigure().Node.WorldPosition);
            return march.IsDone;
        });

        Assert.Equal(seconds, battle.Stage.Clock.Now - start, 0.035);
        var direction = positions[^1] - positions[0];
        Assert.All(positions, position => Assert.True(Vector3.Cross(direction, position - positions[0]).Length() < 0.01f, $"{position} is not on the way"));
    }

    [Fact]
    public void A_leader_sent_back_from_the_far_edge_at_once_is_shown_where_it_steps_back_to()
    {
        using var battle = new ScenarioScreen("""
            player points 9
              "Liu Bang" c6
              "Han Spearmen" c1
              "Ji Xin" hand
            enemy
              "Xiang Yu" a1

            play "Ji Xin" b1
            """);
        battle.Test.RunSeconds(2);
        var (leader, cell) = (battle.Manager.GetMyLeader(), new Position(1, 1));
        Assert.Equal(cell, leader.GetCurrentPosition());
        Assert.Equal(battle.Stage.Get<UnitSpawnController>().GetFeetPosition(cell), leader.GetFigure().Node.WorldPosition);
    }

    [Theory]
    [InlineData("Spear", 60, 1)]
    [InlineData("Spear", 30, 1)]
    [InlineData("Sword", 60, 1)]
    [InlineData("Bow", 60, -0.06f)]
    [InlineData("Bow", 30, -0.06f)]
    [InlineData("Engine", 60, -0.04f)]
    public void A_blow_its_damage_and_the_recoil_happen_together(string weapon, int rate, float lungeFraction)
    {
        using var battle = new ScenarioScreen("""
            player
              "Liu Bang" c6
              "Han Spearmen" c4
            enemy
              "Xiang Yu" c1
              "Chu Spearmen" c3
            """, stage => stage.Assets.Source = new StickFigures(stage.Assets.Source!, weapon));
        var (test, own, enemy) = (battle.Test, battle.GetUnit(2, 3), battle.GetUnit(2, 2));
        test.FrameRate = rate;
        var change = new QaValue(enemy.qaUnit.Copy()) { hpDown = 2 };
        var startTime = 0.0;

        test.Stage.Run(async () =>
        {
            await NextFrame;
            startTime = test.Stage.Clock.Now;
            await test.Stage.Get<UnitActionPlayer>().PlayBoardBattle(new(new(own.qaUnit.Copy()), own), new(change, enemy), isLong: false);
        });
        test.RunUntil(() => GetLungeFraction(enemy) < 0 || test.Texts.Contains("-2"));
        Assert.Equal(0.5, test.Stage.Clock.Now - startTime, 0.1 / rate);
        Assert.Contains("-2", test.Texts);
        Assert.True(GetLungeFraction(enemy) < 0, "It is not thrown back.");
        Assert.Equal(lungeFraction, GetLungeFraction(own), 0.01f);
    }

    [Fact]
    public void Nothing_shows_where_the_opponent_lays_an_ambush_or_with_which_unit()
    {
        using var test = GameStage.Start();
        ScenarioBattle.Open(test.Stage, """
            game
            player
              "Liu Bang" c6
            enemy points 9
              "Xiang Yu" c1
              "Tunnel Diggers" hand
            end turn
            play "Tunnel Diggers" b1
            """);
        test.RunUntil(() =>
        {
            Assert.DoesNotContain(test.Stage.Root.GetAllInChildren<DraggingUnit>(), cursors => ((IDraggingUnit)cursors).ActiveCursor);
            Assert.DoesNotContain(test.Root.DescendantsAndSelf(), node => node.Name == "Effect");
            return test.Stage.Root.GetAllInChildren<ScenarioBattle>().Any(battle => battle.HasPlayedScenario);
        }, 60);
        Assert.True(test.Stage.Get<GameManager>().GetAllUnitsPos(new Position(1, 0))!.IsHiddenEnemy);
        test.RunSeconds(1);
        test.Tap("Button_BattleLog");
        test.RunUntil(() => test.Texts.Contains("Your opponent's turn"));
        Assert.DoesNotContain(test.Texts, text => text.Contains("Tunnel Diggers"));
    }

    [Fact]
    public void Nothing_gives_a_unit_in_ambush_away()
    {
        using var battle = new ScenarioScreen("""
            player
              "Liu Bang" c6
              "Han Spearmen" c4
            enemy
              "Xiang Yu" c1
              "Chu Spearmen" c3 ambush
              "Chu Lancers" a1
            """);
        var (test, field, hidden) = (battle.Test, battle.Stage.Get<BattleField>(), battle.GetUnit(2, 2));
        Assert.True(hidden.IsHiddenEnemy);

        test.Tap(GetNodeName(new Position(2, 3)));
        Assert.True(field.CheckMove(new(1, 3)));
        Assert.Equal(RANGE_TYPE.MOVE, field.CheckRange(new(2, 2)).type);
        Assert.Empty(GetVisibleNodeNames());

        test.Tap(GetNodeName(new Position(2, 4)));
        test.RunSeconds(0.5);
        test.Tap(GetNodeName(new Position(2, 2)));
        test.RunSeconds(0.5);
        Assert.DoesNotContain(hidden.GetCardData().name, test.Texts);
        Assert.Empty(GetVisibleNodeNames());

        // Its figure and all that hangs on it.
        IEnumerable<string> GetVisibleNodeNames() => test.Root.DescendantsAndSelf().Where(node => node.ActiveInTree && node.Name.EndsWith($"_{hidden.GetUID()}")).Select(node => node.Name);
    }

    [Theory]
    [InlineData("")]
    [InlineData(" 9/9")] // a unit that falls at once never strikes back
    public void A_unit_in_ambush_stays_hidden_until_the_animation_is_over(string strength)
    {
        using var test = GameStage.Start();
        ScenarioBattle.Open(test.Stage, $"""
            game
            player points 8
              "Liu Bang" c6
              "Han Spearmen" hand
            enemy
              "Xiang Yu" c1
              "Chu Spearmen" d6{strength} ambush
            play "Han Spearmen" d6
            """);
        var hasBeenShown = false;
        test.RunUntil(() =>
        {
            var isShowing = test.Root.DescendantsAndSelf().Any(node => node.Name == "Ambush");
            hasBeenShown |= isShowing;
            if (isShowing || !hasBeenShown)
                Assert.DoesNotContain(test.Stage.Root.GetAllInChildren<UnitFigure>(), figure => figure.Node.ActiveInTree && figure.Node.WorldPosition.X > 0);
            return test.Stage.Root.GetAllInChildren<ScenarioBattle>().Any(battle => battle.HasPlayedScenario);
        }, 60);
        Assert.True(hasBeenShown);
        Assert.True(test.Stage.Get<GameManager>().GetAllUnitsPos(new Position(3, 5))!.GetFigure().Node.ActiveInTree);
    }

    [Fact]
    public void A_fallen_unit_leaves_its_cell_to_the_one_that_felled_it()
    {
        using var test = GameStage.Start();
        ScenarioBattle.Open(test.Stage, """
            game
            player
              "Liu Bang" c6
              "Han Spearmen" b4
            enemy
              "Xiang Yu" c1
              "Chu Spearmen" b3 1/1
            move b4 b3
            """);
        test.RunUntil(() =>
        {
            var positions = test.Root.DescendantsAndSelf().Where(node => node.ActiveInTree && node.Name.StartsWith("ring"))
                .Select(node => node.WorldPosition).ToArray();
            Assert.Equal(positions.Distinct(), positions);
            return test.Stage.Root.GetAllInChildren<ScenarioBattle>().Any(battle => battle.HasPlayedScenario);
        }, 60);
    }

    [Theory]
    [InlineData("play \"Han Spearmen\" a6")]
    [InlineData("play \"Guan Yu\" d6")] // somebody lies in ambush there
    public void Numbers_are_never_seen_away_from_their_unit(string order)
    {
        using var test = GameStage.Start();
        ScenarioBattle.Open(test.Stage, $"""
            game
            player points 8
              "Liu Bang" c6
              "Han Spearmen" hand
              "Guan Yu" hand
            enemy
              "Xiang Yu" c1
              "Chu Spearmen" d6 ambush
            {order}
            """);
        test.RunUntil(() =>
        {
            foreach (var status in test.Stage.Root.GetAllInChildren<UnitModelStatus>().Where(status => status.Node.ActiveInTree))
            {
                var foot = test.Root.Find(status.Node.Name.Replace("Status", "Figure"))!.WorldPosition;
                Assert.True(Vector2.Distance(test.Stage.Get<CameraUtil>().Get3DTo2DPoint(foot), status.Node.Position) < 5, status.Node.Name);
            }
            return test.Stage.Root.GetAllInChildren<ScenarioBattle>().Any(battle => battle.HasPlayedScenario);
        }, 60);
    }

    [Fact]
    public void A_unit_returns_from_its_fight_before_it_moves_on()
    {
        using var battle = PlayToFirstTurn();
        var (unit, enemy, home) = (battle.Manager.GetMyLeader(), battle.Manager.GetLeader(Actor.ENEMY), battle.Manager.GetMyLeader().previousPos);
        var position = battle.Stage.Get<UnitSpawnController>().GetFeetPosition(home);
        battle.Game.AddTL(new(TL_Type.AFTER_BATTLE) { user = Actor.PLAYER, values = [new(unit.qaUnit.Copy()), new(enemy.qaUnit.Copy())] });
        battle.Stage.Get<BattleCommandManager>().Add(battle.Game.GetResult());
        unit.qaUnit.SetPosition(new(0, home.y));
        for (var frame = 0; frame < 90; frame++)
        {
            battle.Test.RunFrames();
            Assert.True(Vector3.Distance(position, unit.GetFigure().Node.WorldPosition) < 0.01f);
        }
    }

    [Theory]
    [InlineData("", false)]
    [InlineData("play \"Red Hare\" on c3", true)]
    public void A_unit_that_may_act_again_looks_fresh(string order, bool isFresh)
    {
        using var battle = new ScenarioScreen($"""
            player points 9
              "Liu Bang" c6
              "Han Spearmen" c4
              "Red Hare" hand
            enemy
              "Xiang Yu" c1

            move c4 c3
            {order}
            """);
        battle.Test.RunSeconds(1);
        Assert.Equal(isFresh, GetTint(battle.GetUnit(2, 2)) == GetTint(battle.GetUnit(2, 5)));

        static Color GetTint(UnitParams unit) => unit.GetFigure().Node.GetAllInChildren<Puppet>().Single().Tint;
    }

    [Fact]
    public void A_unit_that_tires_in_the_dark_looks_tired_in_the_light()
    {
        using var battle = PlayToFirstTurn();
        var (unit, puppet) = (battle.Manager.GetMyLeader(), battle.Manager.GetMyLeader().GetFigure().Node.GetAllInChildren<Puppet>().Single());
        var fresh = puppet.Tint;
        unit.ModelChangeColor(DefineColor.UNIT_PRE_ACTION);
        battle.Test.RunSeconds(0.2);
        unit.GetFigure().SetDimmed(true);
        battle.Test.RunSeconds(1);
        var dark = puppet.Tint;
        unit.GetFigure().SetDimmed(false);
        var tired = puppet.Tint;

        unit.ModelChangeColor(DefineColor.UNIT_POSS_ACTION);
        battle.Test.RunSeconds(1);
        Assert.Equal(fresh, puppet.Tint);
        Assert.True(dark.R < tired.R && tired.R < fresh.R, $"{dark}, {tired}, {fresh}");
        unit.ModelChangeColor(DefineColor.UNIT_PRE_ACTION);
        battle.Test.RunSeconds(1);
        Assert.Equal(tired, puppet.Tint);
    }

    [Fact]
    public void A_unit_that_returns_to_the_board_has_lost_its_marks()
    {
        using var battle = PlayToFirstTurn();
        var unit = battle.Manager.GetMyLeader();
        unit.HitMarkActive(taunt: false, range: false);
        unit.AddStateEffect(StateId.Otate, "shield", true);
        unit.SetUnitStatus(UNIT_STATUS.DESTROY);
        unit.SetUnitStatus(UNIT_STATUS.FIELD);
        battle.Test.RunFrames();
        Assert.DoesNotContain(unit.GetView().Status.Node.DescendantsAndSelf(),
            node => node.Name == "shield" || node is { Name: "HitMark", ActiveInTree: true });
    }

    [Fact]
    public void A_new_shield_stays_while_the_old_one_breaks()
    {
        using var battle = PlayToFirstTurn();
        var unit = battle.Manager.GetMyLeader();
        unit.AddStateEffect(StateId.Otate, "shield", true);
        unit.DestroyStateEffect(StateId.Otate);
        unit.AddStateEffect(StateId.Otate, "shield", true);
        battle.Test.RunSeconds(5);
        Assert.Single(unit.GetView().Status.Node.DescendantsAndSelf(), node => node.Name == "shield");
    }

    static float GetLungeFraction(UnitParams unit) => unit.GetFigure().Node.GetAllInChildren<PuppetAnimator>().Single().LungeFraction;
}
