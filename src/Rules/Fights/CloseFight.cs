namespace QaGameLib.BattleCore;

/// <summary>A fight at close range: both units strike with their full attack, unless a state prevents it.</summary>
abstract class CloseFight(QaUnitParam attacker, QaUnitParam defender, FightKind kind) : Fight(attacker, defender, kind)
{
    int attackerStrength, defenderStrength;

    protected override int AttackerStrength() => attackerStrength;
    protected override int DefenderStrength() => defenderStrength;

    /// <summary>Runs the strikes and everything that follows from them, except for the deaths.</summary>
    protected void ResolveStrikes()
    {
        attacker.StateDelete(StateId.Saku, true);
        QaValue[] before = [new(attacker.Copy()), new(defender.Copy())];
        Announce(before);
        attackerStrength = attacker.StrikeStrength();
        defenderStrength = defender.StrikeStrength();
        var attackerPriority = GetPriority(attacker, defender);
        var defenderPriority = GetPriority(defender, attacker);
        attacker.StateDelete(StateId.Hukuhei, true);
        defender.StateDelete(StateId.Hukuhei, true);
        Add(TL_Type.DAMAGE, before);
        Strike(attackerPriority, defenderPriority);
        EndStrikes();
        manager.data.LeaderDead();
        defender.abilities.Excute(TriggerType.DEFENCE, null);
    }

    /// <summary>Units that are still on their own side's fence take cover again.</summary>
    protected void TakeCoverAgain()
    {
        if (attacker.IsAliveOnBoard)
            attacker.UseOrBreakFence();
        if (defender.IsAliveOnBoard)
            defender.UseOrBreakFence();
    }

    /// <summary>Reports the end of a fight after which nobody moves.</summary>
    protected void Close() => Add(TL_Type.AFTER_BATTLE, new(attacker.Copy()), new(defender.Copy()));

    protected virtual void Announce(QaValue[] combatants)
    {
    }
}
