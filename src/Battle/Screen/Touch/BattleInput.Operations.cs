using QaGameLib.BattleCore;

namespace Morvesk;

// Turns a selection and a cell into an operation.
sealed partial class BattleInput
{
    /// <summary>Plays a treasure at once. For a unit, lights the cells where the player can place it.</summary>
    public void PlayOrAskForCell(UnitParams card)
    {
        DraggingUnit.ReleaseTapCard();
        if (card.IsSpell)
        {
            SetOperationOnAccept(card, Position.Default);
            return;
        }
        // The opponent may have cancelled the selection while the card was open.
        GameManager.SetSelectedUnit(card, true);
        HighlightTargets(card);
    }

    /// <summary>
    /// Plays a card, or lets a unit move, strike or shoot. A card that wants targets asks for them first. If nothing is possible, nothing
    /// happens.
    /// </summary>
    /// <param name="cell">Not needed for treasures.</param>
    public void SetOperationOnAccept(UnitParams unit, Position cell)
    {
        var operation = !CanAct ? null : unit.qaUnit.status == UNIT_STATUS.HAND ? PlayCard(unit, cell) : CreateOperation(unit, cell);
        Reset();
        if (operation is not null)
            BattleOperationCore.OperationCore(operation);
    }

    OpBase? PlayCard(UnitParams card, Position cell)
    {
        // Treasures wait for an open choice of cards: a second one would be lost.
        if (card.IsSpell && GameManager.game.data.openChoice is not null)
            return null;
        if (!card.CanBePlayed() || !card.IsSpell && !(BattleField.CheckMove(cell) && IsAllowed(card, cell)))
            return null;
        var position = card.IsSpell ? Position.Default : cell;
        return TargetUI.OpenTargetUI(card, position) ? null : new OpUseCard(card.GetUID(), position, null);
    }

    OpBase? CreateOperation(UnitParams unit, Position cell)
    {
        if (!BattleField.CheckMove(cell) || !IsAllowed(unit, cell))
            return null;
        var action = BattleField.CheckRange(cell);
        return action.type switch
        {
            RANGE_TYPE.MOVE or RANGE_TYPE.ATTACK => new OpMove(unit.GetUID(), cell.x, cell.y),
            RANGE_TYPE.INDIRECT_ATTACK or RANGE_TYPE.MOVE_INDIRECT_ATTACK when GameManager.GetAllUnitsPos(cell) is { } target =>
                new OpIndirectAttack(unit.GetUID(), target.GetUID(), action.MovePos),
            _ => null,
        };
    }

    bool IsAllowed(UnitParams unit, Position cell) => GameManager.Allows(script => script.CheckPoint(cell, unit));
}
