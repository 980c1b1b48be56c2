namespace QaGameLib.BattleCore;

/// <summary>A fight between two units. The subclasses decide who strikes first, and how hard.</summary>
abstract class Fight(QaUnitParam attacker, QaUnitParam defender, FightKind kind)
{
    protected const int NoStrikeDamage = -1;

    protected readonly QaUnitParam attacker = attacker;
    protected readonly QaUnitParam defender = defender;
    protected readonly QaGameManager manager = attacker.manager;

    protected int damageDealt = NoStrikeDamage, damageTaken = NoStrikeDamage;

    protected abstract int AttackerStrength();
    protected abstract int DefenderStrength();

    /// <summary>Whether the defender strikes at all. A strike with 0 attack counts too.</summary>
    protected virtual bool CanDefenderStrike => true;

    /// <summary>Whether the attacker can still strike after the defender struck first.</summary>
    protected virtual bool CanAttackerStrikeBack => attacker.IsAliveOnBoard && AreBothOnBoard;

    // Any strike, or even the start of the attack, can trigger an ability that removes one of them from the board.
    bool AreBothOnBoard => attacker.status == UNIT_STATUS.FIELD && defender.status == UNIT_STATUS.FIELD;

    /// <summary>Triggers the attacker's abilities. Returns false if they have already ended the fight.</summary>
    protected bool Engage()
    {
        attacker.attackTargetUid = defender.uid;
        defender.attackTargetUid = attacker.uid;
        attacker.abilities.Excute(TriggerType.ATTACK, null);
        return AreBothOnBoard;
    }

    protected void Strike(int attackerPriority, int defenderPriority)
    {
        if (attackerPriority > defenderPriority)
        {
            StrikeDefender();
            if (defender.IsAliveOnBoard && AreBothOnBoard)
                StrikeAttacker();
        }
        else if (attackerPriority < defenderPriority)
        {
            StrikeAttacker();
            if (CanAttackerStrikeBack)
                StrikeDefender();
        }
        else
        {
            StrikeTogether();
        }
    }

    protected virtual void StrikeTogether()
    {
        var defenderOrGuard = defender.GetDamageUnit();
        var attackerOrGuard = attacker.GetDamageUnit();
        damageDealt = defender.Damage(AttackerStrength());
        damageTaken = attacker.Damage(DefenderStrength());
        CompleteBothStrikes(defenderOrGuard, attackerOrGuard);
    }

    protected void CompleteBothStrikes(QaUnitParam defenderOrGuard, QaUnitParam attackerOrGuard)
    {
        Report(attacker, defenderOrGuard, damageDealt);
        defender.CheckKeigoUnitDead();
        Report(defender, attackerOrGuard, damageTaken);
        attacker.CheckKeigoUnitDead();
        attacker.CheckDamageTriggerAbility(damageDealt);
        defender.CheckDamageTriggerAbility(damageTaken);
    }

    /// <summary>Ends states that last for one attack, and heals the attacker's leader if the attacker drains health.</summary>
    protected void EndStrikes()
    {
        attacker.EndStates(EndCode.Attacked, record: true);
        Add(TL_Type.DAMAGE_END);
        if (!attacker.StateExcute(StateId.DrainForLeader))
            return;
        var leader = manager.data.players[attacker.owner].leader;
        var gain = leader.Heal(Math.Max(0, damageDealt));
        manager.AddTL(new(TL_Type.STATE_MOVE)
        {
            user = attacker.owner,
            what = StateId.DrainForLeader,
            values = [new(leader.Copy()) { hpUp = gain }],
        });
    }

    protected void Add(TL_Type type, params QaValue[] values) =>
        manager.AddTL(new(type) { user = attacker.owner, what = type == TL_Type.DAMAGE ? (int)kind : 0, values = values });

    /// <summary>Ambush comes before first strike. If a unit has both, only first strike counts.</summary>
    protected static int GetPriority(QaUnitParam unit, QaUnitParam other) => unit.Sense(other) ? 1 : unit.Hukuhei() ? 2 : 0;

    void StrikeDefender() => damageDealt = StrikeOnce(attacker, defender, AttackerStrength());

    void StrikeAttacker()
    {
        if (CanDefenderStrike)
            damageTaken = StrikeOnce(defender, attacker, DefenderStrength());
    }

    int StrikeOnce(QaUnitParam striker, QaUnitParam target, int strength)
    {
        var damagedUnit = target.GetDamageUnit();
        var damage = target.Damage(strength);
        Report(striker, damagedUnit, damage);
        striker.CheckDamageTriggerAbility(damage);
        target.CheckKeigoUnitDead();
        return damage;
    }

    void Report(QaUnitParam striker, QaUnitParam damagedUnit, int damage) => manager.AddTL(new(TL_Type.ATTACK)
    {
        user = attacker.owner,
        what = kind == FightKind.Forced ? 1 : 0,
        values = [new(striker.Copy()), new(damagedUnit.Copy()) { hpDown = damage }],
    });
}
