namespace QaGameLib.BattleCore;

/// <summary>A fight between two units. The subclasses decide who strikes first, and how hard.</summary>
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

    /// <summary>Whether the defender strikes at all. A strike with 0 attack counts too.</summary>
    protected virtual bool DefenderStrikes => true;

    /// <summary>Whether the attacker can still strike after the defender struck first.</summary>
    protected virtual bool CanAnswer => attacker.IsAlive && AreBothThere;

    // Any strike, or even the start of the attack, can trigger an ability that removes one of them from the board.
    bool AreBothThere => attacker.status == UNIT_STATUS.FIELD && defender.status == UNIT_STATUS.FIELD;

    /// <summary>Triggers the attacker's abilities. Returns false if they have already ended the fight.</summary>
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

    /// <summary>Ends states that last for one attack, and heals the attacker's leader if the attacker drains health.</summary>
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

    /// <summary>Ambush comes before first strike. If a unit has both, only first strike counts.</summary>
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
