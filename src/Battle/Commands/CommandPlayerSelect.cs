using QaGameLib.BattleCore;

namespace Morvesk;

/// <summary>Shows what the opponent is touching: a card in their hand, or one of the player's units.</summary>
sealed class CommandPlayerSelect(Node node) : BattleCommandBase(node)
{
    public override Task LogCoroutineCommand()
    {
        if (FormationWindow.FormationActive || actor != BattleData.enemyActor)
            return Task.CompletedTask;
        foreach (var unit in Units)
        {
            var isCard = unit.GetUnitStatus() == UNIT_STATUS.HAND && unit.Owner == actor;
            if (!isCard && (unit.GetUnitStatus() != UNIT_STATUS.FIELD || unit.Owner != BattleData.myActor))
                continue;
            _ = Run(() => CanvasCardUI.SelectPosition(actor, unit));
            if (isCard)
                CanvasUI.SetSelectCard(unit);
            else
                CanvasUI.SetSelectField(unit);
        }
        return Task.CompletedTask;
    }
}
