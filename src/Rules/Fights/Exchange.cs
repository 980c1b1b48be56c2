namespace QaGameLib.BattleCore;

/// <summary>A fight between two units. Who strikes first, and with what, depends on its kind.</summary>
abstract class Exchange(QaUnitParam attacker, QaUnitParam defender, ExchangeKind kind)
{
    protected const int NoStrike = -1;

    protected readonly QaUnitParam attacker = attacker;
    protected readonly QaUnitParam defender = defender;
    protected readonly QaGameManager manager = attacker.manager;

    /// <summary>The damage of both strikes.</summary>
    protected int dealt = NoStrike, taken = NoStrike;

    protected abstract int AttackerStrength();
    protected abstract int DefenderStrength();

    /// <summary>Whether the defender strikes at all; a strike without force still counts as one.</summary>
    protected virtual bool DefenderStrikes => true;

    /// <summary>Whether the attacker can strike a defender that struck first.</summary>
    protected virtual bool CanAnswer => attacker.IsAlive && AreBothThere;

    // Any strike, and even the attack itself, can set off an ability that takes one of them off the board.
    bool AreBothThere => attacker.status == UNIT_STATUS.FIELD && defender.status == UNIT_STATUS.FIELD;

    /// <summary>The attacker's abilities may already decide the matter. False when there is nothing left to fight.</summary>
    protected bool Engage()
    {
        attacker.attackTargetUid = defender.uid;
        defender.attackTargetUid = attacker.uid;
        attacker.abilities.Excute(TriggerType.ATTACK, null);
        return AreBothThere;
    }

    protected void Strike(int attackerPriority, int defenderPriority)
    {
        if (attackerPriority > defenderPriority)
        {
            AttackerStrikes();
            if (defender.IsAlive && AreBothThere)
                DefenderStrikesBack();
        }
        else if (attackerPriority < defenderPriority)
        {
            DefenderStrikesBack();
            if (CanAnswer)
                AttackerStrikes();
        }
        else
        {
            StrikeTogether();
        }
    }

    protected virtual void StrikeTogether()
    {
        var hurtDefender = defender.GetDamageUnit();
        var hurtAttacker = attacker.GetDamageUnit();
        dealt = defender.Damage(AttackerStrength());
        taken = attacker.Damage(DefenderStrength());
        ReportTogether(hurtDefender, hurtAttacker);
    }

    protected void ReportTogether(QaUnitParam hurtDefender, QaUnitParam hurtAttacker)
    {
        Report(attacker, hurtDefender, dealt);
        defender.CheckKeigoUnitDead();
        Report(defender, hurtAttacker, taken);
        attacker.CheckKeigoUnitDead();
        attacker.CheckDamageTriggerAbility(dealt);
        defender.CheckDamageTriggerAbility(taken);
    }

    /// <summary>States that last for one attack end, and the leader feeds on what was dealt.</summary>
    protected void EndStrikes()
    {
        attacker.EndStates(EndCode.HasAttacked, record: true);
        Add(TL_Type.DAMAGE_END);
        if (!attacker.StateExcute(StateId.Drain))
            return;
        var leader = manager.data.players[attacker.owner].leader;
        var gain = leader.Heal(Math.Max(0, dealt));
        manager.AddTL(new(TL_Type.STATE_MOVE)
        {
            user = attacker.owner,
            what = StateId.Drain,
            values = [new(leader.Copy()) { hpUp = gain }],
        });
    }

    protected void Add(TL_Type type, params QaValue[] values) =>
        manager.AddTL(new(type) { user = attacker.owner, what = type == TL_Type.DAMAGE ? (int)kind : 0, values = values });

    /// <summary>An ambush goes before first strike. Who has both has only first strike.</summary>
    protected static int Priority(QaUnitParam unit, QaUnitParam other) => unit.Sense(other) ? 1 : unit.Hukuhei() ? 2 : 0;

    void AttackerStrikes() => dealt = StrikeOnce(attacker, defender, AttackerStrength());

    void DefenderStrikesBack()
    {
        if (DefenderStrikes)
            taken = StrikeOnce(defender, attacker, DefenderStrength());
    }

    int StrikeOnce(QaUnitParam striker, QaUnitParam struck, int strength)
    {
        var hurt = struck.GetDamageUnit();
        var damage = struck.Damage(strength);
        Report(striker, hurt, damage);
        striker.CheckDamageTriggerAbility(damage);
        struck.CheckKeigoUnitDead();
        return damage;
    }

    void Report(QaUnitParam striker, QaUnitParam hurt, int damage) => manager.AddTL(new(TL_Type.ATTACK)
    {
        user = attacker.owner,
        what = kind == ExchangeKind.Forced ? 1 : 0,
        values = [new(striker.Copy()), new(hurt.Copy()) { hpDown = damage }],
    });
}
