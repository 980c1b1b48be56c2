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
        Announce(before);
        attackerStrength = attacker.StrikeStrength();
        defenderStrength = defender.StrikeStrength();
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

    /// <summary>Whoever still stands on his own fence is covered by it again.</summary>
    protected void TakeCover()
    {
        if (attacker.IsAlive)
            attacker.StandOnGround();
        if (defender.IsAlive)
            defender.StandOnGround();
    }

    /// <summary>The record that ends a fight after which nobody moves.</summary>
    protected void Close() => Add(TL_Type.AFTER_BATTLE, new(attacker.Copy()), new(defender.Copy()));

    protected virtual void Announce(QaValue[] both)
    {
    }
}
