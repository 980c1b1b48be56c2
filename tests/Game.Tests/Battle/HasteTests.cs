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
}
