namespace QaGameLib.BattleCore;

/// <summary>A fight at arm's length: both strike with their full attack, unless something holds their arms.</summary>
abstract class CloseFight(QaUnitParam attacker, QaUnitParam defender, ExchangeKind kind) : Exchange(attacker, defender, kind)
{
    int attackerStrength, defenderStrength;

    protected override int AttackerStrength() => attackerStrength;
    protected override int DefenderStrength() => defenderStrength;

    /// <summary>The strikes and all that follows from them, short of the dead.</summary>
    protected void StrikeOut()
    {
        attacker.StateDelete(StateId.Saku, true);
        QaValue[] before = [new(attacker.Copy()), new(defender.Copy())];
        if (this is Melee)
            Add(TL_Type.PRE_BATTLE, before);
        attackerStrength = Strength(attacker);
        defenderStrength = Strength(defender);
        var attackerPriority = Priority(attacker, defender);
        var defenderPriority = Priority(defender, attacker);
        attacker.StateDelete(StateId.Hukuhei, true);
        defender.StateDelete(StateId.Hukuhei, true);
        Add(TL_Type.DAMAGE, before);
        Strike(attackerPriority, defenderPriority);
        EndStrikes();
        manager.data.LeaderDead();
        defender.abilities.Excute(TriggerType.DEFENCE, null);
    }

    static int Strength(QaUnitParam unit) => unit.CannotStrike ? NoStrike : unit.ATK();
}

/// <summary>A unit moves into an enemy's cell.</summary>
sealed class Melee(QaUnitParam attacker, QaUnitParam defender) : CloseFight(attacker, defender, ExchangeKind.Melee)
{
    /// <summary>Fights for the cell. True when a charge wants to go on.</summary>
    public bool Fight(Position target)
    {
        if (!Engage())
            return attacker.IsAlive && !defender.IsAlive && attacker.Move(target);
        StrikeOut();
        return attacker.IsAlive && !defender.IsAlive ? Advance(target) : FallBack(target);
    }

    bool FallBack(Position target)
    {
        if (attacker.IsAlive)
            attacker.StandOnGround();
        if (defender.IsAlive)
            defender.StandOnGround();
        defender.DeadTimeline(true);
        attacker.DeadTimeline(true);
        var before = target - attacker.Forward;
        // Whoever attacked from behind would meet the same enemy on the way there, and again for ever.
        if (attacker.IsAlive && defender.IsAlive && Soldier.IsMounted(attacker.soldier.ID) && !target.IsBetween(attacker.pos, before))
            return attacker.Move(before);
        Add(TL_Type.AFTER_BATTLE, new(attacker.Copy()), new(defender.Copy()));
        return false;
    }

    bool Advance(Position target)
    {
        var charges = attacker.StateExcute(StateId.Tokkan);
        defender.DeadTimeline(true);
        // Whoever fought in its own last moments is still in the way.
        if (defender.status == UNIT_STATUS.FIELD)
            return false;
        if (charges)
            return true;
        attacker.DeadTimeline(true);
        // A leader never enters the far edge.
        return attacker.Move(attacker.soldier.IsLeader() && attacker.IsFarEdge(target) ? attacker.pos : target);
    }
}

/// <summary>An effect makes two units fight where they stand.</summary>
sealed class ForcedFight(QaUnitParam attacker, QaUnitParam defender) : CloseFight(attacker, defender, ExchangeKind.Forced)
{
    public void Fight()
    {
        if (!Engage())
            return;
        StrikeOut();
        defender.DeadTimeline(true);
        attacker.DeadTimeline(true);
        Add(TL_Type.AFTER_BATTLE, new(attacker.Copy()), new(defender.Copy()));
    }
}
