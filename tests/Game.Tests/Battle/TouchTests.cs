using QaGameLib.BattleCore;
using static Morvesk.Tests.TouchedBattle;

namespace Morvesk.Tests;

/// <summary>Every gesture means one operation at most, the one that the player sees coming.</summary>
public sealed class TouchTests
{
    [Fact]
    public void A_card_goes_where_it_is_dropped()
    {
        using var battle = TouchedBattle.OfCards();
        var card = battle.Me.hand.First(card => !card.IsSpell() && card.CheckUseCard() == UseCheck.Playable && !card.SelectAbilities().Any());
        var cell = battle.Me.PutSpaces()[^1];

        battle.Test.DragTo(NameOf(card), NameOf(cell));

        var played = Assert.IsType<OpUseCard>(Assert.Single(battle.Sent()));
        Assert.Equal((card.uid, cell), (played.u, played.p));
    }

    [Fact]
    public void A_unit_goes_where_the_second_tap_on_the_same_cell_says()
    {
        using var battle = TouchedBattle.OfCards();
        var unit = battle.Me.board.First(unit => unit.actCnt > 0);
        var cells = unit.EnableRange().Where(entry => entry is { type: RANGE_TYPE.MOVE, status: RANGE_STATUS.ENABLE }).Select(entry => entry.Pos).ToArray();

        battle.Test.Tap(NameOf(unit.pos));
        battle.Test.Tap(NameOf(cells[0]));
        battle.Test.Tap(NameOf(cells[1]));
        Assert.Empty(battle.Sent());
        battle.Test.Tap(NameOf(cells[1]));

        var moved = Assert.IsType<OpMove>(Assert.Single(battle.Sent()));
        Assert.Equal((unit.uid, cells[1]), (moved.u, moved.p));
    }

    [Fact]
    public void A_treasure_is_meant_for_the_unit_on_which_it_is_dropped()
    {
        using var battle = TouchedBattle.OfCards("Retreat Banner");
        var card = battle.WaitFor("Retreat Banner");
        var target = battle.Game.data.otherPlayer.board.First(unit => !unit.Hukuhei() && unit.role != UNIT_ROLE.LEADER);

        battle.Test.DragTo(NameOf(card), NameOf(target.pos));

        var played = Assert.IsType<OpUseCard>(Assert.Single(battle.Sent()));
        Assert.Equal((card.uid, Position.Default), (played.u, played.p));
        Assert.Equal([(short)target.uid], played.tgs!.us);
    }

    [Fact]
    public void Fewer_targets_than_a_card_may_have_are_enough()
    {
        using var battle = TouchedBattle.OfCards("Mozi", "Qin Conscripts");
        battle.Test.DragTo(NameOf(battle.WaitFor("Qin Conscripts")), NameOf(battle.Me.PutSpaces()[^1]));
        var card = battle.WaitFor("Mozi");
        var offered = card.SelectAbilities().Single().Targets();
        Assert.Equal(2, offered.Length);
        battle.Sent();

        battle.Test.DragTo(NameOf(card), NameOf(battle.Me.PutSpaces()[^1]));
        battle.Test.Tap(NameOf(offered[0].pos));
        Assert.Empty(battle.Sent());
        battle.Test.Tap(NameOf(offered[1].pos));

        var played = Assert.IsType<OpUseCard>(Assert.Single(battle.Sent()));
        Assert.Equal(offered.Select(unit => (short)unit.uid), played.tgs!.us);
    }

    [Fact]
    public void A_tap_beside_the_targets_leaves_the_card_in_the_hand()
    {
        using var battle = TouchedBattle.OfCards("Retreat Banner");
        var card = battle.WaitFor("Retreat Banner");

        battle.Test.DragTo(NameOf(card), NameOf(battle.Me.PutSpaces()[^1]));
        Assert.True(battle.Stage.One<TargetUI>().TapActive);
        battle.Test.Tap("TargetUI_Mask");

        Assert.False(battle.Stage.One<TargetUI>().TapActive);
        Assert.Empty(battle.Sent());
        Assert.Contains(card, battle.Me.hand);
    }

    [Fact]
    public void Of_the_cards_that_are_shown_those_in_the_lower_row_are_put_away()
    {
        using var battle = TouchedBattle.OfCards("The Art of War");
        battle.Test.DragTo(NameOf(battle.WaitFor("The Art of War")), NameOf(new Position(2, 2)));
        Assert.IsType<OpUseCard>(Assert.Single(battle.Sent()));
        battle.Test.Until(() => battle.Stage.One<TargetUI>().TapActive);
        battle.Test.Seconds(1);
        var shown = battle.Game.data.allCards.Where(card => card.status == UNIT_STATUS.SELECT).ToArray();

        battle.Test.Drag(NameOf(shown[0]), new(0, -100));
        battle.Test.Tap("Button_TargetAccept");

        Assert.IsType<OpTargetSelect>(Assert.Single(battle.Sent()));
        Assert.Equal([UNIT_STATUS.DESTROY, UNIT_STATUS.HAND], shown.Select(card => card.status));
    }
}
