namespace QaGameLib.BattleCore;

/// <summary>A unit moves into an enemy's cell.</summary>
sealed class Melee(QaUnitParam attacker, QaUnitParam defender) : CloseFight(attacker, defender, ExchangeKind.Melee)
{
    /// <summary>Fights for the cell. True when a charge wants to go on.</summary>
    public bool Fight(Position target)
    {
        if (!Engage())
            return attacker.IsAlive && !defender.IsAlive && IsFree(target) && attacker.Move(target);
        StrikeOut();
        return attacker.IsAlive && !defender.IsAlive ? Advance(target) : FallBack(target);
    }

    protected override void Announce(QaValue[] both) => Add(TL_Type.PRE_BATTLE, both);

    bool FallBack(Position target)
    {
        TakeCover();
        defender.DeadTimeline(true);
        attacker.DeadTimeline(true);
        var before = target - attacker.Forward;
        // Whoever attacked from behind would meet the same enemy on the way there, and again for ever.
        if (attacker.IsAlive && defender.IsAlive && Soldier.IsMounted(attacker.soldier.ID) && !target.IsBetween(attacker.pos, before) && CanEnter(before))
            return attacker.Move(before);
        Close();
        return false;
    }

    bool Advance(Position target)
    {
        var charges = attacker.StateExcute(StateId.Tokkan);
        defender.DeadTimeline(true);
        if (charges && IsFree(target))
            return true;
        attacker.DeadTimeline(true);
        if (attacker.IsAlive && CanEnter(target))
            // A leader never enters the far edge.
            return attacker.Move(attacker.soldier.IsLeader() && attacker.IsFarEdge(target) ? attacker.pos : target);
        Close();
        return false;
    }

    bool CanEnter(Position cell) => IsFree(cell) && manager.data.board.IsMovePosition(cell, attacker);

    // One attack is one fight. The fallen may have called somebody else onto the cell, or still be in the way themselves.
    bool IsFree(Position cell) => manager.data.FindCard(cell) is not { } other || other == attacker;
}
