using QaGameLib.BattleCore;
using static Morvesk.Tests.TouchedBattle;

namespace Morvesk.Tests;

/// <summary>The engine runs ahead of what is shown. A player who acts meanwhile means what is on the screen.</summary>
public sealed class HasteTests
{
    [Fact]
    public void A_summoned_unit_can_be_targeted_before_it_is_seen()
    {
        using var battle = new WrittenScreen("""
            player points 9
              "Liu Bang" c6
              "Yellow Turbans" hand
              "Medicine Gourd" hand
            enemy
              "Xiang Yu" c1
            """);
        battle.Test.DragTo(NameOf(battle.Card("Yellow Turbans").qaUnit), NameOf(new Position(1, 5)));
        var copy = battle.Manager.game.data.field.Last(unit => unit.sdata.name == "Yellow Turbans");
        Assert.Null(battle.Manager.GetAllUnitParamID(copy));
        battle.Test.DragTo(NameOf(battle.Card("Medicine Gourd").qaUnit), NameOf(copy.pos));
        Assert.Equal(copy.sdata.hp + 2, copy.HP());
    }

    [Fact]
    public void A_unit_that_was_just_played_can_be_targeted_behind_a_hat()
    {
        using var battle = new WrittenScreen("""
            player points 9
              "Liu Bang" c6
              "Han Scouts" a4
              "Han Spearmen" hand
              "Medicine Gourd" hand
            enemy
              "Xiang Yu" e1
            """);
        var called = battle.Card("Han Spearmen").qaUnit;
        battle.Test.DragTo(NameOf(called), NameOf(new Position(2, 4)));
        battle.Test.Press(NameOf(battle.Card("Medicine Gourd").qaUnit));
        battle.Test.Move(battle.Above(battle.Card("Liu Bang"), 1.4f) - battle.Stage.Pointer.Point);
        battle.Test.Release();
        Assert.Equal([(short)called.uid], ((OpUseCard)battle.Manager.game.GetAllOperations()[^1]).tgs!.us);
    }

    [Fact]
    public void A_unit_not_yet_visible_does_not_take_what_is_meant_for_the_one_in_front()
    {
        using var battle = new WrittenScreen("""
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
        var target = battle.Card("Han Spearmen");
        battle.Test.DragTo(NameOf(battle.Card("Yellow Turbans").qaUnit), NameOf(new Position(2, 3)));
        Assert.Equal(new Position(3, 3), battle.Manager.game.data.field.Last(unit => unit.sdata.name == "Yellow Turbans").pos);
        battle.Test.Press(NameOf(battle.Card("Medicine Gourd").qaUnit));
        battle.Test.Move(battle.Above(target, 1.3f) - battle.Stage.Pointer.Point);
        battle.Test.Release();
        Assert.Equal([(short)target.GetUID()], ((OpUseCard)battle.Manager.game.GetAllOperations()[^1]).tgs!.us);
    }

    [Fact]
    public void No_card_is_wasted_before_a_choice_of_cards_has_come()
    {
        using var battle = new WrittenScreen("""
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
            battle.Test.DragTo(NameOf(battle.Card(name).qaUnit), NameOf(new Position(2, 3)));
        Assert.Equal(UNIT_STATUS.HAND, battle.Card("The Art of War II").qaUnit.status);
        battle.Test.DragTo(NameOf(battle.Card("Liu Bang").qaUnit.pos), NameOf(new Position(2, 4))); // marching is allowed
        Assert.Equal(new Position(2, 4), battle.Card("Liu Bang").qaUnit.pos);
        battle.Test.Until(() => battle.Stage.One<TargetUI>().TapActive);
        battle.Manager.EndTurn(); // time is up
        Assert.False(battle.Stage.One<TargetUI>().TapActive);
    }

    [Theory]
    [InlineData("Fan of the East Wind", "c4", 0)]
    [InlineData("Fan of the East Wind", "c5", -0.2f)] // the numbers, behind the hats of the lancers
    [InlineData("Fan of the East Wind II", "c4", 1.2f)] // the head, in front of the cell where the lancers will be
    public void A_pushed_unit_can_still_be_targeted_where_it_is_seen(string fan, string other, float height)
    {
        using var battle = new WrittenScreen($"""
            player points 9
              "Liu Bang" c6
              "{fan}" hand
              "Poisoned Wine" hand
            enemy
              "Xiang Yu" e1
              "Chu Lancers" {other}
              "Ji Bu" c3
            """);
        var target = battle.Card("Ji Bu");
        battle.Test.DragTo(NameOf(battle.Card(fan).qaUnit), NameOf(target.qaUnit.pos));
        battle.Test.Press(NameOf(battle.Card("Poisoned Wine").qaUnit));
        battle.Test.Move(battle.Above(target, height) - battle.Stage.Pointer.Point);
        battle.Test.Release();
        Assert.Equal(3, target.qaUnit.HP());
    }

    [Theory]
    [InlineData("Cauldron of Rice", "b1", "c1", 0)]
    [InlineData("Han Scouts", "b1", "c1", 0)]
    [InlineData("Cauldron of Rice", "c1", "b1", 1)] // by then the card has gone
    [InlineData("Han Scouts", "c1", "b1", 1)]
    public void A_card_that_is_just_being_played_keeps_nobody_from_the_cells_behind_it(string card, string own, string enemy, double rest)
    {
        using var battle = new WrittenScreen($"""
            player points 9
              "Liu Bang" c6
              "Han Spearmen" {own}
              "{card}" hand
            enemy
              "Xiang Yu" e1
              "Chu Lancers" {enemy}
            """);
        var (attacker, target) = (battle.Card("Han Spearmen").qaUnit, battle.Card("Chu Lancers").qaUnit.pos);
        battle.Test.DragTo(NameOf(battle.Card(card).qaUnit), NameOf(new Position(0, 5)));
        battle.Test.Until(() => battle.Stage.Painting.Hit<Zone>(battle.Test.Find("Field_2_0").Bounds.Center)?.Node.GetAbove<UnitView>() is not null, 2);
        battle.Test.Press(NameOf(attacker.pos));
        battle.Test.Seconds(rest);
        battle.Test.Move(battle.Test.Find(NameOf(target)).Bounds.Center - battle.Stage.Pointer.Point);
        battle.Test.Release();
        Assert.Equal(target, Assert.IsType<OpMove>(battle.Manager.game.GetAllOperations()[^1]).p);
    }

    [Fact]
    public void A_bomb_falls_where_one_of_the_players_units_has_made_room_for_it()
    {
        using var battle = new WrittenScreen("""
            player points 9
              "Liu Bang" e6
              "Wei Light Horse" b4
              "Thunder-Fire" hand
            enemy
              "Xiang Yu" e1
            """);
        var (horse, left) = (battle.Card("Wei Light Horse").qaUnit, new Position(1, 3));
        horse.TurnStart();
        battle.Test.DragTo(NameOf(left), NameOf(new Position(1, 2)));
        Assert.NotEqual(left, horse.pos);
        battle.Test.DragTo(NameOf(battle.Card("Thunder-Fire").qaUnit), NameOf(left));
        Assert.Equal([left], ((OpUseCard)battle.Manager.game.GetAllOperations()[^1]).tgs!.p);
    }
}
