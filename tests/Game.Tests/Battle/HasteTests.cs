using QaGameLib.BattleCore;
using static Morvesk.Tests.TouchedBattle;

namespace Morvesk.Tests;

/// <summary>The engine runs ahead of what is shown. Who acts meanwhile means what he sees.</summary>
public sealed class HasteTests
{
    [Fact]
    public void Who_has_been_called_can_be_chosen_before_he_is_seen()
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
    }
}
