using QaGameLib.BattleCore;

namespace Morvesk;

// What a choice and a cell make together.
sealed partial class BattleInput
{
    /// <summary>A treasure is played at once. A unit waits for a tap on one of the cells that light up.</summary>
    public void SendOut(UnitParams card)
    {
        DraggingUnit.ReleaseTapCard();
        if (card.IsSpell)
        {
            SetOperationOnAccept(card, Position.Default);
            return;
        }
        // What the opponent has done since it was opened may have taken the choice away.
        GameManager.SetSelectedUnit(card, true);
        LightTargets(card);
    }

    /// <summary>
    /// Plays a card, or lets a unit go, strike or shoot. A card that wants targets asks for them first. Where nothing is possible, nothing
    /// happens.
    /// </summary>
    /// <param name="cell">A treasure needs none.</param>
    public void SetOperationOnAccept(UnitParams unit, Position cell)
    {
        var operation = !CanAct ? null : unit.qaUnit.status == UNIT_STATUS.HAND ? PlayCard(unit, cell) : Act(unit, cell);
        Reset();
        if (operation is not null)
            BattleOperationCore.OperationCore(operation);
    }

    OpBase? PlayCard(UnitParams card, Position cell)
    {
        // Treasures wait for a choice of cards: a second one would be lost.
        if (card.IsSpell && GameManager.game.data.openChoice is not null)
            return null;
        if (!card.CanBePlayed() || !card.IsSpell && !(BattleField.CheckMove(cell) && IsAsked(card, cell)))
            return null;
        var place = card.IsSpell ? Position.Default : cell;
        return TargetUI.OpenTargetUI(card, place) ? null : new OpUseCard(card.GetUID(), place, null);
    }

    OpBase? Act(UnitParams unit, Position cell)
    {
        if (!BattleField.CheckMove(cell) || !IsAsked(unit, cell))
            return null;
        var reach = BattleField.CheckRange(cell);
        return reach.type switch
        {
            RANGE_TYPE.MOVE or RANGE_TYPE.ATTACK => new OpMove(unit.GetUID(), cell.x, cell.y),
            RANGE_TYPE.INDIRECT_ATTACK or RANGE_TYPE.MOVE_INDIRECT_ATTACK when GameManager.GetAllUnitsPos(cell) is { } target =>
                new OpIndirectAttack(unit.GetUID(), target.GetUID(), reach.MovePos),
            _ => null,
        };
    }

    bool IsAsked(UnitParams unit, Position cell) => GameManager.Allows(script => script.CheckPoint(cell, unit));
}
