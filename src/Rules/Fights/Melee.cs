namespace QaGameLib.BattleCore;

/// <summary>A unit attacks by moving onto an enemy's cell.</summary>
sealed class Melee(QaUnitParam attacker, QaUnitParam defender) : CloseFight(attacker, defender, FightKind.Melee)
{
    /// <summary>Fights for the target cell on the way to the goal. Returns true if a charge continues.</summary>
    public bool Fight(Position target, Position goal)
    {
        if (!Engage())
            return !defender.IsAliveOnBoard && CanEnter(target) && attacker.Move(target);
        ResolveStrikes();
        return attacker.IsAliveOnBoard && !defender.IsAliveOnBoard ? Advance(target, goal) : FallBack(target);
    }

    protected override void Announce(QaValue[] combatants) => Add(TL_Type.PRE_BATTLE, combatants);

    bool FallBack(Position target)
    {
        TakeCoverAgain();
        defender.DeadTimeline(true);
        attacker.DeadTimeline(true);
        var before = target - attacker.ForwardStep;
        if (defender.IsAliveOnBoard && SoldierKind.IsMounted(attacker.soldier.ID) && CanEnter(before))
            return attacker.Move(before);
        Close();
        return false;
    }

    bool Advance(Position target, Position goal)
    {
        var isCharging = attacker.StateExcute(StateId.Tokkan);
        defender.DeadTimeline(true);
        attacker.DeadTimeline(true);
        if (isCharging && CanEnter(target) && !IsBlockedByAlly(goal))
            return true;
        if (CanEnter(target))
            // A leader never enters the far edge.
            return attacker.Move(attacker.soldier.IsLeader() && attacker.IsFarEdge(target) ? attacker.pos : target);
        Close();
        return false;
    }

    // After one attack there is no second fight. The defeated unit may have killed the attacker too, summoned somebody onto the cell, or still be
    // there itself; an ability may have put somebody in the way.
    bool CanEnter(Position cell) =>
        attacker.IsAliveOnBoard && attacker.GetMoveEnd(cell) == cell && manager.data.board.IsMovePosition(cell, attacker)
        && (manager.data.FindCard(cell) is not { } other || other == attacker);

    bool IsBlockedByAlly(Position goal) =>
        manager.data.FindCard(attacker.GetMoveEnd(goal)) is { } next && next != attacker && next.owner == attacker.owner;
}
