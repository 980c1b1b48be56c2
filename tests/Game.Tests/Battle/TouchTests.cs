using QaGameLib.BattleCore;
using static Morvesk.Tests.TouchedBattle;

namespace Morvesk.Tests;

/// <summary>Every gesture means one operation at most, the one that the player sees coming.</summary>
public sealed class TouchTests
{
    [Fact]
    public void A_card_goes_where_it_is_dropped()
    {
        using var battle = new TouchedBattle();
        var card = battle.Me.hand.First(card => !card.IsSpell() && card.CheckUseCard() == UseCheck.Playable && !card.SelectAbilities().Any());
        var cell = battle.Me.PutSpaces()[^1];

        battle.Test.DragTo(NameOf(card), NameOf(cell));

        var played = Assert.IsType<OpUseCard>(Assert.Single(battle.Sent()));
        Assert.Equal((card.uid, cell), (played.u, played.p));
    }

    [Fact]
    public void A_unit_goes_where_the_second_tap_on_the_same_cell_says()
    {
        using var battle = new TouchedBattle();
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
}
