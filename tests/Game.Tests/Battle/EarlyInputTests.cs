using QaGameLib.BattleCore;
using static Morvesk.Tests.InteractiveBattle;

namespace Morvesk.Tests;

/// <summary>The engine runs ahead of what is shown. A player who acts meanwhile means what is on the screen.</summary>
public sealed class EarlyInputTests
{
    [Fact]
    public void A_summoned_unit_can_be_targeted_before_it_is_seen()
    {
        using var battle = new ScenarioScreen("""
            player points 9
              "Liu Bang" c6
              "Yellow Turbans" hand
              "Medicine Gourd" hand
            enemy
              "Xiang Yu" c1
            """);
        battle.Test.DragTo(GetNodeName(battle.GetCard("Yellow Turbans").qaUnit), GetNodeName(new Position(1, 5)));
        var copy = battle.Manager.game.data.field.Last(unit => unit.sdata.name == "Yellow Turbans");
        Assert.Null(battle.Manager.GetAllUnitParamID(copy));
        battle.Test.DragTo(GetNodeName(battle.GetCard("Medicine Gourd").qaUnit), GetNodeName(copy.pos));
        Assert.Equal(copy.sdata.hp + 2, copy.HP());
    }

    [Fact]
    public void A_unit_that_was_just_played_can_be_targeted_behind_a_hat()
    {
        using var battle = new ScenarioScreen("""
            player points 9
              "Liu Bang" c6
              "Han Scouts" a4
              "Han Spearmen" hand
              "Medicine Gourd" hand
            enemy
              "Xiang Yu" e1
            """);
        var spearmen = battle.GetCard("Han Spearmen").qaUnit;
        battle.Test.DragTo(GetNodeName(spearmen), GetNodeName(new Position(2, 4)));
        battle.Test.Press(GetNodeName(battle.GetCard("Medicine Gourd").qaUnit));
        battle.Test.Move(battle.GetPointAbove(battle.GetCard("Liu Bang"), 1.4f) - battle.Stage.Pointer.Point);
        battle.Test.Release();
        Assert.Equal([(short)spearmen.uid], ((OpUseCard)battle.Manager.game.GetAllOperations()[^1]).tgs!.us);
    }

    [Fact]
    public void A_unit_not_yet_visible_does_not_take_what_is_meant_for_the_one_in_front()
    {
        using var battle = new ScenarioScreen("""
            player points 9
              "Liu Bang" c6
              "Han Archers" b4
              "Fan Kuai" c5
              "Guan Ping" c3
              "Han Spearmen" d5
              "Yellow Turbans" hand
              "Medicine Gourd" hand
            enemy
              "Xiang Yu" e1
            """);
        var target = battle.GetCard("Han Spearmen");
        battle.Test.DragTo(GetNodeName(battle.GetCard("Yellow Turbans").qaUnit), GetNodeName(new Position(2, 3)));
        Assert.Equal(new Position(3, 3), battle.Manager.game.data.field.Last(unit => unit.sdata.name == "Yellow Turbans").pos);
        battle.Test.Press(GetNodeName(battle.GetCard("Medicine Gourd").qaUnit));
        battle.Test.Move(battle.GetPointAbove(target, 1.3f) - battle.Stage.Pointer.Point);
        battle.Test.Release();
        Assert.Equal([(short)target.GetUID()], ((OpUseCard)battle.Manager.game.GetAllOperations()[^1]).tgs!.us);
    }

    [Fact]
    public void No_card_is_wasted_before_a_choice_of_cards_has_come()
    {
        using var battle = new ScenarioScreen("""
            player points 9
              "Liu Bang" c6
              "The Art of War" hand
              "The Art of War II" hand
              "Han Spearmen" deck
              "Han Archers" deck
              "Han Scouts" deck
              "Fan Kuai" deck
            enemy
              "Xiang Yu" c1
            """);
        foreach (var name in (string[])["The Art of War", "The Art of War II"])
            battle.Test.DragTo(GetNodeName(battle.GetCard(name).qaUnit), GetNodeName(new Position(2, 3)));
        Assert.Equal(UNIT_STATUS.HAND, battle.GetCard("The Art of War II").qaUnit.status);
        battle.Test.DragTo(GetNodeName(battle.GetCard("Liu Bang").qaUnit.pos), GetNodeName(new Position(2, 4))); // marching is allowed
        Assert.Equal(new Position(2, 4), battle.GetCard("Liu Bang").qaUnit.pos);
        battle.Test.RunUntil(() => battle.Stage.Get<TargetUI>().TapActive);
        battle.Manager.EndMyTurn(); // time is up
        Assert.False(battle.Stage.Get<TargetUI>().TapActive);
    }

    [Theory]
    [InlineData("Fan of the East Wind", "c4", 0)]
    [InlineData("Fan of the East Wind", "c5", -0.2f)] // the numbers, behind the hats of the lancers
    [InlineData("Fan of the East Wind II", "c4", 1.2f)] // the head, in front of the cell where the lancers will be
    public void A_pushed_unit_can_still_be_targeted_where_it_is_seen(string fan, string other, float height)
    {
        using var battle = new ScenarioScreen($"""
            player points 9
              "Liu Bang" c6
              "{fan}" hand
              "Poisoned Wine" hand
            enemy
              "Xiang Yu" e1
              "Chu Lancers" {other}
              "Ji Bu" c3
            """);
        var target = battle.GetCard("Ji Bu");
        battle.Test.DragTo(GetNodeName(battle.GetCard(fan).qaUnit), GetNodeName(target.qaUnit.pos));
        battle.Test.Press(GetNodeName(battle.GetCard("Poisoned Wine").qaUnit));
        battle.Test.Move(battle.GetPointAbove(target, height) - battle.Stage.Pointer.Point);
        battle.Test.Release();
        Assert.Equal(3, target.qaUnit.HP());
    }

    [Theory]
    [InlineData("Cauldron of Rice", "b1", "c1", 0)]
    [InlineData("Han Scouts", "b1", "c1", 0)]
    [InlineData("Cauldron of Rice", "c1", "b1", 1)] // by then the card has gone
    [InlineData("Han Scouts", "c1", "b1", 1)]
    public void A_card_that_is_just_being_played_keeps_nobody_from_the_cells_behind_it(string card, string own, string enemy, double holdSeconds)
    {
        using var battle = new ScenarioScreen($"""
            player points 9
              "Liu Bang" c6
              "Han Spearmen" {own}
              "{card}" hand
            enemy
              "Xiang Yu" e1
              "Chu Lancers" {enemy}
            """);
        var (attacker, target) = (battle.GetCard("Han Spearmen").qaUnit, battle.GetCard("Chu Lancers").qaUnit.pos);
        battle.Test.DragTo(GetNodeName(battle.GetCard(card).qaUnit), GetNodeName(new Position(0, 5)));
        battle.Test.RunUntil(() => battle.Stage.PaintOrder.FindVisualAt<HitArea>(battle.Test.Find("Field_2_0").Bounds.Center)?
            .Node.GetInParents<UnitView>() is not null, 2);
        battle.Test.Press(GetNodeName(attacker.pos));
        battle.Test.RunSeconds(holdSeconds);
        battle.Test.Move(battle.Test.Find(GetNodeName(target)).Bounds.Center - battle.Stage.Pointer.Point);
        battle.Test.Release();
        Assert.Equal(target, Assert.IsType<OpMove>(battle.Manager.game.GetAllOperations()[^1]).p);
    }

    [Fact]
    public void A_bomb_falls_where_one_of_the_players_units_has_made_room_for_it()
    {
        using var battle = new ScenarioScreen("""
            player points 9
              "Liu Bang" e6
              "Wei Light Horse" b4
              "Thunder-Fire" hand
            enemy
              "Xiang Yu" e1
            """);
        var (horse, freedCell) = (battle.GetCard("Wei Light Horse").qaUnit, new Position(1, 3));
        horse.TurnStart();
        battle.Test.DragTo(GetNodeName(freedCell), GetNodeName(new Position(1, 2)));
        Assert.NotEqual(freedCell, horse.pos);
        battle.Test.DragTo(GetNodeName(battle.GetCard("Thunder-Fire").qaUnit), GetNodeName(freedCell));
        Assert.Equal([freedCell], ((OpUseCard)battle.Manager.game.GetAllOperations()[^1]).tgs!.p);
    }
}
