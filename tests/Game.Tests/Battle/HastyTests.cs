using System.Numerics;
using Morvesk.Gallery;
using QaGameAI;
using QaGameLib.BattleCore;

namespace Morvesk.Tests;

/// <summary>Somebody who makes his next move while the last ones are still shown.</summary>
public sealed class HastyTests
{
    [Theory]
    [InlineData(1, "first")]
    [InlineData(2, "second")]
    [InlineData(3, "first")]
    [InlineData(4, "second")]
    public void Once_all_has_been_shown_everything_is_seen_as_it_is(int number, string side)
    {
        var start = PracticeBattles.Start(number, "Xu Chu", "Red Hare", "Wei Light Horse", "Han Xin", "Fire Jars", "Zhongli Mo", "Guan Yu");
        start.uid = side;
        start.decks[0].ai = start.decks[1].ai; // the computer moves for both
        using var battle = new TouchedBattle(start);
        battle.Test.Until(() => battle.Stage.One<InitializeDraw>().IsMarking, 30);
        battle.Test.Seconds(2);
        battle.Test.Tap("Button_InitializeDrawAccept");

        while (CanGoOn(battle))
        {
            while (new NewAI(battle.Game, battle.Game.data.myActor).DoOperation() is { } move and not OpTurnEnd && CanGoOn(battle))
            {
                battle.Stage.One<BattleOperationCore>().OperationCore(move);
                battle.Test.Seconds(0.2);
            }
            if (!CanGoOn(battle, whenAllIsShown: true))
                return;
            battle.Test.Seconds(2);
            var units = battle.Manager.GetMyParams().unitparams.Concat(battle.Manager.GetEnemyParams().unitparams);
            Assert.Equal(units.Select(unit => Real(battle, unit)), units.Select(unit => Seen(battle, unit)));
            var hand = battle.Stage.One<CanvasCardUI>().GoUnitsB.Select(card => card.GetUID());
            Assert.Equal(battle.Me.hand.Select(card => (int)card.uid).Order(), hand.Order());
            battle.Manager.EndTurn();
        }
    }

    /// <summary>Comes to where the player can do something, or to the end.</summary>
    static bool CanGoOn(TouchedBattle battle, bool whenAllIsShown = false)
    {
        var commands = battle.Stage.One<BattleCommandManager>();
        battle.Test.Until(() => battle.Manager.CheckFinishGame()
            || battle.Game.data.turnPlayer == battle.Game.data.myActor && battle.Manager.BattleData.isTurnEnd && !battle.Game.data.isGameEnd
                && (!whenAllIsShown || commands.IsEmpty && commands.EndCommand()), 120);
        return !battle.Manager.CheckFinishGame();
    }

    static string Real(TouchedBattle battle, UnitParams unit)
    {
        if (unit.GetUnitStatus() != UNIT_STATUS.FIELD || unit.IsHidden)
            return $"{unit} is not seen";
        var isTired = unit.GetFinishAction() && unit.qaUnit.owner == battle.Game.data.turnPlayer;
        return Tell(unit, unit.GetCurrentPosition(), unit.qaUnit.HP(), isTired);
    }

    static string Seen(TouchedBattle battle, UnitParams unit)
    {
        var figure = unit.Figure().Node;
        if (!figure.ActiveInTree)
            return $"{unit} is not seen";
        var spawn = battle.Stage.One<UnitSpawnController>();
        var cell = battle.Game.data.board.boardData.Select(cell => cell.pos)
            .MinBy(cell => Vector3.Distance(spawn.PlaceOn(cell), figure.WorldPosition));
        return Tell(unit, cell, unit.NowHP, figure.GetAll<Puppet>().Single().Tint.G < 0.8f);
    }

    static string Tell(UnitParams unit, Position cell, int health, bool isTired) => $"{unit} on {cell} has {health}{(isTired ? ", tired" : "")}";
}
